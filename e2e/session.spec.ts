import { expect, test } from './app';

test('a stored session opens the main page and a sign-out leads back to the sign-in', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await page.getByText('退出登录').click();
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
});
