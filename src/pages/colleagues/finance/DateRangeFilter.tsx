/*
 * Translates between the board's own choice of days and the preset and range that the period
 * filter understands. It keeps no state: what is shown comes from screenDate, and what is chosen
 * leaves through changeDate.
 */
import type { ReactNode } from 'react';
import { PeriodFilter } from '@/component/shared/pickers/PeriodFilter';
import { presetUnits } from '@/component/shared/pickers/period';
import { DateUtils } from '@/core/DateUtils';
import { chosenRange, customText, type DateRangeChoice, placeOf, rangeUntilToday } from './dateRange';

interface Props {
  /** The days in force. */
  screenDate: DateRangeChoice;
  changeDate: (range: DateRangeChoice) => void;
  /** What the calendar drops over. */
  children: ReactNode;
}

/** The days of the figures below: by name, or from the calendar. */
export function DateRangeFilter({ screenDate, changeDate, children }: Props) {
  const { mold, date } = screenDate;
  return (
    <PeriodFilter
      period={{ preset: placeOf(screenDate), range: mold === 'custom' ? date : [] }}
      rangeText={customText(screenDate)}
      maxDate={DateUtils._format(new Date())}
      onPreset={(preset) => {
        const chosen = presetUnits[preset];
        // A tap on the preset in force is dropped, since rangeUntilToday would make a new record,
        // and useFinanceTotals asks again for each new one.
        if (chosen !== mold) changeDate(rangeUntilToday(chosen));
      }}
      onRange={(days) => changeDate(chosenRange(days))}
      onClear={() => changeDate(rangeUntilToday('week'))}
    >
      {children}
    </PeriodFilter>
  );
}
