import { median, signIn, tapUntilNew } from './platform.mjs';

const ROUNDS = 10;
const GOAL = 300;

export async function measureApprovals({ browser, origin }) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  await signIn(context, origin, 'shenguoping');
  const page = await context.newPage();
  await page.goto(origin);
  await page.getByRole('tab', { name: '消息', exact: true }).last().click();
  await page.getByRole('tab', { name: /^审批/ }).click();
  const task = page.getByText('汪晓明申请加入湖东店');
  const tabs = ['已处理', '待处理'].map((name) => page.getByRole('tab', { name, exact: true }));

  const rows = [];
  for (let round = 0; round < ROUNDS; round += 1) rows.push(await tapUntilNew(page, tabs[round % 2], '[data-row]'));
  const statuses = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    statuses.push(await tapUntilNew(page, task, 'div', '状态'));
    await page.getByRole('button', { name: '返回', exact: true }).last().click();
    await page.getByText('状态', { exact: true }).waitFor({ state: 'detached' });
  }
  await context.close();
  return [
    ['Approvals after a tap on their tab', rows],
    ['Status of an opened approval', statuses],
  ].map(([name, times]) => {
    const value = Math.round(median(times));
    return { name, value, unit: 'ms', goal: `at most ${GOAL}`, ok: value <= GOAL };
  });
}
