/*
 * Builds the options of the sample charts from fixed numbers. Apart from areas, the builders take
 * a rate that multiplies some of their values, so one factor yields a second set of figures.
 * Series meant for comparison are not scaled, so their distance from the scaled ones changes with
 * the rate. No state is kept between calls.
 */
import { fading } from '@/component/shared/figures/fading';
import { chartText } from '@/device/chartText';
import type { ChartOption } from '@/device/chartTypes';

/**
 * Rounds to whole numbers: 72 at a rate of 0.6 is 43.2 and becomes 43.
 */
const scaled = (rate: number, values: number[]) => values.map((value) => Math.round(value * rate));

/**
 * The axis ends at 100 whatever the rate, so a lower rate shows as a lower line and not as a new
 * scale.
 */
export const scores = (rate: number): ChartOption => ({
  grid: { left: '9%', right: '4%', top: '6%', bottom: '10%' },
  tooltip: {
    trigger: 'axis',
    backgroundColor: '#F8F8F7',
    axisPointer: { type: 'line', lineStyle: { type: 'dashed', width: 2 } },
    // At a rate of 1 the second day reads 总分72分, with 5.02 on the line below.
    formatter(points) {
      // ECharts passes an array of points for an axis trigger, but the type also allows a single
      // one; both are brought down to the first point.
      const [{ value, name }] = Array.isArray(points) ? points : [points];
      return `总分${chartText(Number(value ?? 0), { isBold: true, color: '#337DE0', size: 16 })}分\n${name}`;
    },
  },
  xAxis: {
    type: 'category',
    boundaryGap: false,
    data: ['5.01', '5.02', '5.03', '5.04', '5.05', '5.06'],
    axisLabel: { color: '#999999' },
  },
  yAxis: { type: 'value', max: 100, splitLine: { lineStyle: { type: 'dashed' } } },
  series: {
    type: 'line',
    name: '分值波动',
    smooth: 0.3,
    symbolSize: 8,
    color: '#337DE0',
    data: scaled(rate, [60, 72, 70, 81, 78, 90]),
    areaStyle: {
      color: fading('rgba(51,125,224,0.2)', '#FFFFFF'),
    },
  },
});

/**
 * Area names are cut into lines of at most five characters, so 苏州高新技术开发区 takes two lines, and
 * interval 0 keeps labels from being skipped. The target series ignores the rate: at 0.6 the first
 * bar falls from 320 to 192, below its target of 300.
 */
export const performance = (rate: number): ChartOption => ({
  grid: { top: '10%', right: '5%', bottom: '20%', left: '14%' },
  tooltip: { trigger: 'axis', axisPointer: { type: 'cross' }, valueFormatter: (value) => `${value}万元` },
  xAxis: {
    type: 'category',
    data: ['工业园区', '苏州高新技术开发区', '姑苏区'],
    axisTick: { show: false },
    axisLabel: { interval: 0, formatter: (name: string) => (name.match(/.{1,5}/g) ?? []).join('\n') },
  },
  yAxis: { type: 'value', splitNumber: 3 },
  series: [
    { type: 'bar', name: '达成业绩', color: '#1677FF', barWidth: '40%', data: scaled(rate, [320, 210, 160]) },
    { type: 'line', name: '目标业绩', color: '#FF6010', data: [300, 260, 180] },
  ],
});

/**
 * Values follow the order of the indicators, each with a maximum of 25. At 0.6 the first value
 * drops from 18 to 11, just under the 12 of the fixed series.
 */
export const radar = (rate: number): ChartOption => ({
  radar: {
    indicator: ['经纪人热度', '基本属性', '业主意愿', '性价比', '作业情况'].map((name) => ({ name, max: 25 })),
    radius: '75%',
    center: ['50%', '55%'],
    splitArea: { show: false },
    axisName: { color: '#888888' },
  },
  series: {
    type: 'radar',
    data: [
      { name: '当前房源', value: scaled(rate, [18, 22, 12, 20, 16]), lineStyle: { color: '#FE592A' } },
      { name: '同类房源', value: [12, 15, 16, 11, 14], lineStyle: { color: '#7075F1' } },
    ],
  },
});

