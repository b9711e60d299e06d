/*
 * Shows the consumer-side figures as a scroll of cards under one period filter. The filter state
 * feeds four loads, and a card hands its reply to a child once the figures are there. The user
 * reply serves two cards, the totals and the clicks, so both come from one request. Two replies
 * are reshaped here: newcomer series are matched to fixed channels for a bar chart, and
 * active-user shares become coloured slices with a legend.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { Chart } from '@/component/shared/figures/Chart';
import { ViewingDetailLegend } from '@/component/shared/figures/ViewingDetailLegend';
import { ViewingDetailTable } from '@/component/shared/figures/ViewingDetailTable';
import { scaleSize } from '@/core/metrics';
import { formatAmountThousand } from '@/core/utils/money';
import { type ClientActiveData, type ClientNewData, dataScreenApi } from '@/services/dataScreenService';
import { CardScroll } from '../parts/CardScroll';
import { ChartLegend } from '../parts/ChartLegend';
import { ScreenPeriodFilter } from '../parts/ScreenPeriodFilter';
import { freshFilter } from '../parts/screenPeriod';
import { ClientClicks, ClientUsers, ClientVideos } from './ClientFigures';
import { trendOption } from './trendOption';
import { useScreenLoad } from './useScreenLoad';

/**
 * `py` is the key by which a channel is found in the reply, while `name` and `color` are what is
 * shown. The order here is also the stacking order of the bars, with the last channel on top.
 */
const channels = [
  { name: 'app', py: 'app', color: '#1677FF' },
  { name: '小程序', py: 'xcx', color: '#21BE78' },
  { name: '抖音', py: 'dy', color: '#374567' },
];

/**
 * Slices take these by their place in the reply, so a name changes colour when its place changes.
 */
const colors = [
  '#51C0E8',
  '#009DDE',
  '#1BBED7',
  '#B7E2ED',
  '#B1F1FE',
  '#1677ff',
  '#0A98E4',
  '#0066CC',
  '#0042A1',
  '#0071AF',
];

/** Who uses the consumer side, where they come from and what they look at. */
export function ClientTab() {
  // `freshFilter` is passed uncalled, so React runs it once, on the first render, instead of at
  // every render.
  const [filter, setFilter] = useState(freshFilter);
  const clientUserData = useScreenLoad(dataScreenApi.getClientUserNum, filter);
  const clientVideoData = useScreenLoad(dataScreenApi.getClientVideoNum, filter);
  const clientNewData = useScreenLoad(dataScreenApi.getClientSurveyNewData, filter);
  const clientActiveData = useScreenLoad(dataScreenApi.getClientSurveyActiveData, filter);
  // Stays true until a reply is there, so the card keeps its place while loading. A reply whose
  // list is empty or absent takes the whole card away.
  const hasActive = !clientActiveData.data || (clientActiveData.data.legendDataList ?? []).length > 0;

  return (
    <ScreenPeriodFilter filter={filter} setFilter={setFilter}>
      <CardScroll>
        <LoadedCard title="C端累计用户数" load={clientUserData} style={styles.users}>
          {(data) => <ClientUsers data={data} hasSeveralYears={filter.DateYear.length > 1} />}
        </LoadedCard>
        <LoadedCard title="C端点击量" load={clientUserData} style={styles.clicks}>
          {(data) => <ClientClicks data={data} />}
        </LoadedCard>
        <LoadedCard title="C端点击量" load={clientVideoData} style={styles.clicks}>
          {(data) => <ClientVideos data={data} />}
        </LoadedCard>
        <LoadedCard title="渠道来源数据 ｜ 渠道-新增用户" load={clientNewData} style={styles.newcomers}>
          {(data) => <Newcomers data={data} />}
        </LoadedCard>
        {hasActive && (
          <LoadedCard title="设备使用数据 ｜ 渠道-活跃用户分布" load={clientActiveData} style={styles.active}>
            {(data) => <ActiveUsers data={data} />}
          </LoadedCard>
        )}
      </CardScroll>
    </ScreenPeriodFilter>
  );
}

function Newcomers({
  data: { legendData = [], xAxis = [], summaryData = [], seriesData = [] },
}: {
  data: ClientNewData;
}) {
  // The place of a channel in `legendData` is also the place of its figures in `seriesData`. If
  // the reply lists xcx first and app second, app gets `seriesData[1]`. A channel that the reply
  // leaves out gives -1, which finds no series, so its bars are an empty list and its legend entry
  // stays.
  const bars = channels.map(({ name, py, color }) => ({
    name,
    color,
    data: seriesData[legendData.findIndex((channel) => channel.py === py)] ?? [],
  }));
  return (
    <>
      <DividerLine />
      <ChartLegend kinds={channels} />
      <Chart
        height={320}
        option={trendOption({
          categories: xAxis,
          line: { name: '来源数据', data: summaryData },
          bars,
          // Formats the tooltip alone; with no `axisText` given, the axis keeps its plain numbers.
          valueText: (value) => `${formatAmountThousand(value)}人`,
        })}
      />
    </>
  );
}

function ActiveUsers({ data: { legendDataList = [] } }: { data: ClientActiveData }) {
  // `ratio` is taken as a percentage already: 12.5 reads as 12.5%, and 0.125 would read as 0.125%.
  // The names serve as list keys below, so they have to differ from one another.
  const slices = legendDataList.map(({ name, ratio }, index) => ({ name, value: ratio, color: colors[index] }));
  return (
    <>
      <DividerLine />
      <ViewingDetailTable data={slices} formatter={'{b}\n{c}%'} />
      {slices.map(({ name, value, color }) => (
        <ViewingDetailLegend key={name} bgColor={color} title={name} percent={`${value}%`} />
      ))}
    </>
  );
}

// As high as they are with their figures, so that nothing below moves.
const styles = StyleSheet.create({
  users: { minHeight: scaleSize(580) },
  clicks: { minHeight: scaleSize(560) },
  newcomers: { minHeight: scaleSize(190) + 320 },
  active: { minHeight: scaleSize(440) + 220 },
});
