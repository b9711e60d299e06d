/*
 * Sums up earnings and customers' payments for a chosen scope, in total and split into
 * second-hand, rental and new-home business. The scope lives here: PerformanceScope changes it,
 * the load follows it, and SummaryBoard shows the answer.
 */
import { useState } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { fixTwo } from '@/core/utils/money';
import { whileLoading } from '@/core/whileLoading';
import { homeApi } from '@/services/homeService';
import type { RoleLevelEntry } from '@/services/performanceRecords';
import { PerformanceScope } from '../parts/PerformanceScope';
import { SummaryBoard } from '../parts/SummaryBoard';
import { firstScope, performanceScope } from '../parts/scope';

/**
 * Spread before the scope in the request, so a field of the same name in the scope would win.
 */
const firstPage = { orderType: 2, page: 1, size: 20, orderField: 'commission' } as const;

/** What was earned, and what customers paid, in 万元. */
export function PerformanceSummaryPage({ roleLevel }: { roleLevel: RoleLevelEntry[] }) {
  // Taken from the role levels at the first render only; later ones do not reset what the user
  // chose.
  const [scope, setScope] = useState(() => firstScope(roleLevel));
  const load = useLoad(
    () => whileLoading(homeApi.getTopStat({ ...firstPage, ...performanceScope(scope) }), ''),
    [scope],
  );

  // The totals read their sums with "?." and so can be drawn without an answer; the parts need
  // one.
  return (
    <PerformanceScope
      roleLevel={roleLevel}
      scope={scope}
      setScope={setScope}
      rangeText={scope.period.range.join(' 至 ')}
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
    </PerformanceScope>
  );
}
