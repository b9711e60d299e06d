/*
 * Walks through the operation reports as two managers see them. The first test goes down from the
 * totals to a store, an agent and a single report, and takes its expected figures from the replies
 * the page itself receives, so no numbers are written down here. The second follows a chosen span
 * of days from the request into the store list and back to the default, with a search in between.
 * In both, a listener has to be set before the click that sends the request.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import type { OperationAgentRow, OperationStoreRow } from '@/services/operationsRecords';
import { expect, openScreen, test } from './app';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

/** The first row that the list of that path gets next. */
async function firstRow<Row>(page: Page, path: string, act: () => Promise<void>): Promise<Row> {
  // Starts listening before `act`, since a quick reply could otherwise be missed. The path may
  // stand anywhere in the address, and the first reply that fits is taken.
  const reply = page.waitForResponse((each) => each.url().includes(path));
  await act();
  // The rows lie two levels deep in the body. With an empty list this is undefined, and the test
  // fails at the first field it reads. `Row` is only claimed, not checked.
  return (await (await reply).json()).data.data[0];
}

test('a regional manager goes from the reports of this month down to a single one', async ({ openAs, platform }) => {
  const page = await openAs('fumingyuan');
  await openScreen(page, 'OperationReportPage');
  // The digits before the caption show that the totals have arrived.
  await expect(button(page, /^\d+\s*报备总数$/)).toBeVisible();
  const store = await firstRow<OperationStoreRow>(page, DEFAULT_API.POST_NEW_HOUSE_OPERATION_STEWARD_DATA_APP, () =>
    button(page, /报备总数$/).click(),
  );
  await expect(button(page, '报备数倒序')).toBeVisible();

  await page.getByText(`${store.brandName}·${store.storeName}`, { exact: true }).click();
  await expect(page.getByText('单个门店明细')).toBeVisible();
  // The parent holds caption and figure together, and the whole text is compared: with 12 reports,
  // '报备总数120' does not pass.
  await expect(page.getByText('报备总数').last().locator('..')).toHaveText(`报备总数${store.reportCount}`);
  await button(page, '排序').click();
  // Choosing the order sends the request, so the first row of this reply is the agent expected at
  // the top, whose details are opened below.
  const agent = await firstRow<OperationAgentRow>(page, DEFAULT_API.POST_NEW_HOUSE_OPERATION_STEWARD_DATA_AGENT, () =>
    page.getByRole('radio', { name: '报备数倒序' }).last().click(),
  );
  await expect(
    page
      .getByText(/^经纪人：/)
      .first()
      .locator('..'),
  ).toContainText(agent.agentName);

  await button(page, '查看明细').first().click();
  await expect(page.getByText(`共${agent.reportCount}单`)).toBeVisible();
  await page.getByRole('tab', { name: '带看', exact: true }).click();
  await expect(page.getByText(`共${agent.takeLookCount}单`)).toBeVisible();
  await page.getByRole('tab', { name: '报备', exact: true }).click();
  await expect(page.getByText(`共${agent.reportCount}单`)).toBeVisible();

  // Both faults are set before the report is opened. The retries below expect success, so one
  // refusal has to use up each fault.
  await platform.fault({ path: DEFAULT_API.POST_NEW_HOUSE_OPERATION_REPORT_DETAIL, how: 'refuse' });
  await platform.fault({ path: DEFAULT_API.GET_NEW_HOUSE_OPERATION_PROJECT_LOG, how: 'refuse' });
  const number = page.getByText(/^报备单号：BB/).first();
  const no = (await number.innerText()).replace('报备单号：', '');
  await number.click();
  await button(page, '加载失败，点击重新加载').click();
  await expect(page.getByText(no, { exact: true })).toBeVisible();
  await page.getByRole('tab', { name: '项目进度' }).click();
  // The comma differs from the one in the retry text above: here it is a plain comma with a space,
  // there a full-width one.
  await page.getByText('加载失败, 点击重新加载').click();
  await expect(page.getByText('提交报备')).toBeVisible();
});

test('days of one’s own stay in force for the stores, a search until it is cleared', async ({ openAs }) => {
  const page = await openAs('zhoumin');
  await openScreen(page, 'OperationReportPage');
  await button(page, '自定义').click();
  // The later day is pressed first. The request must still carry 12 as the start and 15 as the
  // end.
  await button(page, /-15$/).click();
  await button(page, /-12$/).click();
  const asked = page.waitForRequest((each) =>
    each.url().includes(DEFAULT_API.POST_NEW_HOUSE_OPERATION_COUNT_STEWARD_APP),
  );
  await button(page, '确定').click();
  const { startTime, endTime } = (await asked).postDataJSON().queryVO;
  expect([startTime.slice(-2), endTime.slice(-2)]).toEqual(['12', '15']);
  // The request writes days with dashes and the buttons with slashes, so '2024-05-12' becomes
  // '2024/05/12'.
  const [first, last] = [startTime, endTime].map((day) => day.replaceAll('-', '/'));
  await expect(button(page, `${first}—${last}`)).toBeVisible();

  await button(page, '门店明细').click();
  const own = page.getByText('如择房产·湖东店', { exact: true });
  await expect(own).toBeVisible();
  await button(page, '搜索').last().click();
  await page.getByPlaceholder(/^请输入门店名称/).fill('没有这家');
  await page.keyboard.press('Enter');
  await expect(own).toBeHidden();
  // Clearing alone has to bring the store back, with no new search sent by hand.
  await button(page, '搜索').last().click();
  await button(page, '清空').click();
  await expect(own).toBeVisible();
  await button(page, '取消').click();

  // The store list shows the same two days with a space between them, not a dash, which proves
  // they were carried over.
  await button(page, `${first} ${last}`).click();
  await button(page, '重置').last().click();
  // `last()` picks the button latest in the page, as a screen beneath may have one of the same
  // name.
  await button(page, '确定').last().click();
  await expect(button(page, '本月').last()).toHaveAttribute('aria-selected', 'true');
});
