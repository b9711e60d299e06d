/*
 * Builds the options of two charts from the service's replies: a pie of GMV by kind, and bars for
 * the areas with their goals as a line. Both builders work from their arguments and the constants
 * here, and change neither. The names and colours are exported so that a legend beside a chart can
 * match it.
 */
import type { ChartOption } from '@/device/chartTypes';
import type { ChartPoint, GmvKind, GmvReply } from '@/services/performanceBoardService';

/** In the order of the slices. */
export const gmvKinds: { label: string; kind: GmvKind; color: string }[] = [
  { label: '买卖GMV', kind: 'tradeGmvHouse', color: '#F5A623' },
  { label: '新房内渠GMV', kind: 'newGmvHouse', color: '#FF6010' },
  { label: '新房外渠GMV', kind: 'newHouseExternalChannelGMV', color: '#21BE78' },
  { label: '租赁GMV', kind: 'rentGmvHouse', color: '#1677FF' },
];

/** Before the first answer the pie is an empty circle; a period without deals has four grey slices. */
export function gmvPie(gmv: GmvReply, isAwaited: boolean): ChartOption {
  // A kind that the reply lacks counts as 0 and keeps its place among the slices.
  const slices = gmvKinds.map(({ label, kind, color }) => ({ name: label, value: gmv[kind]?.totalPrice ?? 0, color }));
  // With all values at 0 the label writes a fixed 0% instead of the share that the chart fills in
  // for {d}.
  const isEmpty = slices.every(({ value }) => value === 0);
  return {
    series: {
      name: '各个房源业绩占比',
      type: 'pie',
      radius: ['25%', '75%'],
      center: ['50%', '50%'],
      roseType: 'radius',
      minAngle: 5,
      avoidLabelOverlap: true,
      labelLayout: { hideOverlap: false },
      showEmptyCircle: true,
      emphasis: { disabled: true },
      labelLine: { length: 5, length2: 6, smooth: true, lineStyle: { width: 0.5, color: '#666666' } },
      label: {
        overflow: 'none',
        formatter: isEmpty ? '{a|{b}}\n{b|0%}' : '{a|{b}}\n{b|{d}%}',
        rich: { a: { color: '#333333', fontSize: 12 }, b: { color: '#999999', fontSize: 12 } },
      },
      data: isAwaited
        ? []
        : slices.map(({ name, value, color }) => ({ name, value, itemStyle: { color: isEmpty ? '#EEEEEE' : color } })),
    },
  };
}

/**
 * Breaks a name after every fifth character, so seven characters give lines of five and two. A
 * name without a match gives an empty text, not an error.
 */
const inLines = (name: string) => (name.match(/.{1,5}/g) ?? []).join('\n');

export const ACHIEVED = { name: '达成业绩', color: '#1677FF' };
export const GOAL = { name: '目标业绩', color: '#FF6010' };

/** What each area has achieved, with its target as a line. */
export function areaChart(points: ChartPoint[]): ChartOption {
  // These points set the areas and their order for the axis, the bars and the line; a goal for an
  // area that isn't among them is not drawn.
  const achieved = points.filter(({ type }) => type === 'commission');
  // Ids are compared as strings, so 12 and '12' meet, and of two goals with one id the later
  // counts. An area without a goal gets '-' below, which the chart takes as no data, not as 0.
  const goals = new Map(points.filter(({ type }) => type === 'goal').map(({ id, value }) => [String(id), value]));
  return {
    grid: { top: '10%', right: '5%', bottom: '15%', left: '14%' },
    tooltip: {
      trigger: 'axis',
      axisPointer: { type: 'cross', crossStyle: { color: '#999' } },
      valueFormatter: (value) => `${value}万元`,
    },
    xAxis: {
      type: 'category',
      data: achieved.map(({ name }) => name),
      axisTick: { show: false },
      axisLine: { show: false },
      axisPointer: { type: 'shadow' },
      axisLabel: { interval: 0, fontSize: 10, lineHeight: 12, formatter: inLines },
    },
    yAxis: { type: 'value', splitNumber: 3, axisLabel: { formatter: '{value}' } },
    series: [
      { ...ACHIEVED, type: 'bar', barWidth: '40%', barMaxWidth: 48, data: achieved.map(({ value }) => value) },
      {
        ...GOAL,
        type: 'line',
        symbol: 'circle',
        symbolSize: 6,
        lineStyle: { width: 0.5 },
        data: achieved.map(({ id }) => goals.get(String(id)) ?? '-'),
      },
    ],
  };
}
