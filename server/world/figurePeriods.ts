import dayjs, { type Dayjs } from 'dayjs';

/** From midnight of the first day up to midnight after the last. */
export interface Span {
  from: number;
  to: number;
}

/** As requests name a period: the boards of trips by numbers, the others by words. Any other names a range of days. */
interface PeriodQuery {
  timeType?: number | string;
  startTime?: string | null;
  endTime?: string | null;
}

const presets = { day: 1, week: 2, month: 3 } as const;
type Preset = keyof typeof presets;

const presetOf = ({ timeType }: PeriodQuery) =>
  (Object.keys(presets) as Preset[]).find((name) => timeType === name || Number(timeType) === presets[name]);

const firstDays: Record<Preset, (today: Dayjs) => Dayjs> = {
  day: (today) => today,
  week: (today) => today.subtract((today.day() + 6) % 7, 'day'),
  month: (today) => today.startOf('month'),
};

const span = (first: Dayjs, last: Dayjs): Span => ({
  from: first.startOf('day').valueOf(),
  to: last.startOf('day').add(1, 'day').valueOf(),
});

/** Both days count in full, whatever time stands behind them; a first day alone is a period of one day. */
export function daysBetween(startTime?: string | null, endTime?: string | null): Span {
  const first = dayjs(startTime || endTime || undefined);
  const last = dayjs(endTime || startTime || undefined);
  return first.isValid() && last.isValid() ? span(first, last) : { from: 0, to: 0 };
}

/** Weeks begin on Monday; a week and a month end today. */
export function spanOf(query: PeriodQuery, now = dayjs()): Span {
  const preset = presetOf(query);
  return preset ? span(firstDays[preset](now), now) : daysBetween(query.startTime, query.endTime);
}

/** What a period is compared with: the same days of last week or month, or as many days before. */
export function spanBefore(query: PeriodQuery, now = dayjs()): Span {
  const { from, to } = spanOf(query, now);
  const [first, last] = [dayjs(from), dayjs(to).subtract(1, 'day')];
  const preset = presetOf(query);
  if (preset) return span(first.subtract(1, preset), last.subtract(1, preset));
  const days = Math.round(dayjs(to).diff(from, 'day', true));
  return span(first.subtract(days, 'day'), last.subtract(days, 'day'));
}
