/*
 * Times how long the achievement report takes to show another total after a period is tapped. A
 * watcher placed in the page before the tap notes the moment the finger lifts and compares the
 * total on each frame. Ten rounds switch between two periods, and their median becomes the figure.
 */
import { answerTime, openPhone, tenTimes } from './platform.mjs';

/** Milliseconds from the tap until the total shows another amount. */
async function tapUntilChanged(page, target) {
  await page.evaluate(() => {
    const total = () => document.querySelector('[aria-label^="总业绩"]')?.textContent;
    const before = total();
    let tapped;
    const look = () => {
      // Without a tap, a change does not count, so a total still loading cannot end the wait.
      if (tapped && total() !== before) window.changedAfter = performance.now() - tapped;
      else requestAnimationFrame(look);
    };
    window.changedAfter = undefined;
    // Capturing on the window notes the time before the button's own handlers run.
    addEventListener('pointerup', () => (tapped = performance.now()), { once: true, capture: true });
    requestAnimationFrame(look);
  });
  await target.click();
  await page.waitForFunction(() => window.changedAfter);
  return page.evaluate(() => window.changedAfter);
}

/** What a regional manager waits for when he asks for another period. */
export async function measurePerformance(place) {
  const { context, page } = await openPhone(place, 'fumingyuan');
  await page.waitForFunction(() => window.app?.NavigationService.navigation);
  await page.evaluate(() => window.app.NavigationService.pushPage({}, 'AchievementReportForm'));
  await page.getByLabel(/^总业绩/).waitFor();
  const times = await tenTimes(async (round) => {
    // Round 0 asks for the month, round 1 for the week, so successive taps ask for different
    // periods.
    const period = page.getByRole('button', { name: round % 2 ? '本周' : '本月', exact: true }).first();
    const time = await tapUntilChanged(page, period);
    await page.waitForTimeout(400);
    return time;
  });
  await context.close();
  return [answerTime('Performance of another period', times)];
}
