import type { ECharts } from 'echarts/core';

interface Window {
  startValue: number;
  endValue: number;
}

/** The first and the last category in view, for a chart that has more of them than it shows. */
export function windowOf(chart: ECharts): Window | undefined {
  const [zoom] = (chart.getOption().dataZoom as Window[] | undefined) ?? [];
  return zoom && { startValue: zoom.startValue, endValue: zoom.endValue };
}

const countOf = (chart: ECharts) => (chart.getOption().xAxis as { data: unknown[] }[])[0].data.length;

/** Lets a finger draw further categories into view. */
export function windowGrip(chart: () => ECharts | undefined) {
  let start: Window | undefined;
  return {
    begin() {
      const drawn = chart();
      start = drawn && windowOf(drawn);
    },
    /** So many points from where the finger was put down. */
    move(distance: number) {
      const drawn = chart();
      if (!drawn || !start) return;
      const { startValue, endValue } = start;
      const [one, next] = [startValue, startValue + 1].map((place) => drawn.convertToPixel({ xAxisIndex: 0 }, place));
      const passed = Math.round(distance / Math.abs(next - one));
      const first = Math.max(Math.min(startValue - passed, countOf(drawn) - 1 - (endValue - startValue)), 0);
      if (first === windowOf(drawn)?.startValue) return;
      drawn.dispatchAction({ type: 'dataZoom', startValue: first, endValue: first + endValue - startValue });
    },
  };
}
