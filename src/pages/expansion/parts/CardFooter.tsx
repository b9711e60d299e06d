import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { scaleSize } from '@/core/metrics';

/** Design units. */
export const CARD_FOOTER = 108;

/** The buttons of a card in a list, at its right end. */
export const CardFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>
    <DividerLine />
    <View style={styles.buttons}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  footer: { height: scaleSize(CARD_FOOTER), paddingHorizontal: scaleSize(32) },
  buttons: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: scaleSize(20) },
});
