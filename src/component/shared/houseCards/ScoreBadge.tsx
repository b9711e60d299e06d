import { StyleSheet, Text } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';

const BADGES = [
  { from: 50, text: '优秀', color: '#B66500', background: '#FFF4E0', width: 92 },
  { from: 30, text: '良好', color: '#1F8A73', background: '#E6F5F0', width: 92 },
  { from: 20, text: '一般', color: '#425987', background: '#E5EDF9', width: 68 },
];
const LOWEST = { text: '较差', color: '#999999', background: '#F1F2F4', width: 68 };

export const houseScoreBadge = (score = 0) => (score <= 100 && BADGES.find(({ from }) => score >= from)) || LOWEST;

export function ScoreBadge({ score, isLarge = false }: { score?: number; isLarge?: boolean }) {
  const { text, color, background, width } = houseScoreBadge(score);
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
