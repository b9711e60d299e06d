/*
 * Shows orders ten at a time beneath filters for day, time and state. The three choices sit in one
 * filter object, and the list depends on that object, so each change of a part loads the list
 * anew. A `refreshSurveyList` event renews it under the same filter.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { DateUtils } from '@/core/DateUtils';
import { useEvent } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { surveyApi } from '@/services/surveyService';
import { BookedOrderCard } from '../parts/BookedOrderCard';
import { askedTimes, noFilter, type OrderFilter } from '../parts/orderFilter';
import { useTimeFilter } from '../parts/useTimeFilter';
import { StatusSheet } from './StatusSheet';

/** Photos and VR tours in one list, for photographers and their administrators. */
export default function SurveyOrderList({ params }: ScreenProps<{ Click?: () => void }>) {
  const { closeScreen } = useScreen();
  const { pickDate } = usePickers();
  const [filter, setFilter] = useState(noFilter);
  // Builds a new object instead of altering the old one: React and the list's dependencies compare
  // by identity, so an object changed in place would go unnoticed.
  const change = (part: Partial<OrderFilter>) => setFilter({ ...filter, ...part });
  const timeFilter = useTimeFilter(filter.time, (time) => change({ time }));

  const list = usePagedList(
    (page) =>
      surveyApi.surveyClaimQueryEconomic({
        page,
        size: 10,
        ...askedTimes(filter),
        claimStatusList: filter.statuses,
      }),
    [filter],
  );
  useEvent('refreshSurveyList', list.renew);

  const chooseDay = async () => {
    // The choice runs from one year back to tomorrow.
    const day = await pickDate({
      value: filter.day,
      from: DateUtils._format(dayjs().subtract(1, 'year')),
      to: DateUtils._format(dayjs().add(1, 'day')),
      canReset: true,
    });
    // Only undefined leaves the filter as it was; any other answer of the picker replaces the day.
    if (day !== undefined) change({ day });
  };
  // `Click` is an optional callback from the screen that opened this one. It runs before the
  // screen closes.
  const leave = () => {
    params.Click?.();
    closeScreen();
  };

  return (
    <Page title="实勘订单" backClick={leave}>
      <FilterBar
        filters={[
          { label: '预约拍摄日期', text: filter.day, onPress: chooseDay },
          timeFilter,
          {
            label: '实勘状态',
            text: filter.statuses.length ? '实勘状态' : '',
            panel: (panel) => (
              <StatusSheet {...panel} value={filter.statuses} onConfirm={(statuses) => change({ statuses })} />
            ),
          },
        ]}
      >
        <PagedList
          list={list}
          keyExtractor={({ surveyClaimId }) => surveyClaimId}
          onEndReachedThreshold={0.2}
          renderItem={(order) => <BookedOrderCard order={order} />}
        />
      </FilterBar>
    </Page>
  );
}
