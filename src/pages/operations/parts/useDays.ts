import { useState } from 'react';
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
  return { ...chosen, choose: (period: Period) => setChosen(chosenNow(period)) };
}
