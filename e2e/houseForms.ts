/*
 * Walks a new house through its entry screens: a door is chosen, the home behind it described, and
 * the top row of the list handed back. The steps run in that order because each one starts on the
 * screen that the one before it left open. The locators keep to visible matches, so that hidden
 * ones of the same text do not catch a tap.
 */
import type { Page } from '@playwright/test';
import { expect } from './app';
import { choose } from './leaseForms';

export const row = (page: Page, title: string | RegExp) =>
  page.getByRole('button', { name: title }).locator('visible=true').last();

export const tap = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).locator('visible=true').last().click();

/** Searches the community, then goes down to the first door of its first building. */
export async function chooseDoor(page: Page) {
  await page.getByText('请选择').locator('visible=true').first().click();
  await page.getByPlaceholder('请输入楼盘、区、商圈进行搜索').fill('花园');
  await page.locator('[data-row]').locator('visible=true').first().click();
  await page.getByText('请选择').locator('visible=true').first().click();
  // Each tap leads one level down. The heading is awaited first, or the next tap could still land
  // on a row of the level above.
  for (const step of ['选择楼栋', '选择单元', '选择楼层', '具体地址']) {
    await expect(page.getByText(step).locator('visible=true').last()).toBeVisible();
    await page.locator('[data-row]').locator('visible=true').first().click();
  }
  await tap(page, '下一步');
}

export async function describeHome(page: Page, price: string) {
  await page.getByPlaceholder('请输入姓名').fill('沈先生');
  await page.getByPlaceholder('请输入手机号码').fill('13912345678');
  for (const [count, digit] of Object.entries({ 室数: '3', 厅数: '2', 卫数: '1', 厨数: '0' }))
    await page.getByLabel(count).fill(digit);
  await page.getByPlaceholder('请输入房屋总面积').fill('118.5');
  await page.getByPlaceholder('请输入售价').fill(price);
  await tap(page, '保存');
  await expect(page.getByText('请选择朝向')).toBeVisible();
  await row(page, /^房屋朝向/).click();
  await tap(page, '东');
  await tap(page, '保存');
}

/** From the list of houses; the new one stands on top of it then. */
export async function enterHouse(page: Page, price: string) {
  await page.getByRole('button', { name: '新增房源' }).first().click();
  await chooseDoor(page);
  await describeHome(page, price);
  await choose(page, /^看房时间/, '随时可看');
  await tap(page, '保存');
  await expect(page.getByText('添加成功')).toBeVisible();
  // This locator is resolved anew at each use, so the caller gets whichever row is on top by then.
  // The area typed in describeHome, 118.5, ties it to this entry.
  const newest = page.locator('[data-row]').locator('visible=true').first();
  await expect(newest).toContainText('118.5');
  return newest;
}
