import type { ReactNode } from 'react';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { PeriodFilter } from '@/component/shared/pickers/PeriodFilter';
import { type Period, thisMonth } from '@/component/shared/pickers/period';
import { Utils } from '@/core/Utils';

interface Props {
  period: Period;
  setPeriod: (period: Period) => void;
  /** Confirmed without a day, the calendar leaves the preset that is in force. */
  keepsPreset?: boolean;
  /** Of the figures shown; another one closes the calendar. */
  page?: number;
  /** The figures of the period. */
  children: ReactNode;
}

/** The period of the performance boards; a tap on the one in force loads nothing. */
export function ReportPeriod({ period, setPeriod, keepsPreset = false, page, children }: Props) {
  const { preset, range } = period;
  useNewDay(() => setPeriod({ ...period }));
  const selectPreset = (next: number) => {
    if (range.length || next !== preset) setPeriod({ preset: next, range: [] });
  };
  return (
    <PeriodFilter
      page={page}
      period={period}
      rangeText={range.map((day) => day.replaceAll('-', '/')).join('—')}
      maxDate={Utils.dateFormat1(Date.now())}
      onPreset={selectPreset}
      onRange={(days) => {
        if (days.length) setPeriod({ preset, range: days });
        else setPeriod({ ...(keepsPreset && !range.length ? period : thisMonth) });
      }}
    >
      {children}
    </PeriodFilter>
  );
}
