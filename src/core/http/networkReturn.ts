import { config } from '../config';
import { events } from '../events';

const ASKED_EVERY = 4000;

const isReached = () =>
  fetch(config.getCommonDomain(), { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

let isCut: Promise<boolean> | undefined;

async function waitForReturn() {
  do await new Promise((resolve) => setTimeout(resolve, ASKED_EVERY));
  while (!(await isReached()));
  isCut = undefined;
  events.emit('NetworkReturned');
}

async function look() {
  if (await isReached()) {
    isCut = undefined;
    return false;
  }
  waitForReturn();
  return true;
}

/**
 * After a call without an answer: tells whether the server cannot be reached at all. Then it is asked for until it can,
 * and those who failed meanwhile hear of it. A single lost answer is for the user to repeat.
 */
export function isNetworkCut() {
  isCut ??= look();
  return isCut;
}
