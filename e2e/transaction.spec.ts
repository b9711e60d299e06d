/*
 * Leads one order through the hands of an officer until it is closed, and lets an agent read
 * closed orders without the means to change them. Both tests make requests fail and expect the
 * retry text to bring back what did not load. The officer's steps build on each other: an order is
 * chosen by its commission, completed step by step, closed, and then looked for under the closed
 * ones.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, openTab, tab, test } from './app';

/**
 * Lists that are not in front may stay in the page, so hidden matches are left out here and in
 * retry.
 */
const numbers = (page: Page) => page.getByText(/^JY\d+$/).locator('visible=true');
const rowOf = (page: Page, number: string) => page.locator('[data-row]', { hasText: number });
const retry = (page: Page) => page.getByText('加载失败，点击重新加载').locator('visible=true');

async function search(page: Page, number: string) {
  await button(page, '搜索').click();
  await page.getByPlaceholder('请输入交易编号').fill(number);
  await page.getByText(`编号：${number}`).click();
}

test('an officer leads a sold house to its closed order', async ({ openAs, platform }) => {
  const page = await openAs('shikewei');
  await openTab(page, '权证');
  await button(page, '佣金状态').click();
  await page.getByText('已收齐', { exact: true }).locator('visible=true').last().click();
  await button(page, '确定').click();
  await expect(page.getByText('未收齐', { exact: true }).locator('visible=true')).toHaveCount(0);
  // Read only after 未收齐 has vanished, so that the number comes from the filtered list and not from
  // the one before it.
  const number = await numbers(page).first().innerText();

  // The fifth number is scrolled into view and the seventh row used, well below the top. After the
  // assignment this row must still be in view, so the list may not jump back to its start.
  await numbers(page).nth(4).scrollIntoViewIfNeeded();
  const further = rowOf(page, await numbers(page).nth(6).innerText());
  await further.getByRole('button', { name: /分派$/ }).click();
  await page.getByText('田蕊', { exact: true }).click();
  await expect(page.getByText('分派权证专员', { exact: true })).toBeHidden();
  await expect(further.getByText('权证专员：田蕊')).toBeInViewport();

  await search(page, number);
  await tab(page, '交易进度').click();
  await button(page, '填写').last().click();
  await page.getByLabel('买受方材料清单', { exact: true }).fill('身份证、契税卡');
  // One of the two lists is still empty, so the form has to refuse and name the one that is
  // wanted.
  await button(page, '提交').click();
  await expect(page.getByText('请填写出卖方材料清单')).toBeVisible();
  await page.getByLabel('出卖方材料清单', { exact: true }).fill('不动产权证');
  await button(page, '提交').click();
  await expect(page.getByText(/契税卡/).locator('visible=true')).toBeVisible();

  const question = page.getByText(/^确认“.+”已完成？$/);
  // Confirms step after step, whatever their number. A question about another step is answered
  // with 确定 and the loop goes on; the one about 结案 is answered with 取消 and ends it, since closing
  // has its own button on the other tab.
  for (let asked = ''; asked !== '确认“结案”已完成？'; ) {
    await button(page, '确认完成').click();
    asked = await question.innerText();
    await button(page, asked.includes('结案') ? '取消' : '确定').click();
    // The old question must be gone before the next turn, or its text would be read again.
    await expect(question).toBeHidden();
    await expect(button(page, '确认完成')).toBeEnabled();
  }
  await tab(page, '交易单详情').click();
  await button(page, '结案').click();
  await expect(button(page, '已结案')).toBeDisabled();

  await button(page, '返回').click();
  await button(page, '取消').click();
  // A closed order leaves the list of running ones and is found under 终结单 instead.
  await expect(rowOf(page, number)).toHaveCount(0);
  await tab(page, '终结单').click();
  // Both requests are refused once, and a single click on the retry text has to bring the order
  // back.
  for (const path of [DEFAULT_API.WARRANT_DETAIL_LIST, DEFAULT_API.GET_WARRANT_ORDER_FLOW_V2_2_7])
    await platform.fault({ path, how: 'refuse' });
  await search(page, number);
  await retry(page).click();
  await expect(button(page, '已结案')).toBeVisible();
});

test('an agent reads his orders, also when a part of them did not load at first', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'WarrantOrderList', { entryType: 1 });
  await tab(page, '终结单').click();
  await platform.fault({ path: DEFAULT_API.WARRANT_DETAIL_LIST, how: 'refuse' });
  await page.getByText('结案日期', { exact: true }).locator('visible=true').nth(1).click();
  await retry(page).click();
  await expect(page.getByText('卖方信息', { exact: true })).toBeVisible();
  // None of the officer's actions may be offered to the agent.
  await expect(page.getByRole('button', { name: /完成过户|结案|分派|修改房屋估价/ })).toHaveCount(0);

  // Only the photos of the contract fail: the other documents have to appear, and the retry adds
  // the rest.
  await platform.fault({ path: DEFAULT_API.GET_CONTRACT_PHOTO, how: 'refuse' });
  await tab(page, '备件列表').click();
  await expect(page.getByText('卖方身份证明', { exact: true })).toBeVisible();
  await retry(page).click();
  await expect(page.getByText('签约文件合订本（含补充协议）')).toBeVisible();

  await tab(page, '交易进度').click();
  await expect(page.getByText('结案', { exact: true })).toBeVisible();
  await expect(button(page, '确认完成')).toHaveCount(0);
});
