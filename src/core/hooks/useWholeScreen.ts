import { useEffect } from 'react';
import { surroundings } from '../surroundings';
import { useIsShown } from './useIsShown';

/** For what needs all of the screen: the customer service's button stays away while it is open and in sight. */
export function useWholeScreen(isNeeded = true) {
  const isShown = useIsShown();
  useEffect(() => (isNeeded && isShown ? surroundings.hideServiceButton() : undefined), [isNeeded, isShown]);
}
