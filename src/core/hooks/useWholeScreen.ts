import { useEffect } from 'react';
import { surroundings } from '../surroundings';

/** For what needs all of the screen: the customer service's button stays away while it is open. */
export function useWholeScreen(isNeeded = true) {
  useEffect(() => (isNeeded ? surroundings.hideServiceButton() : undefined), [isNeeded]);
}
