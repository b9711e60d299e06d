import { Chart } from '@/component/shared/figures/Chart';

export interface TotalBar {
  name: string;
  value: number;
  /** From the foot of the bar to its head. */
  colors: readonly [string, string];
}

interface Props {
  bars: readonly TotalBar[];
  /** How a figure reads above its bar. */
  valueText: (value: number) => string;
  /** The others stand back. */
  chosen?: number;
  /** The colours run across the bar, too. */
  isDiagonal?: boolean;
  onTap?: (index: number) => void;
}

/** Totals side by side, each with its bar. */
export const TotalBars = ({ bars, valueText, chosen, isDiagonal = false, onTap }: Props) => (
  <Chart
    height={220}
    onTap={onTap && (({ index }) => onTap(index))}
    option={{
      grid: { left: 0, right: 0, top: 30, bottom: 28 },
      xAxis: {
        type: 'category',
        data: bars.map(({ name }) => name),
        axisTick: { show: false },
        axisLine: { lineStyle: { color: '#EEEEEE' } },
        axisLabel: { color: '#666666', interval: 0 },
      },
      yAxis: { type: 'value', show: false },
      series: {
        type: 'bar',
        barWidth: 28,
        barMinHeight: 4,
        label: {
          show: true,
          position: 'top',
          color: '#333333',
          fontSize: 13,
          fontWeight: 'bold',
          formatter: ({ value }) => valueText(Number(value)),
        },
        data: bars.map(({ value, colors: [foot, head] }, index) => ({
          value,
          itemStyle: {
            borderRadius: [4, 4, 0, 0],
            opacity: chosen === undefined || chosen === index ? 1 : 0.4,
            // Nothing has no bar, however small.
            color:
              value === 0
                ? 'transparent'
                : {
                    type: 'linear',
                    x: 0,
                    y: 1,
                    x2: isDiagonal ? 1 : 0,
                    y2: 0,
                    colorStops: [
                      { offset: 0, color: foot },
                      { offset: 1, color: head },
                    ],
                  },
          },
        })),
      },
    }}
  />
);
