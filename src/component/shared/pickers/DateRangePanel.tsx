import { PendingPanel, type PendingPanelProps } from '../filters/PendingPanel';
import { MonthCalendar } from './MonthCalendar';
import { completeRange, type DayRange, type TapRule } from './range';

interface Props extends PendingPanelProps<DayRange> {
  tapRule?: TapRule;
  month?: string;
  minDate?: string;
  maxDate?: string;
}

/** A calendar of a period, of one day too (`tapRule={singleDay}`), that drops over the list it filters. */
export const DateRangePanel = ({ tapRule = completeRange, month, minDate, maxDate, ...panel }: Props) => (
  <PendingPanel {...panel} empty={[]}>
    {(pending, change) => (
      <MonthCalendar
        range={pending}
        month={month}
        minDate={minDate}
        maxDate={maxDate}
        onDayPress={(day) => change(tapRule(pending, day))}
      />
    )}
  </PendingPanel>
);
