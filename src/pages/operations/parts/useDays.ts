import { useRef, useState } from 'react';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { daysOf, type Period, thisDay, thisMonth } from '@/component/shared/pickers/period';

interface Chosen {
  period: Period;
  /** The first and the last day, as they were when the period was chosen. */
  days: string[];
}

const chosenNow = (period: Period): Chosen => ({ period, days: daysOf(period) });
const today = () => daysOf(thisDay)[0];

/** The period that a screen shows; at first this month. */
export function useDays(first?: Chosen) {
  const [chosen, setChosen] = useState(first ?? (() => chosenNow(thisMonth)));
  const choose = (period: Period) => setChosen(chosenNow(period));

  const seenOn = useRef(today());
  // Who comes back on another day means that one by "今日".
  useNewLook(() => {
    if (seenOn.current !== today()) choose({ ...chosen.period });
    seenOn.current = today();
  });
  return { ...chosen, choose };
}
