import dayjs from 'dayjs';
import { SURVEY_STATUS } from '@/core/surveyStatus';
import type { SurveyFigures, SurveyReportRequest } from '@/services/surveyService';
import { isDropped, type SurveyOrder } from '../world/surveys';

/** Both ends are days; the second one is included. */
export const isBetween = ({ startsAt }: SurveyOrder, first: string, last: string) =>
  startsAt >= dayjs(first).valueOf() && startsAt < dayjs(last).add(1, 'day').valueOf();

/** The days of a period; weeks run from Sunday to Saturday. */
export function periodOf({ timeType, startTime, endTime }: SurveyReportRequest): [string, string] {
  if (timeType === 'range') return [startTime, endTime];
  const day = (date: dayjs.Dayjs) => date.format('YYYY-MM-DD');
  return [day(dayjs().startOf(timeType)), day(dayjs().endOf(timeType))];
}

/** What each photographer's orders came to, the busiest first. */
export function figuresOf(orders: SurveyOrder[]): SurveyFigures[] {
  const rows = new Map<string, SurveyFigures>();
  for (const order of orders) {
    const { id, name } = order.photographer;
    const row = rows.get(id) ?? { surveyUserId: id, name, orderNum: 0, orderAlterNum: 0, orderCancelNum: 0, sysNum: 0 };
    rows.set(id, row);
    row.orderNum += 1;
    if (!isDropped(order)) continue;
    row.orderCancelNum += 1;
    if (order.isMoved) row.orderAlterNum += 1;
    if (order.status === SURVEY_STATUS.withdrawn) row.sysNum += 1;
  }
  return [...rows.values()].sort((one, other) => other.orderNum - one.orderNum);
}
