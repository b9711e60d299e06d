import type { Page } from '@playwright/test';
import { expect, openScreen, test } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const chooseWay = async (page: Page, name: string) => {
  await button(page, /^举证方式/).click();
  await page.getByText(name, { exact: true }).last().click();
  await page.getByText('确定', { exact: true }).last().click();
  await expect(button(page, /^举证方式/)).toContainText(name);
};

test('the code that the owner reads out ends the task', async ({ openAs, platform }) => {
  test.slow();
  const page = await openAs('luyuan');
  await openScreen(page, 'HouseverificationList');
  const prove = page.getByRole('button', { name: '去举证' });
  await prove.first().waitFor();
  const open = await prove.count();
  await prove.first().click();
  await chooseWay(page, '房源验证码验证');
  await button(page, '提交').click();
  await expect(page.getByText('请选择验证码')).toBeVisible();
  await button(page, '发送验证码').click();
  await expect(button(page, /发送验证码\(1\d\ds\)/)).toBeVisible();
  const sent = (await platform.sink<{ code?: string }>('sms')).findLast(({ code }) => code);
  await page.getByRole('textbox', { name: '验证码' }).fill(sent?.code ?? '');
  await button(page, '提交').click();
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(prove).toHaveCount(open - 1);
});
