/*
 * Supplies the two pieces around the further entries of a form: the row that adds one and the
 * heading that takes one out. Neither holds the list. Both just report a press, and the caller has
 * to change its entries and pass the new count down.
 */
import Plus from 'lucide-react-native/icons/plus';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Beside the first entry. */
const MOST = 5;

/**
 * The count includes the first entry, while the figures shown leave it out. With 1 entry the row
 * reads 0/5, with 5 it reads 4/5, and at 6 the test against MOST fails and nothing is drawn.
 */
interface AddRowProps {
  text: string;
  /** Of all entries. */
  count: number;
  onPress: () => void;
}

/** Adds an entry to a list that begins with one; it goes once the list is full. */
export const AddEntryRow = ({ text, count, onPress }: AddRowProps) =>
  count <= MOST && (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.add, pressed && styles.pressed]}
    >
      <Plus size={scaleSize(36)} color={TEXT_COLOR.THEME} strokeWidth={2} />
      <Text style={styles.addText}>{text}</Text>
      <Text style={styles.count}>{`${count - 1}/${MOST}`}</Text>
    </Pressable>
  );

interface HeadingProps {
  /**
   * Also goes into the label of the remove button after 删除, so titles that differ keep the buttons
   * of several entries apart.
   */
  title: string;
  onRemove: () => void;
}

/** Above an entry that was added and can be taken out again. */
export const EntryHeading = ({ title, onRemove }: HeadingProps) => (
  <View style={styles.heading}>
    <View style={styles.bar} />
    <Text style={styles.title}>{title}</Text>
    <IconButton icon={Trash2} label={`删除${title}`} size={36} color={TEXT_COLOR.T_999} onPress={onRemove} />
  </View>
);

/**
 * In both rows the text has flex 1, which pushes the count or the remove button to the right end.
 */
const styles = StyleSheet.create({
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    height: scaleSize(96),
    marginTop: scaleSize(20),
    marginHorizontal: scaleSize(24),
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { opacity: 0.6 },
  addText: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
  count: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), minHeight: scaleSize(88) },
  bar: {
    width: scaleSize(6),
    height: scaleSize(28),
    borderRadius: scaleSize(3),
    backgroundColor: TEXT_COLOR.TEXT_ORANGE_COLOR,
  },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
