import dayjs from 'dayjs';
import type { DayRange } from '@/component/shared/pickers/range';
import { DateUtils } from '@/core/DateUtils';

/** A preset of the bar, or the days that somebody has chosen. */
export interface Period {
  /** 0 today, 1 this week, 2 this month */
  preset: number;
  range: DayRange;
}

export const thisDay: Period = { preset: 0, range: [] };
export const thisMonth: Period = { preset: 2, range: [] };

export const presetUnits = ['day', 'week', 'month'] as const;

/** The first and the last day; weeks run from Sunday to Saturday. */
export function daysOf({ preset, range: [first, last = first] }: Period, now = dayjs()) {
  if (first) return [first, last];
  const unit = presetUnits[preset];
  const start = unit === 'week' ? now.subtract(now.day(), 'day') : now.startOf(unit);
  const end = unit === 'week' ? start.add(6, 'day') : now.endOf(unit);
  return [start, end].map((day) => DateUtils._format(day));
}
