import dayjs, { type Dayjs } from 'dayjs';
import { isCode } from '@/core/utils/isCode';
import { shareOf } from '@/core/utils/shareOf';
import type { LiveStream, LiveTime } from '@/services/anchorService';

/** The channels of the network, by the key that requests name them with. */
export const liveDataTypeEnum = [
  { key: 1, name: 'Marlo房产' },
  { key: 2, name: 'Ostra新房' },
  { key: 3, name: 'Pelqo小道' },
];

const ANCHOR = 1;

export const anchorOf = ({ userRoles }: LiveStream) => userRoles?.find(({ roleType }) => isCode(roleType, ANCHOR));

export const timesOf = ({ startTime, endTime }: LiveStream) =>
  [startTime, endTime].map((time) => dayjs(time).format('HH:mm')).join(' ～ ');

export type StreamState = 'before' | 'live' | 'over';

export function stateOf({ startTime, endTime }: LiveStream, now: Dayjs): StreamState {
  if (now.isBefore(startTime)) return 'before';
  return now.isBefore(endTime) ? 'live' : 'over';
}

/** Whole per cent of the hours that are the month's target; more than 100 once it is passed. */
export const progressOf = ({ liveTime, targetLiveTime }: LiveTime) =>
  Math.trunc(100 * shareOf(liveTime, targetLiveTime));

const weekdays = ['日', '一', '二', '三', '四', '五', '六'];

export const weekdayOf = (day: string) => weekdays[dayjs(day).day()];

/** From Monday to Sunday, "YYYY-MM-DD". */
export const calendarList = (day: Dayjs) =>
  weekdays.map((_, place) =>
    day
      .subtract((day.day() + 6) % 7, 'day')
      .add(place, 'day')
      .format('YYYY-MM-DD'),
  );
