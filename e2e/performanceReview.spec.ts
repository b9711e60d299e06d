/*
 * Takes a regional manager through three splits of performance: one passed and one sent back from
 * the review list, and a third passed from the approvals among the messages. The contract numbers
 * of the first two are read once at the start and serve as their names afterwards, because rows
 * move up when a split leaves the list. The third must be one still undecided.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, tab, test } from './app';

const numbers = (page: Page) => page.getByText(/^(买卖|租赁)合同：/).locator('visible=true');

test('the regional manager passes one split, sends another back, and finds a third among his approvals', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('fumingyuan');
  await openScreen(page, 'AchievementExamineList');
  await button(page, '业务类型').click();
  await page.getByText('二手买卖', { exact: true }).click();
  await button(page, '确定').click();
  await expect(page.getByText(/^租赁合同：/)).toHaveCount(0);
  // `allInnerTexts` does not wait, so the second row has to be there before two numbers are read.
  await numbers(page).nth(1).waitFor();
  const [passed, refused] = await numbers(page).allInnerTexts();

  await platform.fault({ path: DEFAULT_API.POST_EXAMINE_DETAIL, how: 'refuse' });
  // Goes two levels up from the number to its card and clicks a label inside it.
  await page.getByText(passed, { exact: true }).locator('xpath=../..').getByText('楼盘名称：').click();
  await expect(page.getByText('加载失败，点击重新加载').locator('visible=true')).toBeVisible();
  // While the detail has failed to load, there must be nothing to approve.
  await expect(button(page, '通过')).toHaveCount(0);
  await page.getByText('加载失败，点击重新加载').locator('visible=true').click();
  await expect(page.getByText('成交人', { exact: true })).toBeVisible();
  await button(page, '通过').click();
  await button(page, '确定').click();
  // The decision has gone through once the button is gone, and only then is the log read.
  await expect(button(page, '通过')).toHaveCount(0);
  await tab(page, '日志').click();
  await expect(page.getByText('商圈经理审核通过')).toBeVisible();
  await page.getByLabel('返回').locator('visible=true').click();

  await expect(page.getByText(passed, { exact: true })).toHaveCount(0);
  await page.getByText(refused, { exact: true }).locator('xpath=../..').getByText('楼盘名称：').click();
  await button(page, '驳回').click();
  await button(page, '保存').click();
  await expect(page.getByText('请输入驳回理由')).toBeVisible();
  await page.getByPlaceholder('请输入内容').fill('实勘人比例不符');
  await button(page, '保存').click();
  await tab(page, '日志').click();
  await expect(page.getByText('商圈经理驳回：实勘人比例不符')).toBeVisible();

  await openScreen(page, 'MessageCategory');
  await page.getByRole('tab', { name: /^审批/ }).locator('visible=true').click();
  await tab(page, '待处理').click();
  const split = page.getByText(/业绩分配$/).locator('visible=true');
  const title = await split.first().innerText();
  // The title is compared with the bare number, so the five characters of '买卖合同：' are cut off. A
  // split already sent back must not wait here again.
  expect(title).not.toContain(refused.slice('买卖合同：'.length));
  await split.first().click();
  await expect(page.getByText('居间代理费').locator('visible=true')).toBeVisible();
  await button(page, '通过').click();
  await button(page, '确定').click();
  await expect(tab(page, '待处理')).toBeVisible();
  await expect(page.getByText(title, { exact: true })).toHaveCount(0);
});
