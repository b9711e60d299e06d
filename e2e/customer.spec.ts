/*
 * Works with an agent's own customers and with the pool they fall into. The first test filters the
 * list and checks both the rows and the request behind them. The other two hand a customer from
 * the pool to a colleague, and the last one first makes an agent give him up, so its three phones
 * have to act in that order.
 */
import { DEFAULT_API } from '@/core/api';
import { expect, openTab, test } from './app';

test('an agent finds whom he has neglected and calls him through a privacy number', async ({ openAs }) => {
  const page = await openAs('luyuan');
  const asked: Record<string, unknown>[] = [];
  // Listening starts before the tab is opened, so the first request is caught too and the last
  // entry is always the latest filter.
  page.on('request', (request) => {
    if (request.url().includes(DEFAULT_API.CUSTOMER_LIST)) asked.push(request.postDataJSON());
  });
  await openTab(page, '客源');
  const customers = page.locator('[data-row]').filter({ hasText: '客户等级' });
  // Reads the rows once and also holds for an empty list. That is why the first row is awaited
  // beforehand and the filters are checked with a poll.
  const everyRow = async (holds: (text: string) => boolean) => (await customers.allTextContents()).every(holds);
  await expect(customers.first()).toBeVisible();

  await page.getByRole('button', { name: '需求' }).click();
  await page.getByText('租赁住宅', { exact: true }).click();
  await page.getByText('确定', { exact: true }).click();
  await expect.poll(() => everyRow((text) => text.includes('租赁'))).toBe(true);

  await page.getByRole('button', { name: '筛选' }).first().click();
  // The letter is dropped, which makes 1a5 the 15 seen in the filter caption and the request.
  await page.getByLabel('未跟进最小').fill('1a5');
  // The bounds are entered the wrong way round, and the request must carry them in order as
  // 2000-9000.
  await page.getByLabel('租金最小').fill('9000');
  await page.getByLabel('租金最大').fill('2000');
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByRole('button', { name: '取消未跟进≥15天' })).toBeVisible();
  // Looks at the latest request only. isRent comes from the demand chosen earlier, so the second
  // filter has to add to the first.
  expect(asked.at(-1)).toMatchObject({ isRent: 1, fellowDate: '15', customRentSearchVO: { price: '2000-9000' } });
  // A customer never followed up counts as neglected. Otherwise the days decide: 20天未跟进 gives 20
  // and passes, while a row without a number gives NaN and fails.
  const isNeglected = (text: string) => text.includes('暂未跟进') || Number(/(\d+)天未跟进/.exec(text)?.[1]) >= 15;
  await expect.poll(() => everyRow(isNeglected)).toBe(true);

  await customers.first().getByRole('button', { name: '打电话' }).click();
  await expect(page.getByText(/^是否拨打:95013\d{8}$/)).toBeVisible();
  await page.getByText('取消', { exact: true }).click();
});

test('a customer of the pool goes to an agent of the store', async ({ openAs }) => {
  const page = await openAs('zhoumin');
  await openTab(page, '客源');
  await page.getByRole('tab', { name: '客源池' }).click();
  const waiting = page.locator('[data-row]').filter({ hasText: '分配门店' });
  // The text of a row runs on without gaps, with the name in front of the source. Cutting at the
  // first source leaves the name; if none occurs, the whole text stays.
  const name = (await waiting.first().textContent())?.split(/天猫|新媒体|高德|Pelqo|主播/)[0] ?? '';
  await waiting.first().getByRole('button', { name: '分配' }).click();
  await page.getByRole('button', { name: /^许佳宁 1\d{10}$/ }).click();
  await expect(page.getByText('分配成功')).toBeVisible();

  await page.getByRole('tab', { name: '已分配' }).click();
  // The colleague may have been given others before, so the name has to match as well.
  const allocated = page.locator('[data-row]').filter({ hasText: '分配经纪人:许佳宁' }).filter({ hasText: name });
  await expect(allocated.first()).toBeVisible();
});

test('a customer whom his agent gives up waits in the pool with the reason, and goes to a colleague', async ({
  openPhone,
}) => {
  const { page: agent } = await openPhone('luyuan');
  await openTab(agent, '客源');
  const first = agent.locator('[data-row]').first();
  await first.click();
  await agent.getByText('基本信息', { exact: true }).waitFor();
  // The parent of the title holds two lines, the title and the value, and the second one is the
  // name.
  const name = (await agent.getByText('姓名', { exact: true }).locator('..').innerText()).split('\n')[1];
  await agent.getByRole('button', { name: '无效客源' }).click();
  // The reason is taken as the wheel offers it; the pool must later show it as 外公司成交.
  await agent.getByText('请选择').first().click();
  await agent.getByText('确定', { exact: true }).click();
  await agent.getByRole('button', { name: '保存' }).click();
  await agent.getByText('确认', { exact: true }).click();
  await expect(agent.getByText('操作成功')).toBeVisible();

  const { page: manager } = await openPhone('zhoumin');
  await openTab(manager, '客源');
  await manager.getByRole('tab', { name: '客源池' }).click();
  // The customer given up last is expected at the top of the pool.
  const waiting = manager.locator('[data-row]').filter({ hasText: '分配门店' }).first();
  await expect(waiting).toContainText(name);
  await expect(waiting).toContainText('外公司成交');
  await waiting.getByRole('button', { name: '分配' }).click();
  await manager.getByRole('button', { name: /^许佳宁 1\d{10}$/ }).click();
  await expect(manager.getByText('分配成功')).toBeVisible();

  // This phone is opened after the allocation, so its list is loaded with the customer already in
  // it.
  const { page: colleague } = await openPhone('xujianing');
  await openTab(colleague, '客源');
  await expect(colleague.locator('[data-row]').filter({ hasText: name }).first()).toBeVisible();
});
