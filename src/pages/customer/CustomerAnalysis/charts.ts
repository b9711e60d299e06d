/*
 * Builds the ECharts options for the score gauge and the monthly viewing chart from plain data,
 * without keeping any state. The gauge lays two series over each other, one for the score and one
 * for the white marks. The line chart draws the same numbers twice: the first line has no width,
 * and its large pale symbol forms a halo around the small symbol of the second. Missing data gives
 * a chart without values instead of an error.
 */
import { fading } from '@/component/shared/figures/fading';
import { scaleSize } from '@/core/metrics';
import { chartText } from '@/device/chartText';
import type { ChartOption } from '@/device/chartTypes';
import type { Distribution } from '@/services/customerStatisticsService';

const BLUE = '#337DE0';
const ORANGE = '#F96E1C';

/**
 * One object shared by the parts that are switched off in both charts. Changing it in place would
 * affect them together.
 */
const hidden = { show: false };

/** The total score on a half ring, which white marks cut into four. */
export function totalScoreGauge(totalScore?: number): ChartOption {
  // Both gauges spread this, so they have the same centre and radius. If they differed, the white
  // marks would miss the ring.
  const place = { center: ['50%', `${scaleSize(85)}%`], radius: '79%' };
  // The first gauge runs from 180 to 0 degrees over a range of 30, so a score of 15 points
  // straight up. An undefined score gives no data, while 0 is drawn as a real value. The second
  // spans 135 to 45 degrees in two parts, which puts its marks at 135, 90 and 45, the inner
  // borders of four quarters. Its z of 3 keeps them above the ring, and its own value of 0 stays
  // unseen because pointer and detail are hidden.
  return {
    series: [
      {
        type: 'gauge',
        ...place,
        startAngle: 180,
        endAngle: 0,
        min: 0,
        max: 30,
        splitNumber: 4,
        progress: { show: true, width: 14, itemStyle: { color: fading('#2E7DDE', '#B9D3F6') } },
        axisLine: { lineStyle: { width: 15, opacity: 0 } },
        axisTick: { splitNumber: 5, distance: -26, lineStyle: { width: 2, color: BLUE } },
        splitLine: { length: 6, distance: -32, lineStyle: { width: 2, color: BLUE } },
        axisLabel: hidden,
        anchor: hidden,
        title: hidden,
        pointer: { icon: 'triangle', width: 10, length: '10%', offsetCenter: [0, -58], itemStyle: { color: BLUE } },
        detail: {
          valueAnimation: true,
          formatter: '{value}',
          fontSize: 40,
          fontWeight: 'bolder',
          color: '#333333',
          offsetCenter: [0, '-10%'],
        },
        data: totalScore === undefined ? [] : [{ value: totalScore }],
      },
      {
        type: 'gauge',
        ...place,
        z: 3,
        startAngle: 135,
        endAngle: 45,
        min: 0,
        max: 60,
        splitNumber: 2,
        splitLine: { length: 15, distance: -10, lineStyle: { width: 2, color: '#FFFFFF' } },
        axisLine: hidden,
        axisTick: hidden,
        axisLabel: hidden,
        pointer: hidden,
        detail: hidden,
        data: [{ value: 0 }],
      },
    ],
  };
}

/** Houses shown month by month. */
export const viewingsByMonth = ({ nameList = [], seriesData = [] }: Partial<Distribution> = {}): ChartOption => ({
  grid: { left: '9%', right: 24, top: '6%', bottom: '9%' },
  tooltip: {
    trigger: 'axis',
    backgroundColor: '#F8F8F7',
    transitionDuration: 0.2,
    axisPointer: {
      type: 'line',
      label: hidden,
      lineStyle: { type: 'dashed', width: 2, color: fading('rgba(249,110,28,0.3)', '#FFFFFF') },
    },
    formatter(points) {
      // With the axis trigger ECharts passes an array with an entry for each series. Both series
      // hold the same data, so the first entry is enough. The check also covers the single object
      // that the type allows.
      const [{ value, name }] = Array.isArray(points) ? points : [points];
      // A missing value is shown as 0.
      const count = chartText(Number(value ?? 0), { isBold: true, size: 16, color: '#333333' });
      // Keeps the part of the category name before the first dot: a name such as 3.x with a value
      // of 5 reads 5套 and, on the next line, 3月. A name without a dot is used whole.
      return `${count}${chartText('套', { isBold: true, size: 10 })}\n${name.split('.')[0]}月`;
    },
  },
  xAxis: {
    type: 'category',
    boundaryGap: false,
    data: nameList,
    axisLine: { lineStyle: { color: '#DDDDDD', width: 1 } },
    axisTick: hidden,
    axisLabel: { color: '#999999' },
  },
  yAxis: { type: 'value', minInterval: 1, splitLine: { lineStyle: { type: 'dashed' } } },
  series: [
    {
      type: 'line',
      name: '看房统计表',
      smooth: true,
      showSymbol: false,
      symbol: 'circle',
      symbolSize: 20,
      lineStyle: { width: 0 },
      itemStyle: { color: 'rgba(249,110,28,0.3)' },
      data: seriesData,
    },
    {
      type: 'line',
      name: '看房统计表',
      smooth: 0.3,
      showSymbol: false,
      symbol: 'circle',
      symbolSize: 8,
      lineStyle: { color: ORANGE },
      itemStyle: {
        color: ORANGE,
        borderColor: '#FFFFFF',
        borderWidth: 2,
        shadowColor: 'rgba(249,110,28,0.5)',
        shadowBlur: 120,
      },
      areaStyle: { color: fading('rgba(249,110,28,0.1)', '#FFFFFF') },
      data: seriesData,
    },
  ],
});