/**
 * The angles leave just the upper half of the dial, so its centre sits low at 85%. Progress and
 * track share the width 14 and must change together to cover each other. The value is 24 of 30 at
 * a rate of 1, and 14 at 0.6.
 */
export const gauge = (rate: number): ChartOption => ({
  series: {
    type: 'gauge',
    startAngle: 180,
    endAngle: 0,
    max: 30,
    radius: '120%',
    center: ['50%', '85%'],
    progress: { show: true, width: 14 },
    axisLine: { lineStyle: { width: 14 } },
    axisLabel: { show: false },
    detail: { offsetCenter: [0, '-10%'], valueAnimation: true, formatter: '{value}' },
    data: [{ value: Math.round(24 * rate) }],
  },
});

/**
 * Only the first slice is scaled, but the shown percentages are shares of the sum, so the others
 * change too: 50 of 100 is 50%, and at 0.6 it is 30 of 80, or 37.5%.
 */
export const rose = (rate: number): ChartOption => ({
  series: {
    type: 'pie',
    roseType: 'radius',
    radius: ['25%', '75%'],
    minAngle: 5,
    labelLine: { length: 5, length2: 5, smooth: true },
    label: {
      formatter: '{a|{b}}\n{b|{d}%}',
      rich: { a: { color: '#333333', fontSize: 12 }, b: { color: '#999999', fontSize: 12 } },
    },
    data: [
      { name: '买卖GMV', value: 50 * rate, itemStyle: { color: '#F5A623' } },
      { name: '新房内渠GMV', value: 30, itemStyle: { color: '#FF6010' } },
      { name: '租赁GMV', value: 20, itemStyle: { color: '#1677FF' } },
    ],
  },
});

/** Two years, six months of which are in view, with a mark on the tapped one. */
export function months(rate: number, tapped?: number): ChartOption {
  // Months count from zero: 0 gives 25.1, 12 gives 26.1 and 23 gives 26.12.
  const names = Array.from({ length: 24 }, (_, month) => `${25 + Math.floor(month / 12)}.${(month % 12) + 1}`);
  // The remainder spreads the values between 40 and 89 in a fixed pattern, so repeated calls
  // agree. Month 3 gives 51 % 50 = 1, so 41, or 25 at a rate of 0.6.
  const values = names.map((_, month) => Math.round((40 + ((month * 17) % 50)) * rate));
  // The mark is a scatter point at the top of the tapped bar, such as [3, 41]. The check is
  // against undefined because index 0 is a real month.
  return {
    grid: { left: '9%', right: '4%', top: '6%', bottom: '10%' },
    tooltip: { trigger: 'axis', valueFormatter: (value) => `${value}套` },
    dataZoom: { type: 'inside', startValue: 0, endValue: 5 },
    xAxis: { type: 'category', data: names },
    yAxis: { type: 'value' },
    series: [
      {
        type: 'scatter',
        symbolSize: 20,
        color: 'rgba(51,125,224,0.3)',
        tooltip: { show: false },
        data: tapped === undefined ? [] : [[tapped, values[tapped]]],
      },
      { type: 'bar', name: '成交', barWidth: 8, color: '#1677FF', data: values },
    ],
  };
}

/**
 * Takes no rate, so it is the same for both data sets. With roam and nodeClick off, a tap does not
 * zoom or move the map, and the zero margins let it fill its card.
 */
export const areas = (): ChartOption => ({
  series: {
    type: 'treemap',
    roam: false,
    nodeClick: false,
    breadcrumb: { show: false },
    left: 0,
    top: 0,
    right: 0,
    bottom: 0,
    data: [
      { name: '工业园区', value: 100, itemStyle: { color: '#719EB5' } },
      { name: '姑苏区', value: 60, itemStyle: { color: '#F6C6BF' } },
      { name: '吴中区', value: 50, itemStyle: { color: '#CF9E97' } },
    ],
  },
});
