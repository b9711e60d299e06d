import { useState } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { whileLoading } from '@/core/whileLoading';
import type { RoleLevelEntry } from '@/services/performanceRecords';
import { SummaryBoard } from './SummaryBoard';
import { firstScope } from './scope';
import { TripScope } from './TripScope';
import { getTripSum } from './tripSums';

interface Props {
  roleLevel: RoleLevelEntry[];
  /** On a screen of its own VIP agreements count as data, and no toast covers a load. */
  standsAlone?: boolean;
}

/** How much was done: trips with homes and customers, and the data that homes need. */
export function TripSummaryPage({ roleLevel, standsAlone = false }: Props) {
  const [scope, setScope] = useState(() => firstScope(roleLevel));
  const load = useLoad(() => {
    const sums = getTripSum(scope, standsAlone);
    return standsAlone ? sums : whileLoading(sums, '');
  }, [scope]);

  return (
    <TripScope roleLevel={roleLevel} scope={scope} setScope={setScope}>
      <SummaryBoard
        load={load}
        totals={(sums) => [
          ['总行程', sums?.allTrips ?? 0],
          ['总数据', sums?.allData ?? 0],
        ]}
        parts={(sums) => [
          [
            ['二手行程', sums.tradeTrips],
            ['二手数据', sums.tradeData],
          ],
          [
            ['租赁行程', sums.rentTrips],
            ['租赁数据', sums.rentData],
          ],
          [
            ['客源行程', sums.customerTrips],
            ['新房数据', sums.newHomeData],
          ],
        ]}
      />
    </TripScope>
  );
}
