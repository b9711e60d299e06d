import { useState } from 'react';
import { useNewDay } from '@/component/shared/page/useNewDay';
import { daysOf, type Period, thisMonth } from '@/component/shared/pickers/period';

interface Chosen {
  period: Period;
  /** The first and the last day, as they were when the period was chosen. */
  days: string[];
}

const chosenNow = (period: Period): Chosen => ({ period, days: daysOf(period) });

/** The period that a screen shows; at first this month. */
export function useDays(first?: Chosen) {
  const [chosen, setChosen] = useState(first ?? (() => chosenNow(thisMonth)));
  const choose = (period: Period) => setChosen(chosenNow(period));

  useNewDay(() => choose({ ...chosen.period }));
  return { ...chosen, choose };
}
