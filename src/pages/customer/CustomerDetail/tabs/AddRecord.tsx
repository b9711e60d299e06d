/*
 * Fills the space of an empty record list with one large button, an icon above the given text, and
 * leaves to the caller what a press does.
 */
import FilePenLine from 'lucide-react-native/icons/file-pen-line';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** In place of records that nobody has written yet. */
export const AddRecord = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable style={styles.place} onPress={onPress} accessibilityRole="button">
    <FilePenLine size={scaleSize(72)} color={TEXT_COLOR.THEME} strokeWidth={1.25} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

/**
 * The fixed height makes the whole place a target, with icon and text centred in it.
 */
const styles = StyleSheet.create({
  place: { height: scaleSize(420), alignItems: 'center', justifyContent: 'center', gap: scaleSize(20) },
  text: { fontSize: setSpText(28), color: TEXT_COLOR.THEME },
});
