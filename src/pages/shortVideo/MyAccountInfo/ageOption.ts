/*
 * Builds the chart option for fans by age: one bar per share, with the bar at position marked in
 * full colour and the others pale. The series from markOn are added behind the bars for the same
 * position.
 */
import { markOn } from '@/component/shared/figures/markOn';
import { chartText } from '@/device/chartText';
import type { ChartOption } from '@/device/chartTypes';
import type { FansShare } from '@/services/videoFigureRecords';

/** Fans by their age; the marked bar stands out. */
export function ageOption(shares: FansShare[], marked?: number): ChartOption {
  // Keeps the order of shares, so one index means the same age in the axis labels, the bars and
  // markOn.
  const fans = shares.map(({ value }) => value);
  return {
    grid: { left: 8, right: 8, top: 20, bottom: 8, containLabel: true },
    tooltip: {
      trigger: 'axis',
      backgroundColor: '#F8F8F7',
      axisPointer: { type: 'none' },
      formatter(points) {
        // An axis trigger can pass points of several series, those of markOn among them, so the
        // bar's is picked by its type.
        const shown = (Array.isArray(points) ? points : [points]).find(({ seriesType }) => seriesType === 'bar');
        // A value of 12 at the age '18-23' gives a bold "12个" with "18-23岁" below it.
        return `${chartText(`${Number(shown?.value) || 0}个`, { size: 14, isBold: true })}\n${shown?.name}岁`;
      },
    },
    xAxis: {
      type: 'category',
      boundaryGap: true,
      data: shares.map(({ item }) => item),
      axisTick: { show: false },
      axisLine: { lineStyle: { type: 'dashed', color: '#EEEEEE' } },
      axisLabel: { color: '#999999' },
    },
    yAxis: {
      type: 'value',
      axisLabel: { color: '#999999' },
      splitLine: { lineStyle: { type: 'dashed', color: '#EEEEEE' } },
    },
    series: [
      {
        type: 'bar',
        barWidth: 16,
        itemStyle: { borderRadius: [8, 8, 0, 0] },
        data: fans.map((value, index) => ({
          value,
          itemStyle: { color: index === marked ? '#337DE0' : 'rgba(51,125,224,0.4)' },
        })),
      },
      ...markOn(fans, marked),
    ],
  };
}
