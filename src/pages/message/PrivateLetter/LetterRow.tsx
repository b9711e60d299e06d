/*
 * Shows one letter as a card of fixed height: title and state on top, receivers and time of
 * creation below. The height is exported so that the list can place rows without measuring them.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Cell } from '@/component/PQComponent';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { scaleSize } from '@/core/metrics';
import type { PrivateLetter } from '@/services/privateLetterService';
import { LetterTitle } from './LetterTitle';

interface Props {
  letter: PrivateLetter;
  onPress: () => void;
}

/**
 * One gap serves as the space above the card, beside it and inside it.
 */
const GAP = scaleSize(24);
/**
 * The card's 229 plus the 24 above it, 253 in design units. Both parts must match the card's style
 * below, or the list's offsets drift further with each row.
 */
export const LETTER_ROW_HEIGHT = scaleSize(229) + GAP;

/**
 * Names are joined into one line and cut there, since a second line would not fit the fixed
 * height. Without receivers the content is undefined.
 */
export const LetterRow = ({ letter, onPress }: Props) => (
  <Pressable
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={`${letter.title}，${letter.statusText}`}
  >
    <LetterTitle letter={letter} style={styles.title} />
    <DividerLine />
    <View style={styles.cells}>
      <Cell
        title="接收人："
        content={letter.receivers?.map(({ name }) => name).join('、')}
        numberOfLines={1}
        style={styles.cell}
      />
      <Cell title="创建时间：" content={letter.createTime} style={styles.cell} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    height: scaleSize(229),
    marginTop: GAP,
    marginHorizontal: GAP,
    paddingHorizontal: GAP,
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.8 },
  title: { height: scaleSize(88) },
  cells: { paddingTop: scaleSize(12) },
  cell: { marginVertical: scaleSize(6) },
});
