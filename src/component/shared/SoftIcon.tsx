import type { StyleProp, ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { scaleSize } from '@/core/metrics';

const tones = {
  blue: ['#EAF2FD', '#337DE0'],
  green: ['#E6F5F0', '#2A9D7C'],
  amber: ['#FFF5E3', '#F0A020'],
  violet: ['#F0EEFC', '#7B68D9'],
  sky: ['#E9F5FB', '#3C9FD6'],
  orange: ['#FDF0E6', '#DF7E2E'],
  pink: ['#FCEDF0', '#DE5F79'],
} as const;

export type Tone = keyof typeof tones;

interface Props {
  icon: PictureSource;
  tone: Tone;
  /** Design units. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A drawn icon in a square of its own soft colour, as the entries of a grid have it. */
export function SoftIcon({ icon, tone, size = 72, style }: Props) {
  const [backgroundColor, color] = tones[tone];
  const box = { width: scaleSize(size), height: scaleSize(size), padding: scaleSize(size * 0.23) };
  return (
    <Picture
      source={icon}
      color={color}
      style={[box, { borderRadius: scaleSize(size / 4.5), backgroundColor }, style]}
    />
  );
}
