import { type StyleProp, StyleSheet, StatusBar as SystemStatusBar, View, type ViewStyle } from 'react-native';
import { Device, scaleSize } from '@/core/metrics';
import { BORDER_COLOR } from './KitThemeConstants';

/** A browser draws the app below its own bars, so the height is 0 there. */
export const StatusBarHeight = Device.isiOS
  ? scaleSize(Device.isiOSX_pro ? 88 : 40)
  : (SystemStatusBar.currentHeight ?? 0);

export interface StatusBarProps {
  direction?: 'portrait' | 'transverse';
  containStyle?: StyleProp<ViewStyle>;
}

/** Keeps what follows clear of the phone's status bar, whose signs it makes dark. */
export function StatusBar({ direction = 'portrait', containStyle }: StatusBarProps) {
  const height = Device.isiOS && direction === 'transverse' ? scaleSize(20) : StatusBarHeight;
  return (
    <View style={[styles.spacer, { height }, containStyle]}>
      <SystemStatusBar barStyle="dark-content" hidden={false} translucent backgroundColor="transparent" />
    </View>
  );
}

const styles = StyleSheet.create({ spacer: { zIndex: 99, backgroundColor: BORDER_COLOR.WHITE } });
