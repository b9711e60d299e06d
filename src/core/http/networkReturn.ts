import { events } from '../events';

const ASKED_EVERY = 4000;

const isReached = (address: string) =>
  fetch(address, { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

let isWatching = false;

/**
 * After a call without an answer: when the server cannot be reached at all, asks for it until it can, then tells those
 * who failed meanwhile. A single lost answer is for the user to repeat.
 */
export async function watchNetworkReturn(address: string) {
  if (isWatching) return;
  isWatching = true;
  const isCut = !(await isReached(address));
  if (isCut) {
    do await new Promise((resolve) => setTimeout(resolve, ASKED_EVERY));
    while (!(await isReached(address)));
  }
  isWatching = false;
  if (isCut) events.emit('NetworkReturned');
}
