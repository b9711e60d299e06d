/*
 * Builds the two scatter series that highlight one value of a chart, both with the same place and
 * no tooltip.
 */
import type { ChartOption } from '@/device/chartTypes';

const MARK = '#337DE0';

type Series = Extract<ChartOption['series'], unknown[]>;

/** A halo and a point that mark one value of a chart. */
export const markOn = (data: number[], marked?: number): Series => {
  // An absent index or one outside the data gives no place, yet both series are still returned;
  // markOn([5, 8], 1) gives [[1, 8]].
  const place = marked === undefined || data[marked] === undefined ? [] : [[marked, data[marked]]];
  const point = { type: 'scatter', tooltip: { show: false }, data: place } as const;
  return [
    { ...point, id: 'halo', symbolSize: 20, itemStyle: { color: 'rgba(51,125,224,0.3)' }, silent: true },
    {
      ...point,
      id: 'point',
      symbol: 'emptyCircle',
      symbolSize: 8,
      itemStyle: { color: MARK },
      emphasis: { itemStyle: { borderColor: '#FFFFFF', borderWidth: 2 } },
    },
  ];
};
