import { fading } from '@/component/shared/figures/fading';
import { chartText } from '@/device/chartText';
import type { ChartOption } from '@/device/chartTypes';

/** In layout points. */
export const FANS_CHART_HEIGHT = 300;

const BLUE = '#337DE0';

/** An upright line has no width that a gradient could be measured by. */
const pointerColor = { ...fading(BLUE, '#FFFFFF'), y2: FANS_CHART_HEIGHT, global: true };

/** Fans by day: the point that is touched has a halo, which is drawn as the point of a line without a stroke. */
export const fansOption = (days: string[], fans: number[]): ChartOption => ({
  grid: { left: 0, right: 4, top: 16, bottom: 8, containLabel: true },
  tooltip: {
    trigger: 'axis',
    backgroundColor: '#F8F8F7',
    axisPointer: { type: 'line', lineStyle: { type: 'dashed', width: 2, color: pointerColor } },
    formatter(points) {
      const [{ value, name }] = Array.isArray(points) ? points : [points];
      const count = chartText(Number(value) || 0, { size: 16, isBold: true });
      return `${count}${chartText('人', { size: 10 })}\n${name.split('.')[0]}`;
    },
  },
  xAxis: {
    type: 'category',
    boundaryGap: false,
    data: days,
    axisTick: { show: false },
    axisLine: { onZero: false, lineStyle: { color: '#EEEEEE' } },
    axisLabel: { color: '#999999' },
  },
  yAxis: {
    type: 'value',
    // Totals change little from day to day.
    scale: true,
    minInterval: 1,
    axisLabel: { color: '#999999' },
    splitLine: { lineStyle: { type: 'dashed', color: '#EEEEEE' } },
  },
  series: [
    {
      type: 'line',
      smooth: 0.3,
      showSymbol: false,
      symbol: 'circle',
      symbolSize: 20,
      lineStyle: { width: 0 },
      itemStyle: { color: 'rgba(51,125,224,0.3)' },
      emphasis: { scale: false, lineStyle: { width: 0 } },
      data: fans,
    },
    {
      type: 'line',
      smooth: 0.3,
      showSymbol: false,
      symbol: 'circle',
      symbolSize: 8,
      lineStyle: { width: 2, color: BLUE },
      itemStyle: { color: BLUE },
      emphasis: { scale: false, itemStyle: { borderColor: '#FFFFFF', borderWidth: 2 } },
      areaStyle: { color: fading('rgba(51,125,224,0.25)', '#FFFFFF') },
      data: fans,
    },
  ],
});
