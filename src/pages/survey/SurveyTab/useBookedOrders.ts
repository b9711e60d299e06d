/*
 * Holds the filter and search text of one survey type and pages through the matching orders, ten
 * at a time. A new filter loads the list anew; coming back to the screen or a `refreshSurveyList`
 * event renews it while its tab is in view.
 */
import { useState } from 'react';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useEvent } from '@/core/events';
import { useReturn } from '@/core/hooks/useReturn';
import { type SurveyType, surveyApi } from '@/services/surveyService';
import { askedTimes, noFilter, type OrderFilter } from '../parts/orderFilter';

/** The orders of one tab, with filters and a search of their own. */
export function useBookedOrders(surveyType: SurveyType, isShown: boolean) {
  const [filter, setFilter] = useState(noFilter);
  const [searchText, setSearchText] = useState('');

  const list = usePagedList(
    (page) =>
      surveyApi.surveyClaimQueryEconomic({
        page,
        size: 10,
        surveyType,
        searchText: searchText || null,
        ...askedTimes(filter),
        claimStatusList: filter.statuses.length ? filter.statuses : null,
      }),
    [filter],
    { isWaiting: !isShown },
  );
  useReturn(isShown, list.renew);
  useEvent('refreshSurveyList', () => isShown && list.renew());

  return {
    list,
    filter,
    // Merges into the filter of the current render, so fields that change together belong in one
    // call. `{ time: '9:00-9:30' }` keeps the day and the statuses.
    change: (part: Partial<OrderFilter>) => setFilter({ ...filter, ...part }),
    searchText,
    /** Counts from the next load on. */
    setSearchText,
  };
}
