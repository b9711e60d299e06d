/*
 * Follows the session from the first start to a change of role, through codes by phone, new
 * passwords and refusals. Most tests begin on a bare page, where openFirstTime must give the
 * consent before signIn can use the form, and expectMainPage then confirms the result. What
 * happened is read from two sides: from the page's local storage, and from platform, which lists
 * what it sent or received and can be told to refuse a request.
 */
import type { Page } from '@playwright/test';
import { MID_API } from '@/core/api';
import { expect, openScreen, test } from './app';

const PASSWORD = 'Vuva2026';

/**
 * Values are kept as JSON. A missing key comes back as null instead of throwing, so toBeNull means
 * that nothing was stored.
 */
const stored = (page: Page, key: string) => page.evaluate((name) => JSON.parse(localStorage[name] ?? 'null'), key);
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function signIn(page: Page, loginName: string, password = PASSWORD) {
  await page.getByPlaceholder('请输入登录账号').fill(loginName);
  await page.getByPlaceholder('请输入登录密码').fill(password);
  const agreement = page.getByRole('checkbox');
  // A click toggles the box. On a second attempt it may still be ticked, and a blind click would
  // take the agreement back.
  if (!(await agreement.isChecked())) await agreement.click();
  await press(page, '登录');
}

async function openFirstTime(page: Page) {
  await page.goto('/');
  await press(page, '同意');
}

async function expectMainPage(page: Page) {
  // This check is repeated until the form has gone, while the token below is read just once. In
  // the other order the token could be read too early.
  await expect(page.getByPlaceholder('请输入登录账号')).toHaveCount(0);
  expect(await stored(page, 'Token')).toBeTruthy();
}

test('a first start asks for consent, checks the form and remembers the session, but no password', async ({
  page,
  platform,
}) => {
  await openFirstTime(page);
  await page.getByPlaceholder('请输入登录账号').fill('luyuan');
  // The form names one obstacle at a time: first the empty password, and once that is filled in,
  // the agreement that has not been ticked.
  await press(page, '登录');
  await expect(page.getByText('请输入登录密码')).toBeVisible();
  await page.getByPlaceholder('请输入登录密码').fill('Vuva2025');
  await press(page, '登录');
  await expect(page.getByText('请阅读并同意隐私政策与用户协议')).toBeVisible();

  await signIn(page, 'luyuan', 'Vuva2025');
  await expect(page.getByText('账号或密码错误')).toBeVisible();
  // The refused attempt must leave no token; the right password is tried only after that.
  expect(await stored(page, 'Token')).toBeNull();

  await signIn(page, 'luyuan');
  await expectMainPage(page);
  expect(await stored(page, 'Role')).toBe('A');
  const { Id } = await platform.session('luyuan');
  // The device is looked for repeatedly, since its report may reach the platform later than the
  // main page appears.
  await expect.poll(() => platform.sink('devices')).toContainEqual(expect.objectContaining({ userId: Id }));
  // Both storages are joined into one string, so the password would be found under whichever key
  // it lay.
  expect(await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }))).not.toContain(PASSWORD);

  await page.reload();
  // Right after a reload the page is blank, and a blank page has no sign-in form either. Waiting
  // for content keeps the check below from passing too early.
  await expect(page.locator('#root')).not.toBeEmpty();
  await expectMainPage(page);
});

test('before the consent not even a keyboard signs in', async ({ page }) => {
  const signIns: string[] = [];
  // The listener is set before the page loads, so no sign-in request can slip by uncounted.
  page.on('request', (request) => request.url().includes(MID_API.LOGIN_V2) && signIns.push(request.url()));
  await page.goto('/');
  await page.getByPlaceholder('请输入登录账号').fill('luyuan');
  await page.getByPlaceholder('请输入登录密码').fill(PASSWORD);
  // The consent dialog is still open here. Filling and pressing keys do not need an element to be
  // uncovered, unlike a click, so they reach the form behind it just as a keyboard would.
  await page.getByRole('checkbox').press('Enter');
  await page.getByPlaceholder('请输入登录密码').press('Enter');

  await page.getByRole('dialog').getByRole('link', { name: '隐私政策' }).click();
  await press(page, '返回');
  await press(page, '同意');
  // Waiting for the form to be usable leaves a request set off by the keys some time to show up
  // before the list is judged.
  await page.getByRole('link', { name: '用户注册' }).waitFor();
  expect(signIns).toEqual([]);
});

