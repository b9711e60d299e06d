import type { StyleProp, ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { scaleSize } from '@/core/metrics';

/** Soft grounds with the colour that reads on them. */
export const tones = {
  blue: ['#EAF2FD', '#337DE0'],
  green: ['#E6F5F0', '#1F9A80'],
  amber: ['#FFF6E3', '#E59A1C'],
  violet: ['#F0EEFC', '#7B66D9'],
  sky: ['#E8F4FB', '#3E97D1'],
  orange: ['#FDF1E8', '#E0782F'],
  pink: ['#FCEDF1', '#D9607C'],
  /** For what cannot be done. */
  grey: ['#F5F6F8', '#B8BDC6'],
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
