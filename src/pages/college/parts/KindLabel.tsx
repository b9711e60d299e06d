/*
 * Draws the kind as a small bordered tag on one line. With `flexShrink: 0` it keeps its width, so
 * beside a long course title the title is cut short instead.
 */
import { StyleSheet, Text } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** What kind of course it is, in gold. */
export const KindLabel = ({ kind }: { kind: string }) => (
  <Text style={styles.label} numberOfLines={1}>
    {kind}
  </Text>
);

const styles = StyleSheet.create({
  label: {
    flexShrink: 0,
    paddingHorizontal: scaleSize(8),
    lineHeight: scaleSize(30),
    borderWidth: pixelRatio(1),
    borderColor: '#C9A15A',
    borderRadius: scaleSize(6),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: '#A97C2C',
  },
});
