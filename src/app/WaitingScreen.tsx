import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

/** Code that comes at once needs no mark. */
const SHOWN_AFTER = 300;

/**
 * In place of a screen whose code is still on its way, which one can leave already. Its arrow is drawn of lines, since the
 * icons of the app are no part of the start.
 */
export function WaitingScreen({ onBack }: { onBack?: () => void }) {
  const { top } = useSafeAreaInsets();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setLong, SHOWN_AFTER, true);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      {onBack && (
        <View style={styles.header}>
          <Pressable style={styles.back} onPress={onBack} accessibilityRole="button" accessibilityLabel="返回">
            <View style={styles.arrow} />
          </Pressable>
        </View>
      )}
      <View style={styles.middle}>{isLong && <ActivityIndicator color={TEXT_COLOR.THEME} />}</View>
    </View>
  );
}

const ARROW = scaleSize(20);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  header: { height: scaleSize(88), borderBottomWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  back: { width: scaleSize(96), height: '100%', justifyContent: 'center', paddingLeft: scaleSize(42) },
  arrow: {
    width: ARROW,
    height: ARROW,
    borderLeftWidth: scaleSize(4),
    borderBottomWidth: scaleSize(4),
    borderColor: TEXT_COLOR.TEXT_VVI_COLOR,
    transform: [{ rotate: '45deg' }],
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
