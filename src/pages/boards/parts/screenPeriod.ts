import dayjs from 'dayjs';
import type { DayRange } from '@/component/shared/pickers/range';
import { DateUtils } from '@/core/DateUtils';
import type { DataScreenFilter, ScreenCity } from '@/services/dataScreenService';

/** What the figures of a tab are of. */
export interface ScreenFilter {
  /** 0 this year, 1 this month, 2 this week, 3 a period of the user's own */
  DateIndex: number;
  /** Several follow each other. */
  DateYear: readonly number[];
  /** "01" to "12" */
  DateMonth: string | null;
  DateTime: DayRange;
  /** Null for all cities. */
  CityCode: string | null;
  CityName: string | null;
}

/** The years and the month of a period that is still being chosen. */
export type PeriodDraft = Pick<ScreenFilter, 'DateYear' | 'DateMonth'>;

export const CUSTOM = 3;
const noCity = { CityCode: null, CityName: null };

/** This year, this month or this week, which runs from Monday to Sunday. */
export function presetPeriod(DateIndex: number, now = dayjs()): Omit<ScreenFilter, 'CityCode' | 'CityName'> {
  const monday = now.subtract((now.day() + 6) % 7, 'day');
  return {
    DateIndex,
    DateYear: [now.year()],
    DateMonth: DateIndex === 0 ? null : now.format('MM'),
    DateTime: DateIndex === 2 ? [monday, monday.add(6, 'day')].map((day) => DateUtils._format(day)) : [],
  };
}

export const freshFilter = (): ScreenFilter => ({ ...presetPeriod(0), ...noCity });

export const inCity = (filter: ScreenFilter, { cityCode, cityName }: ScreenCity): ScreenFilter => ({
  ...filter,
  CityCode: cityCode,
  CityName: cityName,
});

/** Whoever reads "全部" sees the cities of the whole network. */
export const chosenCity = ({ CityName }: ScreenFilter) => (CityName === '全部' ? null : CityName);

/** What has been chosen, as the platform is asked for it. */
export function requestOf({ DateYear, DateMonth, DateTime, CityCode }: ScreenFilter): DataScreenFilter {
  const [startTime = null, endTime = null] = DateTime;
  const [year] = DateYear;
  const period = { cityCode: CityCode, startTime, endTime };
  // The platform counts by the days then, and wants this month beside the year, whatever the days are.
  if (endTime) return { ...period, timeType: 'week', timeTypeArg: `${year}-10` };
  if (DateMonth) return { ...period, timeType: 'month', timeTypeArg: `${year}-${DateMonth}` };
  return { ...period, timeType: DateYear.length > 1 ? 'years' : 'year', timeTypeArg: DateYear.join(',') };
}

/** How a period of the user's own reads; empty for the others. */
export function customText({ DateIndex, DateYear, DateMonth, DateTime }: ScreenFilter) {
  if (DateIndex !== CUSTOM) return '';
  if (DateTime.length) return DateTime.map((day) => day.replaceAll('-', '/')).join('—');
  return DateMonth ? `${DateYear[0]}/${DateMonth}` : DateYear.join(',');
}

/** A second year completes a row of them; a tap on such a row begins anew. */
export function tapYear(chosen: readonly number[], year: number): number[] {
  if (chosen.length > 1) return [year];
  if (chosen[0] === year) return [];
  const [first = year, last = year] = [...chosen, year].sort();
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

/** From "确定" on. Without a choice it is this year. */
export function applied(
  filter: ScreenFilter,
  { DateYear, DateMonth }: PeriodDraft,
  DateTime: DayRange = [],
): ScreenFilter {
  const isChosen = DateYear.length > 0 || DateMonth !== null || DateTime.length > 0;
  if (!isChosen) return { ...filter, ...presetPeriod(0) };
  return { ...filter, DateIndex: CUSTOM, DateYear: DateYear.length ? DateYear : [dayjs().year()], DateMonth, DateTime };
}
