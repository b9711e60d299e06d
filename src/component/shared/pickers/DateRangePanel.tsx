import { useState } from 'react';
import { PQModalBox, type PQModalBoxProps } from '@/component/PQComponent/PQModalBox';
import { MonthCalendar } from './MonthCalendar';
import { completeRange, type DayRange, type TapRule } from './range';

interface Props extends Pick<PQModalBoxProps, 'position' | 'entry' | 'coverScreen' | 'hasReset' | 'animationDuration'> {
  isOpen: boolean;
  /** The range in force; the days tapped in the panel count only from its confirm button on. */
  value: DayRange;
  onConfirm: (range: DayRange) => void;
  /** The panel has closed, or asks to be closed after the confirm button. */
  onClose: () => void;
  tapRule?: TapRule;
  month?: string;
  minDate?: string;
  maxDate?: string;
}

/** A calendar of a period, of one day too (`tapRule={singleDay}`), that drops over the list it filters. */
export function DateRangePanel({ value, onConfirm, onClose, tapRule = completeRange, ...props }: Props) {
  const { month, minDate, maxDate, ...panel } = props;
  const [pending, setPending] = useState(value);
  const [wasOpen, setWasOpen] = useState(panel.isOpen);

  if (wasOpen !== panel.isOpen) {
    setWasOpen(panel.isOpen);
    if (panel.isOpen) setPending(value);
  }

  return (
    <PQModalBox
      {...panel}
      hasFooter
      onClosed={onClose}
      onReset={() => setPending([])}
      onConfirm={() => {
        onConfirm(pending);
        onClose();
      }}
      contentView={
        <MonthCalendar
          range={pending}
          month={month}
          minDate={minDate}
          maxDate={maxDate}
          onDayPress={(day) => setPending(tapRule(pending, day))}
        />
      }
    />
  );
}
