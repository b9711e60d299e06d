import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** As on the phone; the browser animates it without this app's script, which is busy loading. */
export function Fading({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <View testID="skeleton" style={style}>
      <View style={styles.fading}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  fading: {
    animationKeyframes: [{ '0%': { opacity: 1 }, '50%': { opacity: 0.5 }, '100%': { opacity: 1 } }],
    animationDuration: '1400ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
