/*
 * Adds up the script a signed-in user's browser has loaded by the time the tab bar is drawn, and
 * holds it against a goal in megabytes.
 */
import { signIn } from './platform.mjs';

const GOAL = 1.5;

/** The script that a signed-in user's browser fetches until the tab bar is drawn. */
export async function measureTabBar({ browser, origin }) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  await signIn(context, origin, 'luyuan');
  const page = await context.newPage();
  // Installed before the page's own scripts, so the watcher already runs when the first frame
  // comes.
  await page.addInitScript(() => {
    const look = () => {
      if (document.querySelector('[role=tablist]')) window.drawn = performance.now();
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await page.goto(origin);
  await page.waitForFunction(() => window.drawn);
  // Counts sizes after decompression, and only scripts that had arrived by then: 1,480,000 bytes
  // become 1.48 MB.
  const bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry.name.endsWith('.js') && entry.responseEnd <= window.drawn)
      .reduce((sum, entry) => sum + entry.decodedBodySize, 0),
  );
  await context.close();
  const value = Number((bytes / 1e6).toFixed(2));
  return [{ name: 'Script before the tab bar', value, unit: 'MB', goal: `at most ${GOAL}`, ok: value <= GOAL }];
}
