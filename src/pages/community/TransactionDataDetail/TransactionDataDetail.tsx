/*
 * Shows the market of one community from four separate loads, all with estateId as their
 * dependency. The two trends come from useTrend, which adds the choice of period; each goes to a
 * TrendCard with the function that turns its series into a chart option. The price trend also
 * lends its areaName to the summary, which has none until that trend has data.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { LegendSwatch } from '@/component/shared/figures/LegendSwatch';
import { Page } from '@/component/shared/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AreaBucket } from '@/services/houseEstateService';
import { houseApi } from '@/services/houseService';
import { areaLegend, dealAreaOption, dealCycleOption, priceTrendOption } from './charts';
import { MarketSummary } from './MarketSummary';
import { TrendCard } from './TrendCard';
import { useTrend } from './useTrend';

interface Params {
  estateId: string;
  estateName?: string;
}

/** The market of a community: what is asked there, and how its homes were sold. */
export default function TransactionDataDetail({ params: { estateId, estateName = '' } }: ScreenProps<Params>) {
  // A null or undefined answer becomes an empty object, so a successful load always yields
  // something to read fields from.
  const summary = useLoad(async () => (await houseApi.getDealRecordDetail(estateId)) ?? {}, [estateId]);
  const priceTrend = useTrend(estateId, houseApi.getDealPriceTrendResponse);
  const transactionCycle = useTrend(estateId, houseApi.getDealCycle);
  // The empty array stands in while data is undefined. AreaCard needs one bucket above 0: values
  // 0, 0, 0 give no card, 0, 2, 0 give one.
  const { data: transactionArea = [] } = useLoad(() => houseApi.getAreaDis(estateId), [estateId]);

  return (
    <Page title="小区成交数据详情" scroll style={styles.page}>
      <MarketSummary load={summary} estateName={estateName} areaName={priceTrend.data?.areaName} />
      <TrendCard title="价格走势" unit="万元/m²" trend={priceTrend} optionOf={priceTrendOption} />
      <TrendCard title="成交周期" trend={transactionCycle} optionOf={dealCycleOption} />
      {transactionArea.some(({ value }) => value > 0) && <AreaCard buckets={transactionArea} />}
    </Page>
  );
}

/**
 * The legend is drawn from areaLegend, the same list that colours the pie, so the two change
 * together.
 */
const AreaCard = ({ buckets }: { buckets: AreaBucket[] }) => (
  <TitledCard title="成交面积分布">
    <Chart option={dealAreaOption(buckets)} height={220} />
    <View style={styles.legend}>
      {areaLegend.map(({ color, text }) => (
        <View key={text} style={styles.entry}>
          <LegendSwatch bgColor={color} />
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  </TitledCard>
);

/**
 * Five legend entries at 33% each wrap into a row of three and a row of two.
 */
const styles = StyleSheet.create({
  page: { gap: scaleSize(16) },
  legend: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(16) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), width: '33%' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
});
