/*
 * Turns one entry of `platforms` and a size into a round badge, with no state of its own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { scaleSize } from '@/core/metrics';
import type { platforms } from './videoPlatforms';

interface Props {
  platform: (typeof platforms)[keyof typeof platforms];
  /** Design units. */
  size: number;
  /**
   * Comes last among the styles, so it can override the size and colour of the ground.
   */
  style?: StyleProp<ViewStyle>;
}

/** A platform's mark in white on its own colour. */
export function PlatformIcon({ platform: { icon, color }, size, style }: Props) {
  // A `size` of 100 gives a ground of 100 and a mark of 60, both scaled.
  const [side, drawn] = [scaleSize(size), scaleSize(size * 0.6)];
  return (
    <View style={[styles.ground, { width: side, height: side, borderRadius: side / 2, backgroundColor: color }, style]}>
      <Picture source={icon} style={{ width: drawn, height: drawn }} color="#FFFFFF" />
    </View>
  );
}

const styles = StyleSheet.create({ ground: { alignItems: 'center', justifyContent: 'center' } });
