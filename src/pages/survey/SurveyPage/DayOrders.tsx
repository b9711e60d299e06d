/*
 * Loads and lists one day's orders of one survey type, in a single request for up to 100 rows.
 * While the page is not shown, the list is told to wait and the refresh event does nothing.
 */
import { memo } from 'react';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { type SurveyType, surveyApi } from '@/services/surveyService';
import { DayOrderCard } from './DayOrderCard';

interface Props {
  type: SurveyType;
  /** "YYYY-MM-DD" */
  day: string;
  /**
   * Compared by identity, both by `memo` and as a dependency of the list, so the caller should
   * pass the same array while the choice is unchanged.
   */
  statuses: readonly number[];
  searchText: string;
  isShown: boolean;
  showsPhotographer: boolean;
}

/** The orders of one day; another page of the pager leaves them as they are. */
export const DayOrders = memo(function DayOrders({ type, day, statuses, searchText, isShown, ...card }: Props) {
  const list = usePagedList(
    async () => {
      const reply = await surveyApi.surveyDayBookList({
        page: 1,
        size: 100,
        searchText: searchText || null,
        searchDay: day,
        surveyType: type,
        claimStatusList: statuses.length ? statuses : null,
      });
      // Overrides the service's page count: the loader asks for page 1 whatever happens, so a
      // second page would only repeat the same rows.
      return { ...reply, totalPages: 1 };
    },
    [day, statuses],
    { isWaiting: !isShown },
  );
  useRenewal(() => isShown && list.renew(), 'refreshSurveyList');

  return (
    <PagedList
      list={list}
      skeleton="surveyList"
      keyExtractor={({ surveyClaimId }) => surveyClaimId}
      empty={<EmptyStates Type="noSubscribe" StatesText="今日无对应状态实勘订单预约" _Flex />}
      renderItem={(order) => <DayOrderCard order={order} type={type} {...card} />}
    />
  );
});
