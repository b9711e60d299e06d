import { spawn } from 'node:child_process';

/** A local platform of its own, serving the bundle in `folder`. */
export async function startPlatform(folder) {
  const platform = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts', '--port', '0', '--app', folder], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  process.on('exit', () => platform.kill());
  const origin = await new Promise((resolve, reject) => {
    platform.on('exit', () => reject(new Error('The platform did not start.')));
    platform.stdout.on('data', (text) => {
      const address = /listening on (\S+)/.exec(String(text));
      if (address) resolve(address[1]);
    });
  });
  return { origin, stop: () => platform.kill() };
}

/** What a signed-in app has stored, laid into the pages of a browser context. */
export async function signIn(context, origin, loginName) {
  const reply = await fetch(`${origin}/control/session`, { method: 'POST', body: JSON.stringify({ loginName }) });
  await context.addInitScript(
    (values) => {
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value));
    },
    await reply.json(),
  );
}

/** The app on a phone where that person is signed in. */
export async function openPhone({ browser, origin }, loginName) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  await signIn(context, origin, loginName);
  const page = await context.newPage();
  await page.goto(origin);
  return { context, page };
}

export const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** A figure set against that of an empty app in the same run, so that it tells nothing of the machine that measures. */
export function timesEmpty(name, ours, theirs, goal, unit = 'times the empty app') {
  const value = Number((median(ours) / median(theirs)).toFixed(2));
  return { name, value, unit, goal: `at most ${goal}`, ok: value <= goal };
}

/** Lets a page run as on a processor that is so many times slower. */
export async function slowDown(page, rate) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

const ROUNDS = 10;
const ANSWER_GOAL = 300;

/** The times of ten rounds, one after the other. */
export async function tenTimes(measureRound) {
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) times.push(await measureRound(round));
  return times;
}

/** How long the user waits for the answer to a tap. */
export function answerTime(name, times, goal = ANSWER_GOAL) {
  const value = Math.round(median(times));
  return { name, value, unit: 'ms', goal: `at most ${goal}`, ok: value <= goal };
}

/** Milliseconds from the tap until an element appears that `selector` finds and that was not there before. */
export async function tapUntilNew(page, target, selector, text = '') {
  await page.evaluate(
    ([wanted, content]) => {
      const found = () =>
        [...document.querySelectorAll(wanted)].filter((one) => !content || one.textContent === content);
      const known = new Set(found());
      const look = () => {
        if (window.tapped && found().some((one) => !known.has(one)))
          window.newAfter = performance.now() - window.tapped;
        else requestAnimationFrame(look);
      };
      window.newAfter = undefined;
      window.tapped = undefined;
      addEventListener('pointerup', () => (window.tapped = performance.now()), { once: true, capture: true });
      requestAnimationFrame(look);
    },
    [selector, text],
  );
  await target.click();
  await page.waitForFunction(() => window.newAfter);
  return page.evaluate(() => window.newAfter);
}
