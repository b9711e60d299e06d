import { config } from '../config';
import { events } from '../events';

const ASKED_EVERY = 4000;
/** In a dead zone packets are held back, and a question may stay without an answer for good. */
const GIVEN_UP_AFTER = 12_000;

function isReached() {
  const question = new AbortController();
  const timer = setTimeout(() => question.abort(), GIVEN_UP_AFTER);
  return fetch(config.getCommonDomain(), { method: 'HEAD', mode: 'no-cors', signal: question.signal })
    .then(
      () => true,
      () => false,
    )
    .finally(() => clearTimeout(timer));
}

let underWay: Promise<boolean> | undefined;

/** Asks again and again; the first answer counts, also a late one to a question of before. */
function waitForReturn(asked: Promise<boolean>) {
  let timer: ReturnType<typeof setInterval> | undefined;
  const note = (hasAnswered: boolean) => {
    if (!hasAnswered || !timer) return;
    clearInterval(timer);
    timer = undefined;
    underWay = undefined;
    events.emit('NetworkReturned');
  };
  timer = setInterval(() => isReached().then(note), ASKED_EVERY);
  asked.then(note);
}

async function check() {
  const asked = isReached();
  const outOfPatience = new Promise<false>((resolve) => setTimeout(resolve, ASKED_EVERY, false));
  if (await Promise.race([asked, outOfPatience])) {
    underWay = undefined;
    return true;
  }
  waitForReturn(asked);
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
