/*
 * Turns the loaded scores into options for the two charts of the rating screen. The radar compares
 * the house with similar ones, group by group, and the line follows the total from day to day.
 * Both are plain functions of their input and leave it unchanged.
 */
import { fading } from '@/component/shared/figures/fading';
import { GROUP_MOST, scoreGroups } from '@/core/houseScore';
import { chartText } from '@/device/chartText';
import type { ChartOption } from '@/device/chartTypes';
import type { HouseScore } from '@/services/houseUpkeepService';

export const CURRENT = { name: '当前房源', color: '#FE592A' };
export const SIMILAR = { name: '同类房源', color: '#7075F1' };

/** The axes go round in an order of their own. */
const axes = ['agentHeatScoreVO', 'baseInfoScoreVO', 'ownerWillScoreVO', 'costEffectiveScoreVO', 'operationScoreVO'];

const line = ({ name, color }: typeof CURRENT, value: number[]) => ({
  name,
  value,
  lineStyle: { color, width: 2 },
  symbolSize: 5,
  itemStyle: { color: '#FFFFFF', borderColor: color, borderWidth: 2 },
});

/** The house beside those like it. */
export function radarOption(rate: HouseScore): ChartOption {
  // The outer loop is over the axes, so their order wins over that of scoreGroups, and an axis
  // with no matching group drops out. The names and both sets of values are read from this one
  // list, which keeps each value on its own axis.
  const groups = axes.flatMap((axis) => scoreGroups.filter(({ group }) => group === axis));
  const grey = { lineStyle: { color: '#EEEEEE' } };
  return {
    radar: {
      indicator: groups.map(({ name }) => ({ name, max: GROUP_MOST })),
      splitNumber: 5,
      splitLine: grey,
      axisLine: grey,
      splitArea: { show: false },
      radius: '82%',
      center: ['50%', '57%'],
      axisName: { color: '#888888' },
    },
    series: {
      type: 'radar',
      name: CURRENT.name,
      data: [
        line(
          CURRENT,
          groups.map(({ group }) => rate[group]?.totalPercentScore ?? 0),
        ),
        line(
          SIMILAR,
          groups.map(({ average }) => rate[average] ?? 0),
        ),
      ],
    },
  };
}

/** "3.05" */
function dayOf(time: string) {
  // Splitting at each character that is not a digit gives year, month, day and then the time. A
  // month of "05" and a day of "03" become "5.03": the month loses its leading zero, the day keeps
  // it.
  const [, month, day] = time.split(/\D/);
  return `${Number(month)}.${day}`;
}

/** The score from day to day; the server names the latest first. */
export function scoreOption(points: { createTime: string; totalScore: number }[]): ChartOption {
  // reverse works in place, so it is done on a copy; otherwise the loaded points would be turned
  // round again at each render.
  const days = [...points].reverse();
  const data = days.map(({ totalScore }) => totalScore);
  return {
    grid: { left: '9%', right: '4%', top: '6%', bottom: '8%' },
    tooltip: {
      trigger: 'axis',
      backgroundColor: '#F8F8F7',
      transitionDuration: 0.2,
      axisPointer: {
        type: 'line',
        lineStyle: {
          type: 'dashed',
          width: 2,
          color: fading('rgba(51,51,51,0.3)', '#FFFFFF'),
        },
      },
      formatter(shown) {
        // The shown value may be a list or a single item; with one series in the chart the first
        // item is enough, and a missing value is printed as 0.
        const [{ value, name }] = Array.isArray(shown) ? shown : [shown];
        return `总分${chartText(Number(value ?? 0), { isBold: true })}分\n${name}`;
      },
    },
    xAxis: {
      type: 'category',
      boundaryGap: false,
      data: days.map(({ createTime }) => dayOf(createTime)),
      axisLine: { lineStyle: { width: 1, color: '#DDDDDD' } },
      axisTick: { length: 0 },
      axisLabel: { rotate: 60, color: '#999999' },
    },
    yAxis: { type: 'value', splitLine: { lineStyle: { type: 'dashed' } } },
    series: {
      type: 'line',
      name: '分值波动',
      smooth: 0.3,
      symbol: 'circle',
      symbolSize: 8,
      showAllSymbol: true,
      color: '#337DE0',
      data,
      areaStyle: { color: fading('rgba(51,125,224,0.1)', '#FFFFFF', 0.4) },
    },
  };
}
