/*
 * Turns the phone on its side while these children are on show and back to portrait once they are
 * not.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useIsShown } from '@/core/hooks/useIsShown';
import { lockToLandscape, lockToPortrait } from './orientation';

/** While it shows, the phone's screen lies on its side. */
export function Landscape({ children }: { children: ReactNode }) {
  const isShown = useIsShown();
  useEffect(() => {
    if (!isShown) return;
    lockToLandscape();
    // Runs when `isShown` turns false and also on unmounting, so leaving either way brings
    // portrait back.
    return () => void lockToPortrait();
  }, [isShown]);

  return (
    <SafeAreaView edges={['left', 'right']} style={styles.face}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ face: { flex: 1, backgroundColor: '#FFFFFF' } });
