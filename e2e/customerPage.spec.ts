/*
 * Takes one agent through the whole care of a customer on a single page: a note is written, a
 * demand is deleted, and the customer is handed in as invalid. The steps build on each other, and
 * the number read at the start decides at the end whether he is gone. The helpers narrow their
 * matches to visible ones and take the last.
 */
import type { Page } from '@playwright/test';
import { expect, openTab, test } from './app';

const tap = (page: Page, text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().click();
const button = (page: Page, name: string) => page.getByRole('button', { name }).locator('visible=true').last();

async function openNotedCustomer(page: Page) {
  await openTab(page, '客源');
  const noted = page.locator('[data-row]').filter({ hasText: '客户等级' }).filter({ hasNotText: '暂无动态' });
  await noted.first().getByText('委托时间:').click();
  await expect(page.getByText('基本信息', { exact: true })).toBeVisible();
}

test('an agent notes what he did with a customer, deletes a demand, and gives him up', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openNotedCustomer(page);
  // Read now, while the number is on view, because the last step looks for it again after the
  // customer was given up.
  const no = await page.getByText(/^KY\d+$/).textContent();

  await tap(page, '跟进详情');
  const notes = page.getByRole('heading', { name: '跟进信息' }).locator('..');
  await notes.getByRole('button', { name: '查看更多' }).click();
  await page.getByRole('button', { name: '写跟进' }).last().click();
  // Saving an empty note must be refused with a message before a filled one is accepted.
  await button(page, '保存').click();
  await expect(page.getByText('请输入详细跟进内容')).toBeVisible();
  await page.getByPlaceholder('请输入详细跟进').fill('周六上午看房');
  await button(page, '保存').click();
  await expect(page.locator('[data-row]').filter({ hasText: '周六上午看房' }).last()).toBeVisible();
  await expect(page.getByPlaceholder('请输入详细跟进')).toBeHidden();

  await button(page, '返回').click();
  await expect(page.getByText('周六上午看房').locator('visible=true')).toBeVisible();

  await tap(page, '需求详情');
  const demands = page.getByRole('tab', { name: /二手住宅|租赁住宅|新房不限/ });
  await demands.first().waitFor();
  // `count()` does not wait, so without the `waitFor` above it could give 0 and the check below
  // would expect -1.
  const before = await demands.count();
  await button(page, '删除').click();
  await tap(page, '确定');
  await expect(demands).toHaveCount(before - 1);

  await button(page, '无效客源').click();
  await button(page, '保存').click();
  await expect(page.getByText('请选择申请原因')).toBeVisible();
  await page.getByRole('button', { name: /^申请原因/ }).click();
  await tap(page, '暂不考虑');
  await tap(page, '确定');
  await button(page, '保存').click();
  await tap(page, '确认');
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(page.getByText(no ?? '')).toBeHidden();
});
