/*
 * Tests the frame around the screens: the tabs of a role, the gate that shuts users out, update
 * offers, mini-programs, the launch page, the identity request and the customer service button.
 * Most tests follow one pattern: platform changes something on the server, comeBack makes the app
 * look again, and the page is checked for the result. Without comeBack or a reload the app would
 * have no cause to notice the change at that moment.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API, MID_API } from '@/core/api';
import { expect, openTab, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * A screen may draw tabs of its own, so the last tablist is taken for the bar of the app.
 */
const tabs = (page: Page) => page.getByRole('tablist').last().getByRole('tab');
const accountField = (page: Page) => page.getByPlaceholder('请输入登录账号');
/** The app comes back to the foreground. */
const comeBack = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

test('every role has its own tabs, and a tab keeps what it showed while others show', async ({ openAs, platform }) => {
  const page = await openAs('suxiaoman');
  // The list fixes number and order of the tabs, seven here. Patterns instead of plain strings let
  // a tab carry further text, such as a count.
  await expect(tabs(page)).toHaveText([/首页/, /直播/, /创作/, /跟进/, /排班/, /消息/, /我的/]);

  await openTab(page, '我的');
  await expect(button(page, '设置')).toBeVisible();
  await openTab(page, '首页');
  await expect(button(page, '设置')).toBeHidden();
  await openTab(page, '消息');
  // The tap on the tab is reported separately, so the platform's list is asked until the entry has
  // arrived.
  await expect
    .poll(() => platform.sink('analytics'))
    .toContainEqual(expect.objectContaining({ action: 'dibu-xiaoxi' }));

  await openTab(page, '我的');
  await button(page, '设置').click();
  await button(page, '退出登录').click();
  await button(page, '确定').click();
  await expect(accountField(page)).toBeVisible();
});

test('the gate closes when the app is refused and opens again; changed rights lead to a new sign-in', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('qiansiyu');
  await expect(tabs(page).first()).toBeVisible();

  // The value works against its name: false shuts the user out and true lets him in again.
  await platform.setRight('qiansiyu', 'RoleLoginDisabled', false);
  await comeBack(page);
  await expect(page.getByText('暂无权限，请联系管理员')).toBeVisible();
  await expect(button(page, '切换角色')).toBeVisible();
  await platform.setRight('qiansiyu', 'RoleLoginDisabled', true);
  await comeBack(page);
  await expect(tabs(page).first()).toBeVisible();

  // A failed request for the rights closes the gate as well, but with a message of its own.
  await platform.fault({ path: DEFAULT_API.GET_AUTHENTICATE, how: 'refuse' });
  await comeBack(page);
  await expect(page.getByText('系统异常，正在维护中')).toBeVisible();

  // This right does not shut the app. That it differs from what the session began with is enough
  // to end the session.
  await platform.setRight('qiansiyu', 'tabbercustomer', false);
  await comeBack(page);
  await expect(page.getByText('权限变更，请重新登录')).toBeVisible();
  await expect(accountField(page)).toBeVisible();
});

test('a new version is offered on every return, until it is declined', async ({ openAs, platform }) => {
  // Released before the app starts, so the offer is already there when it opens.
  await platform.release({ version: '3.10.0', memo: '地图找房更快了' });
  const page = await openAs('luyuan');
  const offer = page.getByRole('alertdialog', { name: '发现新版本V3.10.0' });
  await expect(offer).toContainText('地图找房更快了');
  await comeBack(page);
  // The return must not stack a second offer on the one still open.
  await expect(offer).toHaveCount(1);
  await button(page, '暂不更新').click();
  await comeBack(page);
  await expect(offer).toHaveCount(0);

  // The number is the one just declined. A forced release has to be shown all the same, and
  // without a button to decline it.
  await platform.release({ version: '3.10.0', force: true });
  await page.reload();
  await expect(button(page, '立即更新')).toBeVisible();
  await expect(button(page, '暂不更新')).toHaveCount(0);
  // Puts a lower version back, so that the forced release does not outlast this test.
  await platform.release({ version: '3.4.12', force: false });
});

