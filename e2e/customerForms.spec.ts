import type { Page } from '@playwright/test';
import { expect, openTab, test } from './app';

const row = (page: Page, title: string | RegExp) =>
  page.getByRole('button', { name: title }).locator('visible=true').last();

const tap = (page: Page, text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().click();

/** Opens the wheel of a row and takes one of its values. */
async function choose(page: Page, title: string | RegExp, value?: string) {
  await row(page, title).click();
  await expect(page.getByText('确定', { exact: true })).toBeVisible();
  if (value) await tap(page, value);
  await tap(page, '确定');
  await expect(page.getByText('确定', { exact: true })).toBeHidden();
}

test('an agent enters a customer, steps back to correct his name, and finds him in the list', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openTab(page, '客源');
  await page.getByRole('button', { name: /新增|添加/ }).click();

  await page.getByPlaceholder('请输入姓名').fill('陈思');
  await choose(page, /^性别/, '男');
  await page.getByPlaceholder('请输入手机号').fill('13812345678');
  await page.getByRole('radio', { name: '3星' }).click();
  await tap(page, 'A级');
  await tap(page, '二手住宅');
  await tap(page, '下一步');

  await choose(page, /^购房目的/, '改善');
  const lowest = page.getByPlaceholder('最低');
  await lowest.nth(0).fill('500');
  await page.getByPlaceholder('最高').nth(0).fill('300');
  await lowest.nth(1).fill('90');
  await page.getByPlaceholder('最高').nth(1).fill('120');

  await page.getByRole('button', { name: '返回' }).last().click();
  await page.getByPlaceholder('请输入姓名').fill('陈思远');
  await tap(page, '下一步');
  await expect(page.getByPlaceholder('最高').nth(0)).toHaveValue('500');
  await choose(page, /^居室/);
  await tap(page, '保存');
  await expect(page.getByText('请选择商圈')).toBeVisible();
  await choose(page, /^地址/);
  await tap(page, '保存');

  await expect(page.getByText('添加成功')).toBeVisible();
  await expect(page.locator('[data-row]').first()).toContainText('陈思远');
});
