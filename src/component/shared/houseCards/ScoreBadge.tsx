/*
 * Shows a house's score as a coloured word in a pill. The word picks the colours and the width,
 * whether it was passed in or derived from the score.
 */
import { StyleSheet, Text } from 'react-native';
import { houseScoreBadge } from '@/core/houseScore';
import { scaleSize, setSpText } from '@/core/metrics';

/**
 * Also serves each word that the table below doesn't know.
 */
const LOWEST = { color: '#999999', background: '#F1F2F4', width: 68 };
const looks: Record<string, typeof LOWEST | undefined> = {
  优秀: { color: '#B66500', background: '#FFF4E0', width: 92 },
  良好: { color: '#1F8A73', background: '#E6F5F0', width: 92 },
  一般: { color: '#425987', background: '#E5EDF9', width: 68 },
};

interface Props {
  score?: number;
  /** Where the server has named it. */
  text?: string;
  isLarge?: boolean;
}

/**
 * A given text wins, and the score is then ignored.
 */
export function ScoreBadge({ score, text = houseScoreBadge(score), isLarge = false }: Props) {
  const { color, background, width } = looks[text] ?? LOWEST;
  // Large badges are 1.3 times as wide: 68 becomes 88.4 and 92 becomes 119.6 before scaling.
  const look = { color, backgroundColor: background, width: scaleSize(isLarge ? width * 1.3 : width) };
  return <Text style={[styles.badge, isLarge && styles.large, look]}>{text}</Text>;
}

const styles = StyleSheet.create({
  badge: {
    height: scaleSize(32),
    borderRadius: scaleSize(16),
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: setSpText(22),
    lineHeight: scaleSize(31),
  },
  large: { height: scaleSize(42), borderRadius: scaleSize(21), fontSize: setSpText(28), lineHeight: scaleSize(41) },
});
