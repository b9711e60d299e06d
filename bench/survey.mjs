import dayjs from 'dayjs';
import { median, signIn, tapUntilNew } from './platform.mjs';

const ROUNDS = 10;
const GOAL = 300;

/** From the tap on another day of the photographers' calendar until one of its orders is in the page. */
export async function measureSurveyDay({ browser, origin }) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  await signIn(context, origin, 'kangjing');
  const page = await context.newPage();
  await page.goto(origin);
  await page.getByRole('tab', { name: '实勘', exact: true }).last().click();
  await page.waitForSelector('[data-row]');
  // both lie in the week that is shown
  const isMonday = dayjs().day() === 1;
  const days = [isMonday ? 1 : -1, 0].map((ahead) =>
    page.getByRole('button', { name: dayjs().add(ahead, 'day').format('YYYY-MM-DD') }),
  );
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) times.push(await tapUntilNew(page, days[round % 2], '[data-row]'));
  await context.close();
  const value = Math.round(median(times));
  return [{ name: "First order of another day's list", value, unit: 'ms', goal: `at most ${GOAL}`, ok: value <= GOAL }];
}
