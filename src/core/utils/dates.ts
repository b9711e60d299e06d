import dayjs from 'dayjs';
import { daysBetween, type Moment, momentOf } from './moment';

const DATE = 'YYYY-MM-DD';

export const dateFormat1 = (date: Moment) => momentOf(date).format(DATE);

/** Every day of a period; a first day alone is a period of one day. */
export function getdiffdate(first?: string | null, last?: string | null) {
  if (!first) return [];
  const start = momentOf(first);
  const days = daysBetween(last || first, first) + 1;
  return Array.from({ length: days }, (_, i) => start.add(i, 'day').format(DATE));
}

/** The first day of today (1), this week (2) or this month (3); weeks begin on Monday. */
export function timeTypeToStartTime(type: number) {
  const today = dayjs();
  if (type === 2) return today.subtract((today.day() + 6) % 7, 'day').format(DATE);
  if (type === 3) return today.startOf('month').format(DATE);
  return today.format(DATE);
}

/** The days up to a date, the date included, as "2024/5/9". */
export const getBeforeDate = (date: Moment, count: number) =>
  Array.from({ length: count }, (_, i) =>
    momentOf(date)
      .subtract(count - 1 - i, 'day')
      .format('YYYY/M/D'),
  );

/** The date of a date-time text. */
export const splitStrings = (text?: string | null) => (text ?? '').split(' ')[0];

export const splitTimeString = (date?: string | null) => splitStrings(date).split('-');

export function formatRealTimeInfo(time?: Moment | null) {
  if (!time) return '';
  const moment = momentOf(time);
  const minutes = dayjs().diff(moment, 'minute');
  if (minutes < 1) return '刚刚';
  if (minutes < 60) return `${minutes}分钟前`;
  if (minutes < 24 * 60) return `${Math.floor(minutes / 60)}小时前`;
  if (minutes < 7 * 24 * 60) return `${Math.floor(minutes / 60 / 24)}天前`;
  return moment.format(DATE);
}

export function lastFollowTimeShow(lastFollowTime?: Moment | null, now: Moment = Date.now()) {
  if (!lastFollowTime) return '暂未跟进';
  const days = daysBetween(now, lastFollowTime);
  return days > 0 ? `${days}天未跟进` : '今日已跟进';
}
