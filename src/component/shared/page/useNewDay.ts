import dayjs from 'dayjs';
import { useRef } from 'react';
import { useNewLook } from './useNewLook';

/** Runs when the user comes back to the page on another day, which is the one that he means by "今日" now. */
export function useNewDay(begin: () => unknown) {
  const seenOn = useRef(dayjs());
  useNewLook(() => {
    if (!dayjs().isSame(seenOn.current, 'day')) begin();
    seenOn.current = dayjs();
  });
}
