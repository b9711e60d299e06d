/*
 * Draws the movement of a house's score over a period picked from three buttons. The chosen number
 * of days is both a parameter of the request and its dependency, so pressing a button loads the
 * points again. Those points go through scoreOption, which puts them in order for the chart.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { Chart } from '@/component/shared/figures/Chart';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { houseApi } from '@/services/houseService';
import { scoreOption } from './charts';

/**
 * These are days: each number is sent to the server and also printed on its button, and the first
 * one, 7, is what the card opens with.
 */
const periods = [7, 15, 30];

/** How the score has moved. */
export function ScoreChartCard({ houseId }: { houseId: string }) {
  const [day, setDay] = useState(periods[0]);
  const points = useLoad(() => houseApi.getHouseScoreChart({ day, houseId }), [day]);
  // The chart is keyed by the period, so a change from 7 to 30 mounts a new chart rather than
  // altering the old one.
  return (
    <LoadedCard
      title="分值波动"
      load={points}
      style={styles.card}
      beside={
        <View style={styles.days}>
          <Text style={styles.day}>日期</Text>
          {periods.map((period) => (
            <Pressable
              key={period}
              style={[styles.button, period === day && styles.chosen]}
              hitSlop={6}
              onPress={() => setDay(period)}
              accessibilityRole="tab"
              aria-selected={period === day}
            >
              <Text style={[styles.day, period === day && styles.chosenText]}>{`近${period}天`}</Text>
            </Pressable>
          ))}
        </View>
      }
    >
      {(shown) => <Chart key={day} option={scoreOption(shown)} height={380} />}
    </LoadedCard>
  );
}

/**
 * The 380 is the chart's own unscaled height, with scaled room for the title row added; the card
 * thus keeps its size while there is no chart in it.
 */
const styles = StyleSheet.create({
  card: { minHeight: 380 + scaleSize(120) },
  days: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  button: { paddingHorizontal: scaleSize(14), paddingVertical: scaleSize(4), borderRadius: scaleSize(20) },
  chosen: { backgroundColor: '#EAF2FD' },
  day: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  chosenText: { color: TEXT_COLOR.THEME },
});
