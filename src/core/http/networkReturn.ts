import { config } from '../config';
import { events } from '../events';

const ASKED_EVERY = 4000;

const isReached = () =>
  fetch(config.getCommonDomain(), { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

let underWay: Promise<boolean> | undefined;

async function waitForReturn() {
  do await new Promise((resolve) => setTimeout(resolve, ASKED_EVERY));
  while (!(await isReached()));
  underWay = undefined;
  events.emit('NetworkReturned');
}

async function check() {
  if (await isReached()) {
    underWay = undefined;
    return true;
  }
  waitForReturn();
  return false;
}

/**
 * After a call without an answer: tells whether the server can be reached. If not, it is asked for until it can, and
 * those who failed meanwhile hear of it. A single lost answer is for the user to repeat.
 */
export function checkNetwork() {
  underWay ??= check();
  return underWay;
}
