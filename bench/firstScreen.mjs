/*
 * Compares the start of the app with that of an empty one, by the time to the first text and the
 * script loaded until then. A round opens both, each in a fresh context, so that a change in the
 * machine's load touches the two series alike.
 */
import { slowDown, timesEmpty } from './platform.mjs';

const ROUNDS = 11;
/**
 * Multiples of the empty app's figures: if that draws after 500 ms, 1.3 allows 650.
 */
const GOALS = { time: 1.3, bytes: 1.2 };

/** Opens an app with an empty cache; gives the time to the first drawn text and the script that came before it. */
export async function openOnce(browser, origin, { slower = 1 } = {}) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  await slowDown(page, slower);
  // Runs before the page's own scripts. `performance.now()` counts from the start of the
  // navigation, so the moment noted is already the duration.
  await page.addInitScript(() => {
    const look = () => {
      if (document.getElementById('root')?.textContent.trim()) window.firstText = performance.now();
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await page.goto(origin);
  await page.waitForFunction(() => window.firstText);
  // Script that ends after the first text is left out, and sizes are taken after decompression, so
  // the server's compression does not change them.
  const result = await page.evaluate(() => ({
    time: window.firstText,
    bytes: performance
      .getEntriesByType('resource')
      .filter((entry) => entry.initiatorType === 'script' && entry.responseEnd <= window.firstText)
      .reduce((sum, entry) => sum + entry.decodedBodySize, 0),
  }));
  await context.close();
  return result;
}

export async function measureStart({ browser, origin, emptyOrigin }) {
  const app = [];
  const empty = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    app.push(await openOnce(browser, origin));
    empty.push(await openOnce(browser, emptyOrigin));
  }
  const figure = (name, key) => {
    const [ours, theirs] = [app, empty].map((results) => results.map((result) => result[key]));
    return timesEmpty(name, ours, theirs, GOALS[key]);
  };
  return [figure('Time to the first screen', 'time'), figure('Script before the first screen', 'bytes')];
}
