/*
 * Shows either stores or staff in one card: three figures above a growth line. The chosen entry of
 * `kinds` decides which fields are read from both replies and the colour of the line. The two
 * replies load and arrive apart, so one half can be filled while the other still waits. A tapped
 * point is remembered by name and looked up in the current axis when the option is built.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import { markOn } from '@/component/shared/figures/markOn';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { numberFormat } from '@/core/utils/money';
import type { ChartOption } from '@/device/chartTypes';
import type { StoreTotals, StoreTrend } from '@/services/dataScreenService';
import type { ScreenFilter } from '../parts/screenPeriod';
import { openDetail } from './openDetail';
import { timeAxes } from './trendOption';

/**
 * An entry holds all that differs between the two views: the figures to list, the series to draw
 * and its colour. The names in `field` and `values` must be fields of the totals and of the trend.
 */
const kinds = [
  {
    name: '门店',
    values: 'storeValues',
    color: '#1677FF',
    figures: [
      { name: '门店总数', field: 'storeNum' },
      { name: '新增门店', field: 'addStoreNum' },
      { name: '闭店门店', field: 'closedStoreNum' },
    ],
  },
  {
    name: '人员',
    values: 'userValues',
    color: '#21BE78',
    figures: [
      { name: '人员总数', field: 'userNum' },
      { name: '人员新增', field: 'addUserNum' },
      { name: '人员流失', field: 'leaveUserNum' },
    ],
  },
] as const;

/**
 * The loads belong to the parent and already carry both kinds, so switching between stores and
 * staff asks for nothing new.
 */
interface Props {
  filter: ScreenFilter;
  storeData: Load<StoreTotals>;
  storeDataLine: Load<StoreTrend>;
}

/** The stores or the people in them: how many there are, came and went, and how their number has grown. */
export function StoreStatistics({ filter, storeData, storeDataLine }: Props) {
  const [storeFilterIndex, setStoreFilterIndex] = useState(0);
  // Kept apart from the chosen kind, so a category marked for stores is still marked after the
  // switch to staff.
  const [marked, setMarked] = useState<string>();
  // `values` is used below as a computed key. With index 1 it is 'userValues', and that series of
  // the reply becomes `counts`, or an empty list if it is absent.
  const { values, color, figures } = kinds[storeFilterIndex];
  return (
    <TitledCard
      title="门店数据"
      onMore={openDetail('门店数据分析', filter)}
      beside={
        <CaptionTabs
          captions={kinds.map(({ name }) => name)}
          index={storeFilterIndex}
          onChange={setStoreFilterIndex}
          style={styles.switch}
        />
      }
      style={styles.card}
    >
      <LoadedPart load={storeData}>
        {(totals) => (
          <FigureRow figures={figures.map(({ name, field }) => ({ name, value: numberFormat(totals[field]) }))} />
        )}
      </LoadedPart>
      <LoadedPart load={storeDataLine}>
        {({ xaxis = [], [values]: counts = [] }) => (
          <Chart
            height={220}
            onTap={({ name }) => setMarked(name === marked ? undefined : name)}
            option={growthOption(xaxis, counts, color, xaxis.indexOf(marked ?? ''))}
          />
        )}
      </LoadedPart>
    </TitledCard>
  );
}

/**
 * Stands below the component that uses it, which works because it is first called at render, after
 * the whole module has run. A place of -1 means that the marked name is not on the axis, and is
 * turned into undefined so that it isn't taken for a position.
 */
const growthOption = (categories: string[], counts: number[], color: string, marked: number): ChartOption => ({
  ...timeAxes(categories),
  tooltip: { trigger: 'axis', axisPointer: { type: 'none' }, formatter: '{b}  {c}' },
  series: [
    ...markOn(counts, marked < 0 ? undefined : marked),
    { type: 'line', smooth: true, symbolSize: 6, color, areaStyle: { opacity: 0.12 }, data: counts },
  ],
});

/**
 * The 220 in the card's height is the height given to the chart, which is not scaled either.
 * Change the two together.
 */
const styles = StyleSheet.create({
  switch: { width: scaleSize(220), height: scaleSize(60) },
  // As high as with its figures, so that nothing below moves.
  card: { minHeight: scaleSize(260) + 220 },
});
