/*
 * Draws the two pills with which a statistics card switches between half a year and a year. It
 * keeps no state: period says which pill is marked and onChange reports a tap, so the mark moves
 * when the parent passes the new value back.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import type { StatisticsPeriod } from '@/services/customerStatisticsService';

interface Props {
  period: StatisticsPeriod;
  onChange: (period: StatisticsPeriod) => void;
}

/**
 * as const keeps 2 and 1 as literal types instead of widening them to number, so they fit
 * StatisticsPeriod. The order is the order on screen.
 */
const periods = [
  { period: 2, text: '近半年' },
  { period: 1, text: '近1年' },
] as const;

/**
 * The prop is renamed to shown because the loop below uses the name period itself. Tapping the
 * marked pill reports its value again, which changes nothing in a parent that stores it with
 * useState.
 */
export const PeriodPills = ({ period: shown, onChange }: Props) => (
  <View style={styles.row} accessibilityRole="tablist">
    <Text style={styles.label}>日期</Text>
    {periods.map(({ period, text }) => (
      <Pressable
        key={period}
        style={styles.pill}
        onPress={() => onChange(period)}
        accessibilityRole="tab"
        aria-selected={period === shown}
      >
        <Text style={[styles.text, period === shown && styles.shown]}>{text}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * The radius of 24 is half the height of 48, which makes the ends round. The width is fixed, so a
 * longer text needs a wider pill.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  label: { fontSize: setSpText(26), color: TEXT_COLOR.T_999 },
  pill: {
    width: scaleSize(104),
    height: scaleSize(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(24),
    backgroundColor: '#F5F6F8',
  },
  text: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  shown: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
