import { useState } from 'react';
import { PeriodFilter } from '@/component/shared/pickers/PeriodFilter';
import { type Period, thisDay } from '@/component/shared/pickers/period';
import { useLoad } from '@/core/hooks/useLoad';
import { fixTwo } from '@/core/utils/money';
import { whileLoading } from '@/core/whileLoading';
import { homeApi } from '@/services/homeService';
import type { RoleLevelEntry } from '@/services/performanceRecords';
import { LevelChips } from '../parts/LevelChips';
import { SummaryBoard } from '../parts/SummaryBoard';
import { firstScope, performanceScope } from '../parts/scope';

const firstPage = { orderType: 2, page: 1, size: 20, orderField: 'commission' } as const;

/** What was earned, and what customers paid, in 万元. */
export function PerformanceSummaryPage({ roleLevel }: { roleLevel: RoleLevelEntry[] }) {
  const [scope, setScope] = useState(() => firstScope(roleLevel));
  const [taps, setTaps] = useState(0);
  const { preset, range } = scope.period;
  const setPeriod = (period: Period) => setScope({ ...scope, period });
  const load = useLoad(
    () => whileLoading(homeApi.getTopStat({ ...firstPage, ...performanceScope(scope) }), ''),
    [scope],
  );

  const selectLevel = (level: number) => {
    setTaps(taps + 1);
    setScope({ ...scope, level });
  };
  const selectPreset = (next: number) => {
    if (range.length || next !== preset) setPeriod({ preset: next, range: [] });
  };
  const confirmRange = (days: Period['range']) => {
    if (days.length) setPeriod({ preset, range: days });
    else setPeriod(range.length ? thisDay : { ...scope.period });
  };

  return (
    <>
      <LevelChips roleLevel={roleLevel} selected={scope.level} onSelect={selectLevel} />
      <PeriodFilter
        page={taps}
        period={scope.period}
        rangeText={range.join(' 至 ')}
        onPreset={selectPreset}
        onRange={confirmRange}
      >
        <SummaryBoard
          load={load}
          totals={(sums) => [
            ['总业绩(万)', fixTwo(sums?.commission)],
            ['总GMV(万)', fixTwo(sums?.gmv)],
          ]}
          parts={(sums) => [
            [
              ['二手业绩(万)', fixTwo(sums.tradeCommission)],
              ['二手GMV(万)', fixTwo(sums.tradeGmv)],
            ],
            [
              ['租赁业绩(万)', fixTwo(sums.rentCommission)],
              ['租赁GMV(万)', fixTwo(sums.rentGmv)],
            ],
            [
              ['新房业绩(万)', fixTwo(sums.xfCommission)],
              ['新房GMV(万)', fixTwo(sums.xfGmv)],
            ],
          ]}
        />
      </PeriodFilter>
    </>
  );
}
