/*
 * Checks the directory of people: searches that belong to one list each, the way from a card to a
 * profile and its call prompt, and the sign-in of support as somebody else. The outcome is read
 * from the page, and for the sign-in also from the browser's storage.
 */
import { button, expect, openScreen, tab, test, text } from './app';

test('each list of the directory keeps its own search, and a talent is reached from his card', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await button(page, '找达人').click();
  await expect(text(page, '苏小满')).toBeVisible();
  await button(page, '搜索').click();
  await page.getByPlaceholder('请输入姓名或手机号搜索').fill('安然');
  await page.keyboard.press('Enter');
  await expect(text(page, '季安然')).toBeVisible();
  await expect(text(page, '苏小满')).toHaveCount(0);

  await tab(page, '经纪人').click();
  await expect(text(page, '许佳宁')).toBeVisible();
  await expect(button(page, '拨打陆远')).toHaveCount(0);
  await tab(page, '达人').click();
  await text(page, '季安然').click();
  await expect(text(page, '达人分析')).toBeVisible();
  await button(page, '电话咨询').click();
  await expect(page.getByText(/^是否拨打: 138\d{8}$/)).toBeVisible();
  await button(page, '取消').click();
  await button(page, '返回').last().click();

  await button(page, '搜索').click();
  // Cancelling drops the earlier search, so the person it had hidden is listed again.
  await button(page, '取消').click();
  await expect(text(page, '苏小满')).toBeVisible();
});

test('support signs in as an agent from his photo', async ({ openAs }) => {
  const page = await openAs('yezhiqiu');
  await openScreen(page, 'FindAgent', { tabIndex: 1 });
  await button(page, '登录许佳宁').click();
  await expect(text(page, '切换成功')).toBeVisible();
  // Names are stored as JSON, so the quotation marks are part of the expected string.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('Name'))).toBe('"许佳宁"');
});
