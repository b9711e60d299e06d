import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  /** From 0 to 1. */
  progress: number;
  size: number;
  /** Of the line. */
  width: number;
  /** Of the part that is yet to come. */
  color: string;
  /** A dot shows how far it is filled. */
  hasDot?: boolean;
}

/** Filled clockwise from its top. */
export function ProgressRing({ progress, size, width, color, hasDot = false }: Props) {
  const radius = (size - width) / 2;
  const round = 2 * Math.PI * radius;
  const angle = 2 * Math.PI * progress;
  const end = { cx: size / 2 + radius * Math.cos(angle), cy: size / 2 + radius * Math.sin(angle) };
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: width, fill: 'none' };
  return (
    <Svg width={size} height={size} style={styles.upright}>
      <Circle {...ring} stroke={color} />
      {progress > 0 && (
        <Circle {...ring} stroke={TEXT_COLOR.THEME} strokeLinecap="round" strokeDasharray={[progress * round, round]} />
      )}
      {hasDot && progress > 0 && <Circle {...end} r={width * 0.3} fill="#FFFFFF" />}
    </Svg>
  );
}

const styles = StyleSheet.create({ upright: { transform: [{ rotate: '-90deg' }] } });
