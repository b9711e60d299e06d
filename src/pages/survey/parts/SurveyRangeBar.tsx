import type { Dispatch, ReactNode, SetStateAction } from 'react';
import type { Filter } from '@/component/shared/filters/FilterBar';
import { PeriodFilter } from '@/component/shared/pickers/PeriodFilter';
import { type Period, thisDay } from '@/component/shared/pickers/period';
import { stretchRange } from '@/component/shared/pickers/range';

interface Props {
  period: Period;
  /** A new record asks for a new load, also when it says the same. */
  setPeriod: Dispatch<SetStateAction<Period>>;
  /** Between the first and the last day. */
  joint: string;
  /** At the right end of the bar. */
  filter?: Filter;
  /** What the panels drop over. */
  children: ReactNode;
}

/** Which days the orders below are of. */
export const SurveyRangeBar = ({ period, setPeriod, joint, filter, children }: Props) => (
  <PeriodFilter
    period={period}
    rangeText={[...new Set(period.range)].join(joint)}
    tapRule={stretchRange}
    onPreset={(preset) => setPeriod({ preset, range: [] })}
    onRange={(range) => setPeriod(range.length ? { ...period, range } : thisDay)}
    // Without days of its own, the calendar leaves the preset in force.
    onClosed={() => setPeriod((present) => (present.range.length ? present : { ...present }))}
    filter={filter}
  >
    {children}
  </PeriodFilter>
);
