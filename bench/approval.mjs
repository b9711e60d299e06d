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
  const staff = page.getByText('汪晓明申请加入湖东店');
  const house = page.getByText(/业主暂缓出售$/).first();
  const tabs = ['已处理', '待处理'].map((name) => page.getByRole('tab', { name, exact: true }));

  const rows = [];
  for (let round = 0; round < ROUNDS; round += 1) rows.push(await tapUntilNew(page, tabs[round % 2], '[data-row]'));
  const open = async (task, text) => {
    const times = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      times.push(await tapUntilNew(page, task, 'div', text));
      await page.getByRole('button', { name: '返回', exact: true }).last().click();
      await page.getByText(text, { exact: true }).waitFor({ state: 'detached' });
    }
    return times;
  };
  const statuses = await open(staff, '状态');
  const houses = await open(house, '详情');
  await context.close();
  return [
    ['Approvals after a tap on their tab', rows],
    ['Status of an opened approval', statuses],
    ['House of an opened approval', houses],
  ].map(([name, times]) => {
    const value = Math.round(median(times));
    return { name, value, unit: 'ms', goal: `at most ${GOAL}`, ok: value <= GOAL };
  });
}
