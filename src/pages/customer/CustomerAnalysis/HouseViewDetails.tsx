/*
 * Loads how a customer's viewings are distributed and shows the result as four cards: business
 * areas, estates, buildings and prices. The four lists arrive in one answer, and each goes to
 * Shares with a palette of its own. Shares joins names, values and colours by their position and
 * gives the same slices to the chart and to the legend, so the two agree. A list that is missing
 * leads to an empty state in its own card and leaves the others alone.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { ViewingDetailLegend } from '@/component/shared/figures/ViewingDetailLegend';
import { ViewingDetailTable } from '@/component/shared/figures/ViewingDetailTable';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { customerStatisticsApi, type Distribution } from '@/services/customerStatisticsService';
import { TipBox } from './TipBox';

/**
 * Colours are taken by position and each palette holds six, so a seventh share gets undefined as
 * its colour.
 */
const colors = {
  trade: ['#FE592A', '#FE8C4B', '#FFA978', '#FFB78E', '#FFA978', '#FFB78E'],
  estate: ['#337DE0', '#488AE2', '#5B95E3', '#82ADE7', '#ACCFFF', '#CBE1FF'],
  building: ['#3CB298', '#55C3AB', '#7BCEBC', '#A3E2D5', '#BFF2E8', '#E1FFF9'],
  price: ['#E64340', '#E16462', '#E68280', '#EDA19F', '#FFB6B4', '#FFD1D0'],
};

/** Where the houses lie that the customer was shown, and what they cost. */
export function HouseViewDetails({ customId }: { customId: string }) {
  // A null or undefined answer becomes an empty object. The render function can then still take it
  // apart, and each card shows its own empty state. The period is fixed at 1, since there is no
  // choice of period here.
  const load = useLoad(
    async () => (await customerStatisticsApi.getHouseViewDetails({ customId, timeType: 1 })) ?? {},
    [customId],
  );
  // desc goes to the first card alone. The others pass none, and their TipBox renders nothing.
  return (
    <LoadedRecord load={load} skeleton="noImgdetails">
      {({ tradeCharts, estateCharts, buildingsCharts, priceCharts, desc }) => (
        <ScrollView contentContainerStyle={styles.page}>
          <Shares title="商圈分布" shares={tradeCharts} colors={colors.trade} emptyText="" desc={desc} />
          <Shares title="小区分布" shares={estateCharts} colors={colors.estate} />
          <Shares title="楼盘分布" shares={buildingsCharts} colors={colors.building} />
          <Shares title="价格分布" shares={priceCharts} colors={colors.price} />
        </ScrollView>
      )}
    </LoadedRecord>
  );
}

const EMPTY = scaleSize(400);

interface SharesProps {
  title: string;
  /**
   * Both lists belong together by index and either may be absent.
   */
  shares?: Partial<Distribution>;
  /** Those that have none of their own take the chart's. */
  colors: string[];
  /**
   * Replaces the default text whenever it is given, because ?? gives way just for null and
   * undefined.
   */
  emptyText?: string;
  desc?: string;
}

/**
 * The defaults here and in the next line step in for undefined, not for null.
 */
function Shares({ title, shares = {}, colors: ownColors, emptyText, desc }: SharesProps) {
  const { nameList = [], seriesData = [] } = shares;
  // The names decide the length. Names A and B with the single value 40 give A 40 and B 0, while
  // values beyond the last name are dropped. The names are also the keys of the legend rows, so
  // they must differ within a list.
  const slices = nameList.map((name, place) => ({ name, value: seriesData[place] ?? 0, color: ownColors[place] }));
  // The chart depends on seriesData and the legend on nameList, so names without values still get
  // rows of 0% below the empty state. Values are printed as percentages just as they come.
  return (
    <TitledCard title={title}>
      {seriesData.length > 0 ? (
        <ViewingDetailTable data={slices} />
      ) : (
        <EmptyStates Type="emptyData" StatesText={emptyText ?? '暂无数据'} _Height={EMPTY} reduceHeight={0} />
      )}
      <View>
        {slices.map(({ name, value, color }) => (
          <ViewingDetailLegend key={name} bgColor={color} title={name} percent={`${value}%`} />
        ))}
      </View>
      <TipBox text={desc} />
    </TitledCard>
  );
}

const styles = StyleSheet.create({ page: { gap: scaleSize(16), paddingVertical: scaleSize(16) } });
