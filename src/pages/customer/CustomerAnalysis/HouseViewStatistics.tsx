/*
 * Shows the months in which a customer viewed most and fewest houses, with a line chart of the
 * months between which the user can switch by period. Each period has a load of its own, and the
 * pills merely choose which of the two LoadedPart shows. Switching therefore needs no new request
 * once both are there. MonthBox and Difference turn one month's numbers into text, including the
 * cases of no month and no change.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { customerStatisticsApi, type StatisticsPeriod, type ViewingMonth } from '@/services/customerStatisticsService';
import { viewingsByMonth } from './charts';
import { PeriodPills } from './PeriodPills';
import { TipBox } from './TipBox';

/** How many houses the customer was shown, month by month. */
export function HouseViewStatistics({ customId }: { customId: string }) {
  // 1 stands for the year and 2 for the half year, both in the pills and as timeType in the
  // request.
  const [period, setPeriod] = useState<StatisticsPeriod>(1);
  // An absent answer becomes an empty object, which leaves both month boxes with their fallback
  // text and the chart with empty lists.
  const loadPeriod = async (timeType: StatisticsPeriod) =>
    (await customerStatisticsApi.getHouseViewStatistics({ customId, timeType })) ?? {};
  // The period is fixed inside each load, so customId is the sole dependency. Adding the state
  // period here would load again at each switch.
  const year = useLoad(() => loadPeriod(1), [customId]);
  const halfYear = useLoad(() => loadPeriod(2), [customId]);

  // The key on the chart changes with the period, so React mounts a new chart for the other period
  // instead of updating the one on screen.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TitledCard title="看房套数">
        <PeriodPills period={period} onChange={setPeriod} />
        <LoadedPart load={period === 1 ? year : halfYear}>
          {({ highestLookHouseInfo, lowestLookHouseInfo, chartData, desc }) => (
            <>
              <View style={styles.boxes}>
                <MonthBox title="最高看房量" month={highestLookHouseInfo} />
                <MonthBox title="最低看房量" month={lowestLookHouseInfo} />
              </View>
              <Chart key={period} height={300} option={viewingsByMonth(chartData)} />
              <TipBox text={desc} />
            </>
          )}
        </LoadedPart>
      </TitledCard>
    </ScrollView>
  );
}

/**
 * A count of 3 shows as +3, while -2 already carries its sign. For 0 the style expression is
 * false, which React Native ignores, so the number keeps the look of the Text around it.
 */
function Difference({ count }: { count: number }) {
  if (count > 0) return <Text style={styles.more}>{`+${count}`}</Text>;
  return <Text style={count < 0 && styles.less}>{count}</Text>;
}

/**
 * Without a month the box shows the fallback text and drops its lower line. A count of 0 is shown
 * as 0, since ?? lets it through, but without the unit, since Boolean(0) is false.
 */
function MonthBox({ title, month }: { title: string; month?: ViewingMonth }) {
  return (
    <View style={styles.box}>
      <Text style={styles.text}>{title}</Text>
      <Text style={styles.count}>
        {month?.count ?? '暂无带看'}
        {Boolean(month?.count) && <Text style={styles.text}>套</Text>}
      </Text>
      {month && (
        <View style={styles.line}>
          <Text style={styles.text}>
            {'对比前一月  '}
            <Difference count={month.compareLastMonth} />套
          </Text>
          <Text style={styles.text}>{month.month}月</Text>
        </View>
      )}
    </View>
  );
}

/**
 * more and less set just a colour and inherit the size from the enclosing Text. text states its
 * weight because the unit is nested in the heavier count and would inherit that otherwise.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: scaleSize(16) },
  boxes: { flexDirection: 'row', gap: scaleSize(20) },
  box: {
    flex: 1,
    gap: scaleSize(10),
    padding: scaleSize(20),
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_DDDDDD,
    borderRadius: scaleSize(12),
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  count: { fontSize: setSpText(40), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  more: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  less: { color: TEXT_COLOR.TEXT_VVII_COLOR },
  text: { fontSize: setSpText(22), fontWeight: '400', color: TEXT_COLOR.T_999 },
});
