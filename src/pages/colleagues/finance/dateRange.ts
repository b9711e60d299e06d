import dayjs from 'dayjs';
import { DateUtils } from '@/core/DateUtils';
import type { FinanceRange } from '@/services/brandFinanceService';

const ranges = { day: '今日', week: '本周', month: '本月' } as const;
type RangeKind = keyof typeof ranges;

/** The days that the finance board shows. */
export interface DateRangeChoice {
  mold: RangeKind | 'custom';
  /** Of those that can be chosen by name. */
  name?: string;
  /** The first and the last day, as YYYY-MM-DD; one alone is both. */
  date: readonly string[];
}

/** Its place on the bar; -1 for chosen days. */
export const placeOf = ({ mold }: DateRangeChoice) => Object.keys(ranges).indexOf(mold);

/** All end today; weeks begin on Sunday. */
export function rangeUntilToday(mold: RangeKind, now = dayjs()): DateRangeChoice {
  const first = mold === 'week' ? now.subtract(now.day(), 'day') : now.startOf(mold);
  return { mold, name: ranges[mold], date: [first, now].map((day) => DateUtils._format(day)) };
}

/** From the calendar, where no day means this week. */
export const chosenRange = (date: readonly string[], now = dayjs()): DateRangeChoice =>
  date.length ? { mold: 'custom', date } : rangeUntilToday('week', now);

export const customText = ({ mold, date }: DateRangeChoice) =>
  mold === 'custom' ? date.map((day) => day.replaceAll('-', '.')).join('-') : '';

export function requestedDays(range?: DateRangeChoice): FinanceRange {
  const [startTime = null, endTime = startTime] = range?.date ?? [];
  return { startTime, endTime, timeType: 'range' };
}
