/*
 * Builds the chart option for a half-circle score gauge out of three gauges laid over each other.
 * The outer one carries the ticks, the pointer and the number, the inner one is a thin arc of the
 * same score, and the last adds white marks. The score decides both the length of the arcs and,
 * through progressFun, the colours along them.
 */
import { HIGHEST_CLOUD_SCORE } from '@/core/cloudScore';
import type { ChartOption } from '@/device/chartTypes';

/**
 * Offsets run from 0 at the start of the gradient to 1 at its end.
 */
type ColorStops = { offset: number; color: string }[];

const [BLUE, GREEN, YELLOW, ORANGE, RED] = ['#3C90FF', '#33E098', '#FFEF00', '#FF7000', '#FF3200'];

const stops = (...pairs: [number, string][]): ColorStops => pairs.map(([offset, color]) => ({ offset, color }));

/** The higher the score, the more colours its arc runs through. */
export function progressFun(score: number): ColorStops {
  // The limits are exclusive: 138 still gives two colours, 139 gives three, and 417 or more gives
  // all five.
  if (score < 139) return stops([0, BLUE], [1, GREEN]);
  if (score < 278) return stops([0, BLUE], [0.5, GREEN], [1, YELLOW]);
  if (score < 417) return stops([0, BLUE], [0.3, GREEN], [0.6, YELLOW], [1, ORANGE]);
  return stops([0, BLUE], [0.25, GREEN], [0.5, YELLOW], [0.75, ORANGE], [1, RED]);
}

const THEME = '#337DE0';

/**
 * From 180 to 0 degrees is the upper half circle. It is spread first in each series, so that a
 * series can override single fields, as the third does with its angles.
 */
const arc = {
  type: 'gauge' as const,
  center: ['50%', '70%'],
  startAngle: 180,
  endAngle: 0,
  min: 0,
  max: HIGHEST_CLOUD_SCORE,
};

const nothing = { show: false } as const;

export function gaugeOption(totalScore: number): ChartOption {
  // With y fixed and x going from 0 to 1, the colours run from left to right.
  const color = { type: 'linear', x: 0, y: 0, x2: 1, y2: 0, colorStops: progressFun(totalScore) } as const;
  // Shared by the first two series, which keeps both arcs at the same score. The third has no data
  // and draws only split lines: two parts between 135 and 45 degrees put them at 135, 90 and 45,
  // the quarter points of the half circle.
  const data = [{ value: totalScore }];
  return {
    title: {
      text: '云分',
      left: 'center',
      bottom: '14%',
      textStyle: { color: '#999999', fontSize: 14, fontWeight: 'normal' },
    },
    series: [
      {
        ...arc,
        radius: '95%',
        splitNumber: 4,
        itemStyle: { color },
        progress: { show: true, width: 20 },
        axisLine: { lineStyle: { width: 20, color: [[1, '#EEF3FA']] } },
        axisTick: { splitNumber: 5, lineStyle: { color: THEME } },
        splitLine: { lineStyle: { color: THEME } },
        axisLabel: nothing,
        pointer: {
          icon: 'triangle',
          length: '10%',
          width: 12,
          offsetCenter: [0, '-68%'],
          itemStyle: { color: THEME },
        },
        detail: {
          valueAnimation: true,
          offsetCenter: [0, '-15%'],
          fontSize: 36,
          fontWeight: 900,
          color: THEME,
          formatter: '{value}',
        },
        data,
      },
      {
        ...arc,
        radius: '60%',
        itemStyle: { color },
        progress: { show: true, width: 1 },
        axisLine: nothing,
        axisTick: nothing,
        splitLine: nothing,
        axisLabel: nothing,
        pointer: nothing,
        detail: nothing,
        data,
      },
      {
        ...arc,
        startAngle: 135,
        endAngle: 45,
        radius: '68%',
        splitNumber: 2,
        z: 4,
        axisLine: nothing,
        axisTick: nothing,
        splitLine: { length: 12, lineStyle: { color: '#FFFFFF', width: 4 } },
        axisLabel: nothing,
        pointer: nothing,
        detail: nothing,
      },
    ],
  };
}
