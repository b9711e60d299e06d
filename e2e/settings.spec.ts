/*
 * Works through the settings screen and what hangs on it: care mode, chats, password, closing the
 * account, signing in a computer and reporting a problem. Tests reach a setting through open,
 * which presses its way down row by row, and those that end the session come back through signIn.
 * Refusals are armed on platform just before the step that meets them, and the same step is then
 * repeated to show that the user's input was kept. Where a second party is needed, another page or
 * phone is opened beside the first.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { DEFAULT_API, MID_API } from '@/core/api';
import { button, expect, openScreen, openTab, test, text } from './app';

const open = async (page: Page, ...rows: string[]) => {
  await openScreen(page, 'Setting');
  // The rows are pressed in the order given, each on the screen the one before led to; a
  // confirming button can be the last of them.
  for (const row of rows) await button(page, row).click();
};
const careMode = (page: Page) => page.getByRole('switch', { name: '关怀模式' });
const accountField = (page: Page) => page.getByPlaceholder('请输入登录账号');
const password = (page: Page, label: string) => page.getByRole('textbox', { name: label, exact: true });
/**
 * Takes the promise itself, so a caller can pass the platform's answer without awaiting it. If no
 * message was sent the result is an empty string.
 */
const newestCode = async (sms: Promise<{ code: string }[]>) => (await sms).at(-1)?.code ?? '';

async function signIn(page: Page, loginName: string, secret: string) {
  await accountField(page).fill(loginName);
  await page.getByPlaceholder('请输入登录密码').fill(secret);
  // This click expects an unticked box and would take the agreement back from a ticked one, so
  // signIn fits a freshly shown form only.
  await page.getByRole('checkbox').click();
  await button(page, '登录').click();
}

test('the care mode belongs to its user on this phone, and no lost answer keeps him from signing out', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await open(page);
  await careMode(page).click();
  await expect(careMode(page)).toBeChecked();

  // Cancelling first must leave the user signed in, so that the button can be pressed again. The
  // confirmed sign-out then has to reach the form although the server refuses it.
  await platform.fault({ path: MID_API.LOGOUT, how: 'refuse', message: '系统繁忙' });
  await button(page, '退出登录').click();
  await button(page, '取消').click();
  await button(page, '退出登录').click();
  await button(page, '确定').click();
  await expect(accountField(page)).toBeVisible();

  await signIn(page, 'chenjingyi', 'Vuva2026');
  await expect(page.getByRole('tablist').last()).toBeVisible();
  await open(page);
  // The switch was turned on by the first user. The second finds it off on the same phone, and the
  // first finds it on again after returning.
  await expect(careMode(page)).not.toBeChecked();
  await button(page, '退出登录').click();
  await button(page, '确定').click();
  await signIn(page, 'luyuan', 'Vuva2026');
  await expect(page.getByRole('tablist').last()).toBeVisible();
  await open(page);
  await expect(careMode(page)).toBeChecked();
});

test('cleared chats lose their messages on this phone, and stay listed', async ({ openPhone }) => {
  const { page } = await openPhone('luyuan');
  await openTab(page, '消息');
  const message = text(page, '周敏:好，钥匙我让前台提前备好。');
  await expect(message).toBeVisible();
  // The second label is the button that confirms the clearing, not a further row.
  await open(page, '清空聊天记录', '清空');
  await text(page, '已清空').click();
  await button(page, '返回').last().click();
  // The chat must be listed before its message is counted, since a list not yet drawn would show
  // no message either.
  await expect(text(page, '周敏')).toBeVisible();
  await expect(message).toHaveCount(0);
});

test('a new password ends the session, and only it opens the account', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await open(page, '账号与安全', '修改密码');
  await password(page, '旧密码').fill('Wrong2026');
  await password(page, '新密码').fill('Vuva2027');
  // Two fields are filled and the repetition is still empty, which is enough to keep the button
  // disabled.
  await expect(button(page, '确认修改')).toBeDisabled();
  await password(page, '确认密码').fill('Vuva2027');
  await button(page, '确认修改').click();
  await expect(text(page, '原密码错误')).toBeVisible();
  await text(page, '原密码错误').click();
  // Only the old password is entered again. The other two fields must have kept their content
  // through the refusal, or the button could not be pressed.
  await password(page, '旧密码').fill('Vuva2026');
  await button(page, '确认修改').click();
  await expect(text(page, '密码重置成功，请重新登录')).toBeVisible();
  await expect(accountField(page)).toHaveValue('');
  await signIn(page, 'luyuan', 'Vuva2027');
  await expect(page.getByRole('tablist').last()).toBeVisible();
});

