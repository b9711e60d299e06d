import dayjs from 'dayjs';
import { useState } from 'react';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { DateUtils } from '@/core/DateUtils';
import { events, useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import { type SurveyType, surveyApi } from '@/services/surveyService';

const MARKED_DAYS = 88;

/** The days that have orders of one type, and what is chosen there; each type keeps its own choices. */
export function useAgenda(surveyType: SurveyType, isShown: boolean) {
  const today = DateUtils._format();
  /** None is today, also when the app stays open overnight. */
  const [otherDay, setOtherDay] = useState<string>();
  const [statuses, setStatuses] = useState<readonly number[]>([]);
  const [searchText, setSearchText] = useState('');

  const marks = useLoad(
    () =>
      surveyApi.querysSurveyDay({
        surveyType,
        claimStatusList: statuses.length ? statuses : null,
        orderTimeStart: DateUtils._format(dayjs().subtract(MARKED_DAYS, 'day')),
        orderTimeEnd: DateUtils._format(dayjs().add(1, 'day')),
      }),
    [statuses],
    { isWaiting: !isShown, keepsData: true },
  );
  useReturn(isShown, marks.reload);
  useNewLook(() => isShown && void marks.reload());
  useEvent('refreshSurveyList', () => isShown && void marks.reload());

  return {
    marked: marks.data?.map(({ dayTime }) => dayTime),
    reload() {
      events.emit('FilterSubmitted');
      marks.reload();
    },
    day: otherDay ?? today,
    setDay: (day: string) => setOtherDay(day === today ? undefined : day),
    statuses,
    setStatuses,
    searchText,
    /** Counts from the next load on. */
    setSearchText,
  };
}
