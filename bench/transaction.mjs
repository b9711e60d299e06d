import { median, signIn } from './platform.mjs';
import { openCard } from './project.mjs';

const ROUNDS = 10;
const GOAL = 300;

/** From an officer's tap on an order of his tab until its cards show what it is about. */
export async function measureOrder({ browser, origin }) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  await signIn(context, origin, 'shikewei');
  const page = await context.newPage();
  await page.goto(origin);
  await page.getByRole('tab', { name: '权证', exact: true }).last().click();
  const rows = page.locator('[data-row]').getByText('门店-店组');
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) times.push(await openCard(page, round, '首期款总额', rows));
  await context.close();
  const value = Math.round(median(times));
  return [
    { name: 'The cards of an order after the tap', value, unit: 'ms', goal: `at most ${GOAL}`, ok: value <= GOAL },
  ];
}
