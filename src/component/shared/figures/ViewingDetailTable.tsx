import { Chart } from './Chart';

interface Slice {
  value: number;
  name: string;
  /** The chart takes one of its own when there is none. */
  color?: string;
}

interface Props {
  data: readonly Slice[];
  /** The template of the labels. */
  formatter?: string;
}

const HEIGHT = 220;

/** Below the ring a label has its line beside it, so that half of it would lie on a slice. */
const clearOfRing = ({ labelRect }: { labelRect: { y: number } }) => (labelRect.y > HEIGHT * 0.6 ? { dy: 10 } : {});

/** Shares of a whole as a ring, each labelled outside it. */
export const ViewingDetailTable = ({ data, formatter = '{b}\n{d}%' }: Props) => (
  <Chart
    height={HEIGHT}
    option={{
      series: {
        type: 'pie',
        name: '看房明细表',
        radius: ['40%', '70%'],
        center: ['50%', '40%'],
        clockwise: false,
        emphasis: { scale: false },
        label: { color: '#888888', fontSize: 12, width: 200, overflow: 'break', formatter },
        labelLayout: clearOfRing,
        labelLine: { length: data.length === 1 ? 15 : 1, length2: 15, lineStyle: { color: '#D0D1D2' } },
        data: data.map(({ value, name, color }) => ({ value, name, itemStyle: { color } })),
      },
    }}
  />
);
