/*
 * Draws one row with the reason for a failed certification on the left and an outlined tag on the
 * right.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /**
   * Left out, it becomes an empty string, so the label stands alone rather than before the word
   * "undefined".
   */
  reason?: string;
  /**
   * Colours the reason only; the tag keeps its own colour.
   */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Why a company was refused. */
export const FailureReason = ({ reason = '', color = TEXT_COLOR.T_999, style }: Props) => (
  <View style={[styles.row, style]}>
    <Text style={[styles.reason, { color }]}>{`失败原因：${reason}`}</Text>
    <Text style={styles.tag}>认证失败</Text>
  </View>
);

/**
 * `flex: 1` gives the reason the width the tag leaves, so a long one wraps instead of pushing the
 * tag out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), paddingVertical: scaleSize(20) },
  reason: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(36) },
  tag: {
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(2),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(6),
    borderColor: TEXT_COLOR.TEXT_E64340_COLOR,
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.TEXT_E64340_COLOR,
  },
});
