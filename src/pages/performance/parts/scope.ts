import dayjs from 'dayjs';
import { type Period, thisDay } from '@/component/shared/pickers/period';
import { dateFormat1, timeTypeToStartTime } from '@/core/utils/dates';
import type { PerformanceQuery, RoleLevelEntry, TripQuery } from '@/services/performanceRecords';

export const LEVEL = { self: 1, agent: 2, group: 3, store: 4, named: 5 } as const;

/** Whose figures are shown, and of which days. A new record asks for a new load, also when it says the same. */
export interface Scope {
  level: number;
  period: Period;
}

export const firstScope = (roleLevel: RoleLevelEntry[]): Scope => ({
  level: Number(roleLevel[0]?.queryType ?? LEVEL.self),
  period: thisDay,
});

/** 1 today, 2 this week, 3 this month; 0 chosen days. */
const timeTypeOf = ({ preset, range }: Period) => (range.length ? 0 : preset + 1) as TripQuery['timeType'];

const mondayOf = () => dayjs(timeTypeToStartTime(2));

const presetDays = [
  () => [dayjs(), dayjs()],
  () => [mondayOf(), mondayOf().add(6, 'day')],
  () => [dayjs().startOf('month'), dayjs().endOf('month')],
];

type PerformanceScope = Pick<PerformanceQuery, 'searchType' | 'timeType' | 'beginDate' | 'endDate'>;

/** A week and a month are asked for whole, also when they are not over. */
export function performanceScope({ level, period }: Scope): PerformanceScope {
  const [first, last = first] = period.range.length ? period.range : presetDays[period.preset]().map(dateFormat1);
  const searchType = level === LEVEL.store ? 3 : level === LEVEL.group ? 2 : 1;
  return { searchType, timeType: timeTypeOf(period), beginDate: first, endDate: last };
}

/** Of second-hand homes, rentals and customers. A preset needs no days. */
export function tripScope({
  level,
  period,
}: Scope): Pick<TripQuery, 'queryType' | 'timeType' | 'startTime' | 'endTime'> {
  const [first, last = first] = period.range;
  const days = first ? { startTime: `${first} 00:00:00`, endTime: `${last} 00:00:00` } : {};
  return { queryType: level, timeType: timeTypeOf(period), ...days };
}

/** New homes count levels from agents on, and want the days of a preset too. */
export function newHomeScope({ level, period: { preset, range } }: Scope) {
  const [startDate, endDate = startDate] = range.length
    ? range
    : [timeTypeToStartTime(preset + 1), dateFormat1(Date.now())];
  return { queryType: level - 2, sortItemVOList: [{ filed: 0, type: 1 }], startDate, endDate };
}
