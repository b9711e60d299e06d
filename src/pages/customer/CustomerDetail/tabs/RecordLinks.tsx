/*
 * Draws the small links beside a card's heading, each only when its handler is given, and the
 * stroke only when there are two links to part. Callers hide a link by leaving its handler out.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  /** Writes another record. */
  addText: string;
  /**
   * Left out where the user is not to add from here; addText is then not shown either, though it
   * must still be passed.
   */
  onAdd?: () => void;
  onMore?: () => void;
}

/** Right of a heading, parted by a stroke. */
export const RecordLinks = ({ addText, onAdd, onMore }: Props) => (
  <View style={styles.links}>
    {onAdd && (
      <Pressable hitSlop={10} onPress={onAdd} accessibilityRole="button">
        <Text style={styles.add}>{addText}</Text>
      </Pressable>
    )}
    {onAdd && onMore && <View style={styles.stroke} />}
    {onMore && <MoreLink onPress={onMore} />}
  </View>
);

const styles = StyleSheet.create({
  links: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  add: { fontSize: setSpText(26), color: TEXT_COLOR.THEME },
  stroke: { width: pixelRatio(2), height: scaleSize(24), backgroundColor: LINE_COLOR.LINE_DDDDDD },
});
