/*
 * Builds chart options for figures over time. `timeAxes` gives the grid, the zoom window and the
 * axes, and also serves charts that bring their own series. `trendOption` spreads it and adds a
 * tooltip, the mark, the total line and the stacked bars. The bars pile up in the order they are
 * given, and the last one gets the rounded top, so an empty last kind leaves the column square.
 */
import { markOn } from '@/component/shared/figures/markOn';
import { chartText } from '@/device/chartText';
import type { ChartOption } from '@/device/chartTypes';

interface TrendBars {
  name: string;
  color: string;
  data: number[];
}

/**
 * The figures of the line and of the bars belong to `categories` by index, so the lists have to
 * run in the same order.
 */
interface Trend {
  categories: string[];
  /** The line above the bars. */
  line: { name: string; data: number[] };
  /** Stacked on one another. */
  bars: TrendBars[];
  /** The category whose point stands out. */
  marked?: number;
  /** How a value reads in the tooltip. */
  valueText: (value: number) => string;
  /**
   * A template for the axis labels in which {value} is replaced: '{value}w' shows 5 as 5w. Left
   * out, the bare number is shown.
   */
  axisText?: string;
}

const MARK = '#337DE0';

/** Six categories are in view; the others are drawn into it. */
const dataZoom = { type: 'inside', startValue: 0, endValue: 5 } as const;

/**
 * The default also applies when `trendOption` passes on an undefined `axisText`.
 */
export const timeAxes = (categories: string[], axisText = '{value}'): ChartOption => ({
  grid: { left: '15%', right: '5%', top: '5%', bottom: '9%' },
  dataZoom,
  xAxis: {
    type: 'category',
    data: categories,
    boundaryGap: true,
    axisTick: { show: false },
    axisLine: { onZero: false, lineStyle: { type: 'dashed', color: '#EEEEEE', width: 1 } },
    axisLabel: { color: '#999999' },
  },
  yAxis: {
    type: 'value',
    axisLabel: { formatter: axisText, color: '#999999' },
    splitLine: { lineStyle: { type: 'dashed', color: '#EEEEEE' } },
  },
});

const small = { size: 12, color: '#333333' };

/** Bars of several kinds over time, with their total as a line. */
export const trendOption = ({ categories, line, bars, marked, valueText, axisText }: Trend): ChartOption => ({
  ...timeAxes(categories, axisText),
  tooltip: {
    trigger: 'axis',
    backgroundColor: '#F8F8F7',
    axisPointer: { type: 'none' },
    // Called with one point or with a list, so both are brought to a list first. Filtering by bar
    // keeps the total line out of the text. Two bars in March give three rows: one for either bar,
    // then the category.
    formatter(points) {
      const shown = (Array.isArray(points) ? points : [points]).filter(({ seriesType }) => seriesType === 'bar');
      // A value that is missing or not a number reads as 0.
      const lines = shown.map(({ seriesName, value }) =>
        chartText(`${seriesName}  ${valueText(Number(value) || 0)}`, small),
      );
      return [...lines, chartText(shown[0]?.name ?? '', small)].join('\n');
    },
  },
  series: [
    ...markOn(line.data, marked),
    {
      type: 'line',
      name: line.name,
      smooth: true,
      showSymbol: false,
      symbol: 'emptyCircle',
      symbolSize: 8,
      tooltip: { show: false },
      lineStyle: { type: 'dashed', width: 1, color: '#1677FF' },
      itemStyle: { color: MARK },
      data: line.data,
    },
    ...bars.map(({ name, color, data }, index) => ({
      type: 'bar' as const,
      name,
      stack: 'Ad',
      barWidth: 8,
      data,
      itemStyle: { color, borderRadius: index === bars.length - 1 ? [2, 2, 0, 0] : 0 },
    })),
  ],
});
