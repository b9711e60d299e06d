import type { ReactNode } from 'react';
import type { Filter } from '@/component/shared/filters/FilterBar';
import { PeriodFilter } from '@/component/shared/pickers/PeriodFilter';
import { type Period, thisMonth } from '@/component/shared/pickers/period';

interface Props {
  period: Period;
  /** Every call asks for a new load; a tap on the preset in force makes none. */
  onChange: (period: Period) => void;
  /** At the right end of the bar. */
  filter?: Filter;
  /** Another one closes the panels. */
  page?: number;
  /** The figures of the period. */
  children: ReactNode;
}

/** Today, this week, this month or days of one's own. */
export function DateTabFilter({ period, onChange, ...bar }: Props) {
  const { preset, range } = period;
  const isCustom = range.length > 0;
  // Beside the sort button there is no room for both days in one line.
  const joint = bar.filter ? '\n' : '—';
  return (
    <PeriodFilter
      period={period}
      rangeText={range.map((day) => day.replaceAll('-', '/')).join(joint)}
      onPreset={(next) => (isCustom || next !== preset) && onChange({ preset: next, range: [] })}
      onRange={(days) => onChange(days.length ? { preset, range: days } : isCustom ? thisMonth : { ...period })}
      {...bar}
    />
  );
}
