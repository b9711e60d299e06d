/*
 * Shows one group of the score as a card: its total, a bar divided among its items, and a list of
 * the items that opens on a press. The items table supplies the names and their order, and the
 * loaded scores are laid over it, so an item the server leaves out still has its row. Both the bar
 * and the list are drawn from those same rows, which keeps the colours of the two in step.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { setPointParams } from '@/core/analytics';
import type { ScoreItemName, scoreGroups } from '@/core/houseScore';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { shareOf } from '@/core/utils/shareOf';
import type { ScoreGroup } from '@/services/houseUpkeepService';

/**
 * An item takes the colour at its own place in the group, so a group needs no more than six items
 * for each to have one.
 */
const colors = ['#337DE0', '#3CB298', '#FF9D00', '#7075F1', '#B1D0B5', '#FFC59C'];

interface Props extends Pick<(typeof scoreGroups)[number], 'name' | 'action' | 'items'> {
  /** Not there when the house was not rated by it. */
  scores?: ScoreGroup;
}

/** What one group of a house's score is made of. */
export function ScoreGroupCard({ name, action, items, scores = {} }: Props) {
  const [isOpen, setOpen] = useState(false);
  // The zeros stand in for an item without a score. An item scored 8 of 10 becomes its title, the
  // colour of its place and those two numbers; one that is missing reads 0/0 in the list and has
  // no part in the bar.
  const rows = Object.entries(items).map(([field, title], index) => ({
    title,
    color: colors[index],
    ...(scores[field as ScoreItemName] ?? { score: 0, maxScore: 0 }),
  }));
  // The total is the server's own figure and is not added up from the rows; it is 0 when the group
  // was not rated.
  const { totalScore = 0 } = scores;

  // The press is reported on opening alone, so opening and closing the card once counts as one
  // action.
  const toggle = () => {
    if (!isOpen) setPointParams({ action });
    setOpen(!isOpen);
  };
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  // In the upper bar a score is used directly as a percentage, since the group is out of 100: a
  // score of 20 fills a fifth of it. In the list each thin bar is measured against the item's own
  // maximum instead, and the check for a score above 0 also keeps the 0/0 rows away from that
  // division.
  return (
    <TitledCard title={`${name}(总分100分)`} beside={<Text style={styles.total}>{totalScore}</Text>}>
      <View style={styles.bar}>
        {totalScore > 0 &&
          rows.map(
            ({ title, color, score }) =>
              score > 0 && <View key={title} style={[styles.part, { width: `${score}%`, backgroundColor: color }]} />,
          )}
      </View>
      <Pressable style={styles.line} onPress={toggle} accessibilityRole="button" aria-expanded={isOpen}>
        <Text style={styles.tips} numberOfLines={1}>
          {`由${rows
            .slice(0, 3)
            .map(({ title }) => title)
            .join('/')}等${rows.length}项综合计算`}
        </Text>
        <Arrow size={scaleSize(36)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
      </Pressable>
      {isOpen && (
        <View style={styles.items}>
          {rows.map(({ title, color, score, maxScore }) => (
            <View key={title} style={styles.item}>
              <View style={styles.line}>
                <Text style={styles.title}>{title}</Text>
                <Text style={styles.most}>
                  <Text style={styles.score}>{score}</Text>
                  {`/${maxScore}`}
                </Text>
              </View>
              <View style={[styles.bar, styles.thin]}>
                {score > 0 && <View style={{ width: `${100 * shareOf(score, maxScore)}%`, backgroundColor: color }} />}
              </View>
            </View>
          ))}
        </View>
      )}
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  total: { fontSize: setSpText(40), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  bar: {
    flexDirection: 'row',
    height: scaleSize(28),
    borderRadius: scaleSize(14),
    overflow: 'hidden',
    backgroundColor: '#EEF0F2',
  },
  part: { borderRightWidth: pixelRatio(2), borderColor: '#FFFFFF' },
  thin: { height: scaleSize(12) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(16) },
  tips: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  items: {
    gap: scaleSize(24),
    paddingTop: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderStyle: 'dashed',
    borderColor: '#DDDDDD',
  },
  item: { gap: scaleSize(12) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  score: { color: TEXT_COLOR.TITLE },
  most: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
