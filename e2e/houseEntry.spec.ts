import type { Page } from '@playwright/test';
import { expect, openScreen, openTab, test } from './app';

const row = (page: Page, title: string | RegExp) =>
  page.getByRole('button', { name: title }).locator('visible=true').last();

const tap = (page: Page, text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().click();

/** Opens the wheel of a row and takes one of its values. */
async function choose(page: Page, title: string | RegExp, value: string) {
  await row(page, title).click();
  await expect(page.getByText('确定', { exact: true })).toBeVisible();
  await tap(page, value);
  await tap(page, '确定');
  await expect(page.getByText('确定', { exact: true })).toBeHidden();
}

/** Searches the community, then goes down to the first door of its first building. */
async function chooseDoor(page: Page) {
  await page.getByText('请选择').locator('visible=true').first().click();
  await page.getByPlaceholder('请输入楼盘、区、商圈进行搜索').fill('花园');
  await page.locator('[data-row]').locator('visible=true').first().click();
  await page.getByText('请选择').locator('visible=true').first().click();
  for (const step of ['选择楼栋', '选择单元', '选择楼层', '具体地址']) {
    await expect(page.getByText(step).locator('visible=true').last()).toBeVisible();
    await page.locator('[data-row]').locator('visible=true').first().click();
  }
  await tap(page, '下一步');
}

async function describeHome(page: Page, price: string) {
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

test('an agent enters a house for sale and finds it on top of the list', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openTab(page, '房源');
  await page.getByRole('button', { name: '新增房源' }).first().click();
  await chooseDoor(page);
  await describeHome(page, '366');
  await choose(page, /^看房时间/, '随时可看');
  await tap(page, '保存');

  await expect(page.getByText('添加成功')).toBeVisible();
  const first = page.locator('[data-row]').locator('visible=true').first();
  await expect(first).toContainText('118.5');
  await expect(first).toContainText('366');
});

test('a house recorded in advance is merged into the stock; one that waits for evidence is proven', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'PrerecordHouseList');
  await row(page, '新建房源').click();
  await chooseDoor(page);
  await describeHome(page, '377');
  await expect(page.getByText('房源指导价')).toBeVisible();
  await tap(page, '保存');
  await expect(page.getByText('添加成功')).toBeVisible();
  const recorded = page.locator('[data-row]').filter({ hasText: '377' });
  await expect(recorded).toContainText('待并网');

  await platform.mergeRecorded();
  await row(page, '筛选').click();
  await tap(page, '并网完成');
  await tap(page, '确定');
  await expect(recorded).toContainText('唯一房源');
  await page.getByText('待审核房源').locator('visible=true').first().click();
  await row(page, '上传举证信息').click();
  await expect(row(page, '提交')).toBeDisabled();
  await row(page, '上传照片').click();
  const chooser = page.waitForEvent('filechooser');
  await tap(page, '相册');
  await (await chooser).setFiles('src/images/common/EmptyStates/empty_data.png');
  await expect(page.getByText('1/15')).toBeVisible();
  await tap(page, '提交');
  await expect(page.getByText('上传成功')).toBeVisible();
  await expect(recorded).toBeVisible();
});
