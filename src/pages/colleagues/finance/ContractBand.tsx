/*
 * Lays its children on a band whose colour fades from left to right. The band has no height of its
 * own, so it grows with what it holds.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { scaleSize } from '@/core/metrics';

/** The blue head of what is shown of a contract. */
export const ContractBand = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={['#DCE9FC', '#F3F8FE']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.band}>
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  band: { gap: scaleSize(8), paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(24) },
});
