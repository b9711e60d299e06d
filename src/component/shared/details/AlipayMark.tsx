/*
 * Draws one white character on a blue rounded square, hidden from screen readers; at size 24 the
 * letter measures 13.44 and the radius about 5.3.
 */
import { StyleSheet, Text } from 'react-native';

/** Stands for Alipay, wherever a drawn icon does. */
export const AlipayMark = ({ size = 24 }: { size?: number }) => (
  <Text
    style={[styles.mark, { width: size, lineHeight: size, borderRadius: size / 4.5, fontSize: size * 0.56 }]}
    aria-hidden
  >
    支
  </Text>
);

const styles = StyleSheet.create({
  mark: { textAlign: 'center', fontWeight: '600', color: '#FFFFFF', backgroundColor: '#1677FF', overflow: 'hidden' },
});
