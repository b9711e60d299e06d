import { median, signIn } from './platform.mjs';

const ROUNDS = 10;
const GOAL = 300;

/** Milliseconds from the tap until the total shows another amount. */
async function tapUntilChanged(page, target) {
  await page.evaluate(() => {
    const total = () => document.querySelector('[aria-label^="总业绩"]')?.textContent;
    const before = total();
    let tapped;
    const look = () => {
      if (tapped && total() !== before) window.changedAfter = performance.now() - tapped;
      else requestAnimationFrame(look);
    };
    window.changedAfter = undefined;
    addEventListener('pointerup', () => (tapped = performance.now()), { once: true, capture: true });
    requestAnimationFrame(look);
  });
  await target.click();
  await page.waitForFunction(() => window.changedAfter);
  return page.evaluate(() => window.changedAfter);
}

/** What a regional manager waits for when he asks for another period. */
export async function measurePerformance({ browser, origin }) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  await signIn(context, origin, 'fumingyuan');
  const page = await context.newPage();
  await page.goto(origin);
  await page.waitForFunction(() => window.app?.NavigationService.navigation);
  await page.evaluate(() => window.app.NavigationService.pushPage({}, 'AchievementReportForm'));
  await page.getByLabel(/^总业绩/).waitFor();
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const period = page.getByRole('button', { name: round % 2 ? '本周' : '本月', exact: true }).first();
    times.push(await tapUntilChanged(page, period));
    await page.waitForTimeout(400);
  }
  await context.close();
  const value = Math.round(median(times));
  return [{ name: 'Performance of another period', value, unit: 'ms', goal: `at most ${GOAL}`, ok: value <= GOAL }];
}
