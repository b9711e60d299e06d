/*
 * Builds the nested lists of a date picker, limited to the span between two days. Only the first
 * and last year are cut short, and in `dayWheel` only the first and last month; all between are
 * whole.
 */
import type { Dayjs } from 'dayjs';

type DayWheel = { [year: string]: { [month: string]: string[] }[] }[];
type MonthWheel = { [year: string]: string[] }[];

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

const twoDigits = (part: number) => String(part).padStart(2, '0');

/**
 * Dayjs counts months from 0, the wheels from 1.
 */
const monthsOf = (year: number, first: Dayjs, last: Dayjs) =>
  range(year === first.year() ? first.month() + 1 : 1, year === last.year() ? last.month() + 1 : 12);

export const monthWheel = (first: Dayjs, last: Dayjs): MonthWheel =>
  range(first.year(), last.year()).map((year) => ({ [year]: monthsOf(year, first, last).map(twoDigits) }));

/** Years to months to days from the first day to the last, written as in "2024-05-09". */
export const dayWheel = (first: Dayjs, last: Dayjs): DayWheel =>
  range(first.year(), last.year()).map((year) => ({
    [year]: monthsOf(year, first, last).map((month) => {
      const isMonthOf = (day: Dayjs) => day.year() === year && day.month() + 1 === month;
      const from = isMonthOf(first) ? first.date() : 1;
      // Day 0 is the day before the month begins, and `Date` counts months from 0: `new Date(2024,
      // 2, 0)` is 29 February.
      const to = isMonthOf(last) ? last.date() : new Date(year, month, 0).getDate();
      return { [twoDigits(month)]: range(from, to).map(twoDigits) };
    }),
  }));
