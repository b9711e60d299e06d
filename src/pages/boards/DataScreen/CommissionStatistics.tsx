/*
 * Turns the trend reply into a stacked bar chart with a total line, and lets a tap mark one
 * category. Amounts are converted before they reach the chart, so the tooltip and the axis need
 * only add the unit. The mark is held by name and turned into a position at each render.
 */
import { useState } from 'react';
import { Chart } from '@/component/shared/figures/Chart';
import { UnitTurnTenThousand } from '@/core/utils/money';
import type { CommissionTrend } from '@/services/dataScreenService';
import { ChartLegend } from '../parts/ChartLegend';
import { trendOption } from './trendOption';

const kinds = [
  { name: '买卖', color: '#1677FF', values: 'tradeValues' },
  { name: '租赁', color: '#F5A623', values: 'rentValues' },
  { name: '新房内渠', color: '#27D9EC', values: 'xfValues' },
  { name: '新房外渠', color: '#21BE78', values: 'xfOperateValues' },
] as const;

/**
 * The default lets a series that is absent from the reply become an empty list.
 */
const inTenThousands = (values: number[] = []) => values.map(UnitTurnTenThousand);

/** The performance over time. A tap marks a category, which stays marked when other figures arrive. */
export function CommissionStatistics({ barData }: { barData: CommissionTrend }) {
  const { xaxis = [], totalValues } = barData;
  const [marked, setMarked] = useState<string>();
  // Found anew because a category can move: a name at place 2 may stand at place 0 in the next
  // reply. If it is gone, the result is -1 and nothing is marked, but the name is kept and the
  // mark returns with it.
  const place = xaxis.indexOf(marked ?? '');

  return (
    <>
      <ChartLegend kinds={kinds} />
      <Chart
        height={320}
        onTap={({ name }) => setMarked(name === marked ? undefined : name)}
        option={trendOption({
          categories: xaxis,
          line: { name: '业绩统计', data: inTenThousands(totalValues) },
          bars: kinds.map(({ name, color, values }) => ({ name, color, data: inTenThousands(barData[values]) })),
          marked: place < 0 ? undefined : place,
          valueText: (value) => `${value}w`,
          axisText: '{value}w',
        })}
      />
    </>
  );
}
