import dayjs, { type Dayjs, type ManipulateType } from 'dayjs';
import type { DataScreenFilter } from '@/services/dataScreenService';
import { fail } from '../area';
import { daysBetween, type Span } from '../world/figurePeriods';

type PeriodQuery = Pick<DataScreenFilter, 'startTime' | 'endTime' | 'timeType' | 'timeTypeArg'>;

/** The network has no figures before. */
const YEARS = 6;

/** More days than this are shown by months. */
const MOST_DAYS = 62;

const spanOfMonths = (first: Dayjs, last: Dayjs, unit: 'month' | 'year'): Span => ({
  from: first.startOf(unit).valueOf(),
  to: last.add(1, unit).startOf(unit).valueOf(),
});

function wholeSpanOf({ startTime, endTime, timeType, timeTypeArg }: PeriodQuery): Span {
  // Days go before whatever the type says about the month or the year they lie in.
  if (startTime) return daysBetween(startTime, endTime);
  const dates = String(timeTypeArg ?? '')
    .split(',')
    .map((text) => dayjs(text.length === 4 ? `${text}-01-01` : `${text}-01`))
    .sort((one, other) => one.valueOf() - other.valueOf());
  if (!dates.every((date) => date.isValid())) fail('请选择时间');
  return spanOfMonths(dates[0], dates[dates.length - 1], timeType === 'month' ? 'month' : 'year');
}

/** A period that is not over ends today. */
export function screenSpanOf(query: PeriodQuery): Span {
  const { from, to } = wholeSpanOf(query);
  const earliest = dayjs().subtract(YEARS, 'year').startOf('year').valueOf();
  const tomorrow = dayjs().add(1, 'day').startOf('day').valueOf();
  return { from: Math.max(from, earliest), to: Math.min(to, tomorrow) };
}

const moved = ({ from, to }: Span, count: number, unit: ManipulateType): Span => ({
  from: dayjs(from).subtract(count, unit).valueOf(),
  to: dayjs(to).subtract(count, unit).valueOf(),
});

/** The same days a year before. */
export const yearBefore = (span: Span) => moved(span, 1, 'year');

/** The same part of last year or month, or as many days before. */
export function periodBefore(query: PeriodQuery): Span {
  const span = screenSpanOf(query);
  if (!query.startTime) return moved(span, 1, query.timeType === 'month' ? 'month' : 'year');
  return moved(span, Math.max(Math.round(dayjs(span.to).diff(span.from, 'day', true)), 1), 'day');
}

export interface Category extends Span {
  name: string;
}

/** The categories of a time axis: years, months, or days where days or a month were asked for. */
export function categoriesOf(query: PeriodQuery): Category[] {
  const { from, to } = screenSpanOf(query);
  const days = dayjs(to).diff(from, 'day');
  const hasDays = Boolean(query.startTime) || query.timeType === 'month';
  const [unit, format] =
    hasDays && days <= MOST_DAYS
      ? (['day', 'MM.DD'] as const)
      : query.timeType === 'years'
        ? (['year', 'YYYY年'] as const)
        : (['month', hasDays ? 'YYYY.MM' : 'M月'] as const);
  const categories: Category[] = [];
  for (let at = dayjs(from); at.valueOf() < to; at = at.add(1, unit).startOf(unit)) {
    const end = at.add(1, unit).startOf(unit).valueOf();
    categories.push({ name: at.format(format), from: at.valueOf(), to: Math.min(end, to) });
  }
  return categories;
}
