/*
 * Plays two approvers who work through what waits for them in the message centre, each of them
 * passing one item and sending another back. openWaiting brings up the list, showOnly narrows it
 * to one type, and pass or reject decides the item whose detail screen is open. After each
 * decision the tests check where the approver lands and whether the item has left the list.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, tab, test, text } from './app';

/** In the message centre, what waits for that person. */
async function openWaiting(page: Page) {
  // The pattern takes a tab whose name merely begins with 审批, and visible=true leaves out hidden
  // matches, since a click on several matches fails.
  await openScreen(page, 'MessageCategory');
  await page.getByRole('tab', { name: /^审批/ }).locator('visible=true').click();
  await tab(page, '待处理').click();
}

async function showOnly(page: Page, type: string) {
  await button(page, '筛选').click();
  await text(page, type).last().click();
  await button(page, '确定').click();
}

async function pass(page: Page) {
  await button(page, '通过').click();
  await button(page, '确定').click();
}

async function reject(page: Page, reason: string) {
  await button(page, '驳回').click();
  await page.getByPlaceholder('请输入驳回原因').fill(reason);
  await button(page, '提交').click();
}

test('the head of the expansion admits a company and sends a store back', async ({ openAs }) => {
  const page = await openAs('mengqinghua');
  await openWaiting(page);
  const company = text(page, '苏州安栖房产经纪有限公司申请加盟');
  await company.click();
  await expect(text(page, '320502198203112418')).toBeVisible();
  await tab(page, '账户信息').click();
  // A section further down the screen also counts as visible, so only the viewport check shows
  // that the tab brought it up.
  await expect(text(page, '中国建设银行')).toBeInViewport();
  await tab(page, '证件上传').click();
  await expect(text(page, '营业执照')).toBeVisible();
  await pass(page);
  // Seeing the tab first proves that the list is back. A count of zero alone could already hold on
  // the detail screen.
  await expect(tab(page, '待处理')).toBeVisible();
  await expect(company).toHaveCount(0);

  const store = text(page, /申请开设湖东二店$/);
  await store.click();
  await expect(text(page, '85m²')).toBeVisible();
  await reject(page, '缺少地址照');
  await expect(tab(page, '待处理')).toBeVisible();
  await expect(store).toHaveCount(0);
});

test('a reviewer judges papers only once he has them, and a contract by its terms, progress and shares', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('xionghui');
  await openWaiting(page);
  await showOnly(page, '租赁备件');
  // The refusal has to be in place before the item opens, so that it meets the first request for
  // the photos.
  await platform.fault({ path: DEFAULT_API.GET_CONTRACT_PHOTO, how: 'refuse' });
  await text(page, /租赁备件$/)
    .first()
    .click();
  const failed = text(page, '加载失败，点击重新加载');
  await expect(failed).toBeVisible();
  await expect(button(page, '通过')).toHaveCount(0);
  await failed.click();
  await text(page, '身份证明').last().click();
  await expect(page.getByLabel('查看第1张').locator('visible=true')).toHaveCount(1);
  await reject(page, '身份证已过期');
  // A reviewer stays with the papers that he has sent back.
  await expect(text(page, '备件上传审核')).toBeVisible();
  await expect(text(page, '身份证已过期')).toBeVisible();
  await expect(button(page, '通过')).toHaveCount(0);
  await button(page, '返回').click();

  await showOnly(page, '合同审核');
  const contract = text(page, /买卖合同$/).first();
  // The title is read before the tap because the locator looks afresh on every use: once this
  // contract is gone, first() would find the next one.
  const title = await contract.innerText();
  await contract.click();
  await expect(text(page, /^买卖合同：/)).toBeVisible();
  await tab(page, '合同进度').click();
  await expect(text(page, '提交签前审核')).toBeInViewport();
  await tab(page, '业绩分配').click();
  await expect(text(page, '成交人')).toBeInViewport();
  await pass(page);
  await expect(tab(page, '待处理')).toBeVisible();
  await expect(text(page, title)).toHaveCount(0);
});
