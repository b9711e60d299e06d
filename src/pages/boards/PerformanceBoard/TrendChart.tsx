import { Chart } from '@/component/shared/figures/Chart';
import { fading } from '@/component/shared/figures/fading';
import { scaleSize } from '@/core/metrics';

interface Props {
  points?: number[];
  color: string;
  /** Where the line's colour begins to fade, as a part of the height. */
  fadesFrom: number;
}

/** How a number has moved, over an unseen axis that begins at zero. */
export const TrendChart = ({ points = [0, 0], color, fadesFrom }: Props) => (
  <Chart
    height={scaleSize(160)}
    option={{
      grid: { left: scaleSize(24), right: scaleSize(24), top: scaleSize(8), bottom: scaleSize(24) },
      tooltip: {
        trigger: 'axis',
        confine: true,
        formatter: '{c0}',
        axisPointer: { type: 'line', lineStyle: { type: 'solid' }, label: { show: false } },
      },
      xAxis: { type: 'category', show: false, boundaryGap: false },
      yAxis: { type: 'value', show: false, splitLine: { show: false } },
      series: {
        type: 'line',
        stack: 'Total',
        smooth: 0.3,
        showSymbol: false,
        symbol: 'emptyCircle',
        symbolSize: 6,
        emphasis: { focus: 'series' },
        lineStyle: { color },
        itemStyle: { color },
        areaStyle: { color: { ...fading(color, '#ffffff'), y: fadesFrom } },
        data: points,
      },
    }}
  />
);
