/*
 * Turns a "YYYY-MM" value into a month with its Chinese text, and lets the user choose another one
 * in the shared date picker. pickMonth sets isPicking until the picker answers, then hands the
 * result to onChange.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { usePickers } from '@/component/shared/pickers/usePickers';

export interface TargetMonth {
  /** "2024年05月" */
  text: string;
  /** "2024-05" */
  value: string;
}

export function monthOf(value: string): TargetMonth {
  const [year, month] = value.split('-');
  return { text: `${year}年${month}月`, value };
}

export const presentMonth = () => monthOf(dayjs().format('YYYY-MM'));

/** The wheel of months, two years back and ahead; "重置" chooses the month that the screen opened on. */
export function useMonthPicker(opening: TargetMonth, onChange: (month: TargetMonth) => void) {
  const { pickDate } = usePickers();
  const [isPicking, setPicking] = useState(false);

  const pickMonth = async (value: string) => {
    const year = dayjs().year();
    setPicking(true);
    const chosen = await pickDate({
      title: '选择',
      unit: 'month',
      from: String(year - 2),
      to: String(year + 2),
      value,
      canReset: true,
    });
    setPicking(false);
    // Undefined changes nothing, while an empty answer brings back opening. "2024-05" becomes
    // "2024年05月".
    if (chosen !== undefined) onChange(chosen ? monthOf(chosen) : opening);
  };
  return { isPicking, pickMonth };
}