test('a mini-program opens once its package is there, and closes with the session', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await platform.fault({ path: '/fetch/xcx/package/quotation-mini', how: 'refuse' });
  await page.getByText('Pelqo行情', { exact: true }).first().click();
  await expect(page.getByText('部署失败')).toBeVisible();
  // The failure notice goes away by itself, and a second tap has to try the package again.
  await expect(page.getByText('部署失败')).toBeHidden();

  await page.getByText('Pelqo行情', { exact: true }).first().click();
  // In a browser this text takes the place of the running program, so its presence means open and
  // its absence closed.
  const program = page.getByText('需在支持小程序的手机上打开');
  await expect(program).toBeVisible();

  // Another password version makes the session invalid at the next return, and the open program
  // has to go with it. The last line sets the version back.
  await platform.setAccount('luyuan', { passwordVersion: 2 });
  await comeBack(page);
  await expect(accountField(page)).toBeVisible();
  await expect(program).toHaveCount(0);
  await platform.setAccount('luyuan', { passwordVersion: 1 });
});

test('the launch page of the server comes first, and never again after the sign-in', async ({ page }) => {
  // The answer is made up in the browser, and must be in place before the page loads. Its data
  // field is a string that holds JSON, hence the stringify inside the json option.
  await page.route(`**${MID_API.SKIN}/**`, (route) =>
    route.fulfill({ json: { code: 0, data: JSON.stringify({ switch: true, launchSwitch: true }) } }),
  );
  await page.goto('/');
  await button(page, '同意').click();
  await page.getByRole('button', { name: '跳过' }).click();
  await accountField(page).fill('luyuan');
  await page.getByPlaceholder('请输入登录密码').fill('Vuva2026');
  await page.getByRole('checkbox').click();
  await button(page, '登录').click();
  // A click waits until nothing covers its target, so a launch page shown again after the sign-in
  // would stop the test here or at the tab below.
  await page.getByRole('dialog', { name: '月度荣誉榜' }).getByRole('button', { name: '关闭' }).click();
  await openTab(page, '我的');
  await expect(button(page, '设置')).toBeVisible();
});

test('whoever has not proved his identity is asked to, but not before the closed gate', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('panlei');
  await expect(button(page, '立即认证')).toBeVisible();
  await platform.setRight('panlei', 'RoleLoginDisabled', false);
  await comeBack(page);
  await expect(button(page, '切换账号')).toBeVisible();
  // While the gate is closed the request for identification has to give way; it returns once the
  // right is set back.
  await expect(button(page, '立即认证')).toHaveCount(0);
  await platform.setRight('panlei', 'RoleLoginDisabled', true);
  await comeBack(page);
  await button(page, '立即认证').click();
  await expect(page.getByText('请先完成个人实名认证')).toHaveCount(0);
});

test('the customer service makes way by itself, and is within reach at the edge', async ({ openAs }) => {
  const page = await openAs('luyuan');
  const { width } = page.viewportSize()!;
  const service = button(page, '联系客服');
  // Measures how far the button reaches in from the right edge. In a viewport 390 wide, x = 340
  // gives 50 and x = 380 gives 10.
  const inSight = async () => width - (await service.boundingBox())!.x;
  // First the button must be seen well inside, more than 40 pixels, and then withdrawn to less
  // than 13, with no action in between.
  await expect.poll(inSight).toBeGreaterThan(40);
  await expect.poll(inSight).toBeLessThan(13);

  const { y, height } = (await service.boundingBox())!;
  // The middle of the withdrawn button may lie outside the viewport, where an ordinary click would
  // aim. The point 6 pixels from the edge is meant to fall on the strip still showing.
  await page.mouse.click(width - 6, y + height / 2);
  await expect(page.getByText('在线', { exact: true })).toBeInViewport({ ratio: 1 });
});
