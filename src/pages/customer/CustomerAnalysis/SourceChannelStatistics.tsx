/*
 * Shows new customers, viewings and deals of a period, and how the customers are spread over the
 * channels they came through. The chosen period is state here and a dependency of the single load,
 * so a tap on a pill leads to a new request. The counts per channel are joined with names and
 * colours by position, and the same slices feed both the chart and the legend. Percentages are
 * worked out here from the sum of the counts.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { ViewingDetailLegend } from '@/component/shared/figures/ViewingDetailLegend';
import { ViewingDetailTable } from '@/component/shared/figures/ViewingDetailTable';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { shareOf } from '@/core/utils/shareOf';
import {
  type ChannelStatistics,
  customerStatisticsApi,
  type StatisticsPeriod,
} from '@/services/customerStatisticsService';
import { PeriodPills } from './PeriodPills';
import { TipBox } from './TipBox';

/**
 * Taken by position, so channels after the sixth get undefined as their colour.
 */
const colors = ['#337DE0', '#FF6010', '#3CB298', '#F5A623', '#7075F1', '#ACCFFF'];

/**
 * Takes the place of an absent answer. The three figures then read 0, and as chartData and desc
 * are left out, there is no chart, legend row or tip.
 */
const noCustomers: ChannelStatistics = { customerCount: 0, lookCount: 0, dealCount: 0 };

/** Through which channels the user's own customers have come. */
export function SourceChannelStatistics() {
  const [period, setPeriod] = useState<StatisticsPeriod>(1);
  // The request carries nothing but the period. It has to stay in the dependency list, or the
  // pills would change their mark while the figures stayed the same.
  const load = useLoad(
    async () => (await customerStatisticsApi.getSourceChannelStatistics({ timeType: period })) ?? noCustomers,
    [period],
  );
  // The defaults in the parameter work in two steps: a missing chartData becomes an empty object,
  // and lists missing from that become empty arrays, so the sums below need no checks.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TitledCard title="来源渠道统计">
        <PeriodPills period={period} onChange={setPeriod} />
        <LoadedPart load={load}>
          {({ customerCount, lookCount, dealCount, chartData: { nameList = [], seriesData = [] } = {}, desc }) => {
            // The starting value of 0 is needed because reduce throws on an empty array without
            // one. A sum of 0 also leaves out the chart.
            const all = seriesData.reduce((sum, count) => sum + count, 0);
            // A name without a count gets 0, so its legend row still appears. The names serve as
            // keys there and must differ.
            const slices = nameList.map((name, place) => ({
              name,
              value: seriesData[place] ?? 0,
              color: colors[place],
            }));
            // With counts of 1 and 3, all is 4 and the first row passes 100 and 4 to shareOf. Each
            // row is rounded by itself, so the percentages need not add up to exactly 100.
            return (
              <>
                <View style={styles.boxes}>
                  <Figure title="新增客源" value={customerCount} unit="位" isFirst />
                  <Figure title="带看" value={lookCount} unit="次" />
                  <Figure title="成交" value={dealCount} unit="位" />
                </View>
                {all > 0 && <ViewingDetailTable data={slices} formatter="{b}" />}
                <View>
                  {slices.map(({ name, value, color }) => (
                    <ViewingDetailLegend
                      key={name}
                      bgColor={color}
                      title={`${name}（${value}位）`}
                      percent={`${Math.round(shareOf(value * 100, all))}%`}
                    />
                  ))}
                </View>
                <TipBox text={desc} />
              </>
            );
          }}
        </LoadedPart>
      </TitledCard>
    </ScrollView>
  );
}

interface FigureProps {
  title: string;
  value: number;
  unit: string;
  /**
   * Gives the box a border on its other sides and a background. Without it there is just the line
   * at the bottom.
   */
  isFirst?: boolean;
}

/**
 * The unit is a Text nested in the value, which keeps both on one line of text while the unit has
 * its own smaller size.
 */
const Figure = ({ title, value, unit, isFirst = false }: FigureProps) => (
  <View style={[styles.box, isFirst && styles.firstBox]}>
    <Text style={styles.text}>{title}</Text>
    <Text style={styles.value}>
      {value}
      <Text style={styles.text}>{unit}</Text>
    </Text>
  </View>
);

/**
 * Each box has flex 1, so the three share the width equally. text sets its weight itself, or the
 * unit would inherit the heavier one of value.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: scaleSize(16) },
  boxes: { flexDirection: 'row', gap: scaleSize(12) },
  box: {
    flex: 1,
    gap: scaleSize(8),
    padding: scaleSize(20),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
  firstBox: { borderWidth: pixelRatio(1), backgroundColor: '#F5F6F8' },
  value: { fontSize: setSpText(40), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  text: { fontSize: setSpText(22), fontWeight: '400', color: TEXT_COLOR.T_999 },
});
