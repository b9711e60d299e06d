import type { ReactNode } from 'react';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { PeriodFilter } from '@/component/shared/pickers/PeriodFilter';
import { type Period, thisDay } from '@/component/shared/pickers/period';
import { Utils } from '@/core/Utils';

interface Props {
  period: Period;
  /** A new record asks for a new load, also when it says the same. */
  setPeriod: (period: Period) => void;
  /** The figures of the period. */
  children: ReactNode;
}

/** The period of the data board and the profit board. */
export function BoardPeriod({ period, setPeriod, children }: Props) {
  useNewDay(() => setPeriod({ ...period }));
  return (
    <PeriodFilter
      period={period}
      rangeText={period.range.join(' — ')}
      maxDate={Utils.dateFormat1(Date.now())}
      onPreset={(preset) => setPeriod({ preset, range: [] })}
      onRange={(range) => setPeriod(range.length ? { ...period, range } : { ...thisDay })}
      onClear={() => setPeriod(thisDay)}
    >
      {children}
    </PeriodFilter>
  );
}