test('an account that asks for a code is opened by the code sent to its phone', async ({ page, platform }) => {
  await openFirstTime(page);
  await signIn(page, 'xujianing');
  await press(page, '获取验证码');
  await expect(page.getByText(/^\d\ds$/)).toBeVisible();

  const code = page.getByPlaceholder('请输入验证码');
  const password = page.getByPlaceholder('请输入登录密码');
  // Emptying the password hides the code field. Signing in again brings it back with the countdown
  // still showing, so no new code has to be asked for before the attempts below.
  await password.fill('');
  await expect(code).toBeHidden();
  await password.fill(PASSWORD);
  await press(page, '登录');
  await expect(page.getByText(/^\d\ds$/)).toBeVisible();
  await code.fill('000000');
  await press(page, '登录');
  await expect(page.getByText('验证码错误或已过期')).toBeVisible();

  // Earlier codes may be in the list too, so the last entry is the one to use.
  const [sent] = (await platform.sink<{ code: string }>('sms')).slice(-1);
  await code.fill(sent.code);
  await press(page, '登录');
  await expectMainPage(page);
});

test('a first sign-in leads to a new password, and then only that one opens the account', async ({ page }) => {
  await openFirstTime(page);
  await signIn(page, 'guchen');
  const inputs = page.getByPlaceholder('请输入新密码');
  await inputs.first().fill('abcd1234');
  await inputs.last().fill('abcd1234');
  // Both entries agree, yet the button stays disabled: they lack the capital letter that the
  // accepted pair below has.
  await expect(page.getByRole('button', { name: '确定' })).toBeDisabled();
  expect(await stored(page, 'Token')).toBeNull();

  await inputs.first().fill('Abcd1234');
  await inputs.last().fill('Abcd1234');
  await press(page, '确定');
  await expect(page.getByPlaceholder('请输入登录账号')).toHaveValue('guchen');
  await expect(page.getByPlaceholder('请输入登录密码')).toHaveValue('');

  // Without a third argument signIn uses the first password, which must no longer open the
  // account.
  await signIn(page, 'guchen');
  await expect(page.getByText('账号或密码错误')).toBeVisible();
  await signIn(page, 'guchen', 'Abcd1234');
  await expectMainPage(page);
});

test('a forgotten password is replaced with a code sent to the phone', async ({ page, platform }) => {
  // The number comes from the platform's own data and then serves as the login name, both in the
  // recovery and in the sign-in after it.
  const { CellPhone } = await platform.session('zhuwenjie');
  await openFirstTime(page);
  await page.getByPlaceholder('请输入登录账号').fill(String(CellPhone));
  await page.getByText('找回密码').click();
  await press(page, '获取验证码');
  await expect(page.getByText('验证码发送成功')).toBeVisible();

  const [sent] = (await platform.sink<{ code: string }>('sms')).slice(-1);
  await page.getByPlaceholder('请输入验证码').fill(sent.code);
  await page.getByPlaceholder('请输入新密码').fill('Found2026');
  await press(page, '完成');
  await expect(page.getByPlaceholder('请输入登录账号')).toHaveValue(String(CellPhone));
  await signIn(page, String(CellPhone), 'Found2026');
  await expectMainPage(page);
});

test('an account without this app is refused and leaves no session', async ({ page }) => {
  await openFirstTime(page);
  await signIn(page, 'wuhao');
  await expect(page.getByText('暂无权限，请联系管理员')).toBeVisible();
  expect(await stored(page, 'UserToken')).toBeNull();
});

test('who works at a computer reads that at once, and can sign in as somebody else', async ({ page }) => {
  await openFirstTime(page);
  await signIn(page, 'wanli');
  await expect(page.getByText('请至电脑端查看')).toBeVisible();
  await press(page, '切换账号');
  await expect(page.getByPlaceholder('请输入登录账号')).toBeVisible();
});

test('a change of role brings its rights; one that fails half-way leaves the present role', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  // Kept for comparison, to show below that a failed change did not touch the session.
  const before = await stored(page, 'Token');
  await openScreen(page, 'ChooseRole');
  await press(page, '无锡');
  await press(page, '下一步');
  await expect(page.getByRole('tab', { name: '千筑地产' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('radio', { name: '经纪人' })).toBeVisible();
  await press(page, '上一步');
  await press(page, '苏州');
  await press(page, '下一步');
  // Back in the present city the present role is marked, and it cannot be confirmed as if it were
  // a change.
  await expect(page.getByText('当前', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: '确定' })).toBeDisabled();

  await page.getByRole('tab', { name: '千筑地产' }).click();
  await page.getByRole('radio', { name: '店经理' }).click();
  // The change is stopped at the request for the rights. Token must still equal the value noted at
  // the start, and the second press, made without arming another fault, has to go through and
  // bring role and rights together.
  await platform.fault({ path: '/permission/authenticate', how: 'refuse', message: '权限服务繁忙' });
  await press(page, '确定');
  await expect(page.getByText('权限服务繁忙')).toBeVisible();
  expect(await stored(page, 'Token')).toBe(before);

  await press(page, '确定');
  await expect(page.getByText('角色选择')).toHaveCount(0);
  expect(await stored(page, 'Role')).toBe('M');
  expect(await stored(page, 'Authenticate')).toMatchObject({ keyManagementExamine: true });
});
