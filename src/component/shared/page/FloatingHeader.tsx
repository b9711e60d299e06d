import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleSize } from '@/core/metrics';
import { FloatingBack } from './FloatingBack';

/** The way back over a screen that a film, a picture or a web page fills, and what stands beside it. */
export function FloatingHeader({ children }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { top: top + scaleSize(16) }]}>
      <FloatingBack />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: scaleSize(24),
    right: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    pointerEvents: 'box-none',
  },
});