test('an account is closed by the code sent to its number, after one more question', async ({ page, platform }) => {
  await page.goto('/');
  await button(page, '同意').click();
  await signIn(page, 'luyuan', 'Vuva2026');
  await expect(page.getByRole('tablist').last()).toBeVisible();
  await open(page, '账号与安全', '账号注销');
  // The middle of the number is masked: three digits, four asterisks and four digits make up the
  // eleven characters.
  await expect(text(page, /^当前账号手机：138\*{4}\d{4}$/)).toBeVisible();
  await button(page, '下一步').click();
  await button(page, '获取验证码').click();
  await expect(text(page, '验证码已发送')).toBeVisible();
  await expect(text(page, /^\d\ds$/)).toBeVisible();

  const code = page.getByPlaceholder('请输入验证码');
  await code.fill('00000');
  await button(page, '提交注销').click();
  await text(page, '验证码错误或已过期').click();
  await code.fill(await newestCode(platform.sink('sms')));
  await button(page, '提交注销').click();
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('确认要账号注销吗，注销后将不可恢复');
  await button(page, '取消').click();

  // The right code was typed once and is not typed again. It has to outlast both the cancelled
  // question and this refusal for the last attempt to succeed.
  await platform.fault({ path: DEFAULT_API.USER_ACCOUNT_LOG_OFF_APPLY, how: 'refuse', message: '系统繁忙' });
  await button(page, '提交注销').click();
  await button(page, '确定').click();
  await text(page, '系统繁忙').click();
  await button(page, '提交注销').click();
  await button(page, '确定').click();
  await expect(accountField(page)).toHaveValue('');
  // A closed account gets the same answer as a wrong password.
  await signIn(page, 'luyuan', 'Vuva2026');
  await expect(text(page, '账号或密码错误')).toBeVisible();
});

/** Shows the code of a computer to the scanner, as a picture of the album. */
async function scanComputer(page: Page) {
  // The computer is a second page in the same browser context, and it stays open while the phone's
  // page goes on.
  const computer = await page.context().newPage();
  await computer.goto('/h5/computer');
  // Only the picture of the code is captured, as an image in memory, which is then handed to the
  // file chooser; no camera is involved.
  const code = await computer.getByRole('img', { name: '登录二维码' }).screenshot();
  await openScreen(page, 'ScanImage');
  const asked = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  await (await asked).setFiles({ name: 'code.png', mimeType: 'image/png', buffer: code });
  // A locator is returned rather than a text, so the caller can watch the status go on from
  // scanned to signed in or cancelled.
  return computer.getByRole('status');
}

test('a scanned code signs in at the computer, or says there that the user would not', async ({ openAs }) => {
  const page = await openAs('luyuan');
  const first = await scanComputer(page);
  await expect(first).toHaveText('陆远已扫描，请在手机上确认登录');
  await button(page, '授权登录').click();
  await expect(text(page, '授权成功')).toBeVisible();
  await expect(first).toHaveText('陆远已登录');
  await expect(page.getByRole('tablist').last()).toBeVisible();

  const second = await scanComputer(page);
  await expect(second).toHaveText(/已扫描/);
  await button(page, '取消').click();
  await expect(second).toHaveText('陆远已取消登录');
  await expect(page.getByRole('tablist').last()).toBeVisible();
});

test('a code that the platform refuses leads back to the scanner, and signs nobody in', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  // Armed before the scan, because the code is reported as soon as the picture has been read.
  await platform.fault({ path: '/oauth/code/scan', how: 'refuse', message: '二维码已失效' });
  await scanComputer(page);
  await expect(page.getByRole('alertdialog')).toContainText('二维码已失效');
  await expect(page.getByRole('button', { name: '授权登录' })).toBeDisabled();
  await button(page, '确认').click();
  await expect(button(page, '相册')).toBeVisible();
});

test('a reported problem reaches the administrators, and is not lost on the way back', async ({
  openPhone,
  platform,
}) => {
  const { page } = await openPhone('luyuan');
  await openScreen(page, 'ProblemFeedback', { roleCode: '040', roleName: '经纪人' });
  await button(page, '提交').click();
  await expect(text(page, '还未选择问题类型')).toBeVisible();
  // The notice goes away by itself; the test waits for that before filling in the form.
  await expect(text(page, '还未选择问题类型')).toBeHidden();
  await page.getByRole('checkbox', { name: '加载缓慢' }).click();
  await page.getByRole('textbox', { name: '问题描述' }).fill('地图找房打开很慢');
  // Leaving with unsent input raises a question. Cancelling it must keep the ticked type and the
  // description, which are not entered again before the report is sent.
  await button(page, '返回').click();
  await expect(text(page, '确认退出当前页面吗？')).toBeVisible();
  await button(page, '取消').click();
  const asked = page.waitForEvent('filechooser');
  // The label goes on after these words, so only its beginning is matched.
  await button(page, /^上传照片/).click();
  await button(page, '相册').click();
  const photo = await readFile('src/images/logo.png');
  await (await asked).setFiles({ name: 'map.png', mimeType: 'image/png', buffer: photo });
  await expect(button(page, '查看第1张')).toBeVisible();

  await platform.fault({ path: DEFAULT_API.GET_FEEDBACK_SAVE, how: 'refuse', message: '系统繁忙' });
  await button(page, '提交').click();
  await text(page, '系统繁忙').click();
  await button(page, '提交').click();
  await expect(text(page, '保存成功')).toBeVisible();

  // The report is looked for on another user's phone. The pattern fixes type, description, sender
  // and role, and leaves open what follows them.
  const { page: office } = await openPhone('yezhiqiu');
  await openScreen(office, 'MessageList', { title: '系统消息', typeId: '1' });
  await expect(text(office, /^【加载缓慢】地图找房打开很慢（陆远，经纪人，/)).toBeVisible();
});
