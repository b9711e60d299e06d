/*
 * Keeps the search text, days and status of one list of bonuses and turns them into queries of ten
 * rows a page for the `load` it is given. The filter object is the list's only dependency, so a
 * change must replace it, not alter it.
 */
import { useState } from 'react';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import type { DayRange } from '@/component/shared/pickers/range';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { BonusStatus, CanApplyQuery, TakeLookBonusItem } from '@/services/takeLookBonusService';

interface Filter {
  searchText: string;
  days: DayRange;
  status?: BonusStatus;
}

type Load = (query: CanApplyQuery, status: BonusStatus | null) => Promise<PagedListReply<TakeLookBonusItem>>;

/** The rows of one tab, and what they are filtered by. */
export function useBonusList(load: Load) {
  const [filter, setFilter] = useState<Filter>({ searchText: '', days: [] });
  const list = usePagedList(
    (page) => {
      const { searchText, days, status = null } = filter;
      // One chosen day is both start and end, and no day gives null for both.
      const [takeLookTimeStart = null, takeLookTimeEnd = takeLookTimeStart] = days;
      return load({ page, size: 10, newHouseName: searchText || null, takeLookTimeStart, takeLookTimeEnd }, status);
    },
    [filter],
  );
  // Merges into the latest filter, so fields that `part` leaves out are kept.
  const changeFilter = (part: Partial<Filter>) => setFilter((before) => ({ ...before, ...part }));
  return { list, filter, changeFilter };
}

export type BonusList = ReturnType<typeof useBonusList>;
