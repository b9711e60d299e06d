import type { Filter } from '@/component/shared/filters/FilterBar';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import type { DayRange } from '@/component/shared/pickers/range';

/** A range of days above a list. */
export const dayFilter = (label: string, value: DayRange, onConfirm: (days: DayRange) => void): Filter => ({
  label,
  text: value.join('\n'),
  panel: (panel) => <DateRangePanel {...panel} value={value} onConfirm={onConfirm} />,
});

const asTime = (day = '') => day && `${day} 00:00:00`;

/** Both ends as the platform takes them, which counts whole days. */
export const boundsOf = ([first, last = first]: DayRange) => [asTime(first), asTime(last)];
