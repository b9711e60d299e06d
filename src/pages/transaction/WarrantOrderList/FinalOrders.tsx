/*
 * Lists the final orders page by page under two day filters, one for the closing and one for the
 * creation. A confirmed range is kept as state, which the paged list depends on, and its bounds go
 * into the next request. Which filter is open is decided by the parent through `open` and
 * `onOpen`.
 */
import { useState } from 'react';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import type { DayRange } from '@/component/shared/pickers/range';
import { WARRANT_LIST } from '@/core/warrantSteps';
import { warrantApi } from '@/services/warrantService';
import { boundsOf, dayFilter } from './dayFilter';
import { OrderList } from './OrderList';

interface Props {
  open?: string;
  onOpen: (label?: string) => void;
}

/** Orders that were led to their end. */
export function FinalOrders(filterBar: Props) {
  // An empty range means no limit was chosen; boundsOf turns it into two empty strings.
  const [closingDays, setClosingDays] = useState<DayRange>([]);
  const [creationDays, setCreationDays] = useState<DayRange>([]);

  const list = usePagedList(
    (page) => {
      // A single day serves as both ends. Here `startTime` and `endTime` carry the days of
      // creation, while in InProgressOrders the same two fields carry the days of signing.
      const [startTime, endTime] = boundsOf(creationDays);
      const [finishStartTime, finishEndTime] = boundsOf(closingDays);
      return warrantApi.warrantList({
        queryType: 0,
        value: '',
        warrantStatus: WARRANT_LIST.final,
        startTime,
        endTime,
        finishStartTime,
        finishEndTime,
        size: 5,
        page,
      });
    },
    [closingDays, creationDays],
  );
  // The event lets other screens have this list renewed without knowing it.
  useRenewal(list.renew, 'refreshWarrantList');

  return (
    <FilterBar
      {...filterBar}
      filters={[
        dayFilter('结案日期', closingDays, setClosingDays),
        dayFilter('创建日期', creationDays, setCreationDays),
      ]}
    >
      <OrderList list={list} typeIndex={1} isAvailable={false} />
    </FilterBar>
  );
}
