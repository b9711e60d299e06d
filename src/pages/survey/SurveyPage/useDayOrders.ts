/*
 * Keeps the day, statuses and search text of one survey type, and loads two things from them: the
 * orders of that day and the days to be marked in a calendar. A change of statuses reloads both; a
 * change of day or a new search reloads the orders alone. While the tab is hidden both loads wait.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { DateUtils } from '@/core/DateUtils';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { type SurveyType, surveyApi } from '@/services/surveyService';
import { useReturn } from '../parts/useReturn';

const MARKED_DAYS = 88;

/** The orders of one type on the chosen day, and the days that have any; each type keeps its own choices. */
export function useDayOrders(surveyType: SurveyType, isShown: boolean) {
  const [day, setDay] = useState(() => DateUtils._format());
  const [statuses, setStatuses] = useState<readonly number[]>([]);
  const [searchText, setSearchText] = useState('');
  /** Is new with every search. */
  const [asked, setAsked] = useState({});
  // An empty choice is sent as null, not as an empty list.
  const claimStatusList = statuses.length ? statuses : null;

  const list = usePagedList(
    async () => {
      const reply = await surveyApi.surveyDayBookList({
        page: 1,
        size: 100,
        searchText: searchText || null,
        searchDay: day,
        surveyType,
        claimStatusList,
      });
      // The request is fixed to page 1, so the list is told that there is no further page; else
      // scrolling on could bring the same orders again. It stands after the spread to win over the
      // reply's own count.
      return { ...reply, totalPages: 1 };
    },
    [day, statuses, asked],
    { isWaiting: !isShown },
  );
  const marks = useLoad(
    () =>
      surveyApi.querysSurveyDay({
        surveyType,
        claimStatusList,
        orderTimeStart: DateUtils._format(dayjs().subtract(MARKED_DAYS, 'day')),
        orderTimeEnd: DateUtils._format(dayjs().add(1, 'day')),
      }),
    [statuses],
    { isWaiting: !isShown },
  );

  const reload = () => {
    list.refresh();
    marks.reload();
  };
  useReturn(isShown, reload);
  useEvent('refreshSurveyList', () => isShown && reload());

  return {
    list,
    marked: marks.data?.map(({ dayTime }) => dayTime),
    reload,
    day,
    setDay,
    statuses,
    setStatuses,
    searchText,
    /** Counts from the next load on. */
    setSearchText,
    // A fresh object differs from the last one even when the text is the same, so searching twice
    // for one word loads twice. Typing through `setSearchText` starts no load.
    search(text: string) {
      setSearchText(text);
      setAsked({});
    },
  };
}
