import { median, signIn, tapUntilNew } from './platform.mjs';

const ROUNDS = 10;
const GOAL = 300;

/** From the tap on another period of the data board until its cards are in the page. */
export async function measureBoards({ browser, origin }) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  await signIn(context, origin, 'penglixin');
  const page = await context.newPage();
  await page.goto(origin);
  await page.waitForFunction(() => window.app?.NavigationService.navigation);
  await page.evaluate(() => window.app.NavigationService.pushPage({}, 'DataBoard'));
  await page.getByText('买卖GMV', { exact: true }).waitFor();
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const period = page.getByRole('button', { name: round % 2 ? '本周' : '本月', exact: true }).first();
    times.push(await tapUntilNew(page, period, '[dir]', '买卖GMV'));
    await page.waitForTimeout(400);
  }
  await context.close();
  const value = Math.round(median(times));
  return [{ name: 'Cards of another period', value, unit: 'ms', goal: `at most ${GOAL}`, ok: value <= GOAL }];
}
