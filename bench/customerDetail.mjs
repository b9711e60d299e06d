import { median, signIn } from './platform.mjs';
import { openCard } from './project.mjs';

const ROUNDS = 10;
const GOAL = 300;

/** From the tap on a row of the customer tab until the page shows who the customer is. */
export async function measureCustomerDetail({ browser, origin }) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  await signIn(context, origin, 'luyuan');
  const page = await context.newPage();
  await page.goto(origin);
  await page.getByRole('tab', { name: '客源', exact: true }).last().click();
  const rows = page.locator('[data-row]').filter({ hasText: '客户等级' }).getByText('委托时间:');
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) times.push(await openCard(page, round, '首次委托时间', rows));
  await context.close();
  const value = Math.round(median(times));
  return [{ name: "A customer's page after the tap", value, unit: 'ms', goal: `at most ${GOAL}`, ok: value <= GOAL }];
}
