/*
 * Takes a group through its life on the app's screens and compares what they show with the chat
 * state in the store. The first test lets creation fail at two stages, the create request and the
 * lookup of the new conversation, and requires that trying again after the second does not create
 * another group. The second test keeps the lookup failing across a reload and expects the notice
 * of creation once the chat can at last be opened.
 */
import type { Page } from '@playwright/test';
import type { appStore } from '@/store/appStore';
import { expect, openScreen, openTab, test } from './app';

declare const app: { appStore: typeof appStore };

const chatOf = (page: Page) => page.evaluate(() => app.appStore.getState().im);
const answer = (page: Page, text: string) =>
  page.getByRole('alertdialog').getByRole('button', { name: text, exact: true }).click();
/**
 * Screens opened earlier can still be in the document with a button of the same name, so the last
 * match is taken, which belongs to the screen on top.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const choose = (page: Page, name: string) => page.getByRole('checkbox', { name }).last().click();

test('a group is created, renamed, pinned, gains and loses members, and is left', async ({ openAs, platform }) => {
  const page = await openAs('caominghui');
  await page.waitForFunction(() => 'app' in window && app.appStore.getState().im.imIsConnected);

  await openScreen(page, 'ImSelectContactList');
  await expect(page.getByRole('button', { name: '完成' })).toBeDisabled();
  await choose(page, '白鹿鸣');
  await press(page, '完成');
  await page.getByPlaceholder('请输入4-20个字符').fill('周末带看');
  await press(page, '添加成员');
  await choose(page, '曹昊天');
  await choose(page, '曹丽娜');
  await press(page, '完成');
  await press(page, '移除成员');
  await choose(page, '白鹿鸣');
  await press(page, '移除');
  await answer(page, '确认');
  // The maker counts as a member: with 曹昊天 and 曹丽娜 he makes three after 白鹿鸣 was taken out.
  await expect(page.getByText('群成员(3)')).toBeVisible();
  await platform.fault({ path: '/conversation/group/create', how: 'refuse', message: '服务繁忙' });
  await press(page, '创建群聊');
  await expect(page.getByText('服务繁忙')).toBeVisible();
  // From here the create request succeeds and only the lookup after it fails, answered in the
  // browser without reaching the server. The group then exists although its chat could not be
  // opened.
  await page.route('**/conversation/info', (route) => route.fulfill({ json: { code: -1, errorMsg: '请稍后再试' } }));
  await press(page, '创建群聊');
  await expect(page.getByText('请稍后再试')).toBeVisible();
  await page.unroute('**/conversation/info');
  // Listening starts before the third press, which has to open the group already made. The flag
  // stays true once set, and it is read after the chat has opened, when a second create request
  // would have gone out.
  let isMadeTwice = false;
  page.on('request', (request) => {
    isMadeTwice ||= request.url().endsWith('/group/create');
  });
  await press(page, '创建群聊');
  await expect.poll(async () => (await chatOf(page)).sessionInfo.name).toBe('周末带看');
  expect(isMadeTwice).toBe(false);
  await expect(page.getByText('曹明辉创建了群聊').locator('visible=true')).toBeVisible();

  const { conversationId = '' } = (await chatOf(page)).sessionInfo;
  // Reads the store anew at each call and gives undefined when the conversation is not in the
  // list, which is what the poll after leaving the group waits for.
  const listed = async () =>
    (await chatOf(page)).sessionIdList.find((conversation) => conversation.conversationId === conversationId);
  await press(page, '设置');
  await expect(page.getByText('查看更多群成员(3)')).toBeVisible();

  await press(page, '设置群名');
  // Four characters with the spaces but two without them. The refusal shows that the length is
  // taken after trimming.
  await page.getByPlaceholder('请输入4-20个字符').last().fill(' 周日 ');
  await press(page, '保存');
  await expect(page.getByText('群名不低于4个字符')).toBeVisible();
  await page.getByPlaceholder('请输入4-20个字符').last().fill('周日带看');
  await press(page, '保存');
  // The text of this button is its label followed by the current name, so the new name is checked
  // together with the label.
  await expect(page.getByRole('button', { name: '设置群名' })).toHaveText('设置群名周日带看');

  const pin = page.getByRole('switch', { name: '置顶聊天' });
  await pin.click();
  await expect(pin).toBeChecked();
  expect(await listed()).toMatchObject({ name: '周日带看', top: 1 });
  expect(await listed()).not.toHaveProperty('members');

  await press(page, '添加成员');
  // Someone already in the group cannot be chosen again, and without a new choice there is nothing
  // to complete.
  await expect(page.getByRole('checkbox', { name: '曹昊天' }).last()).toBeDisabled();
  await expect(page.getByRole('button', { name: '完成' }).last()).toBeDisabled();
  await choose(page, '白鹿鸣');
  await press(page, '完成');
  await expect(page.getByText('查看更多群成员(4)')).toBeVisible();
  // The pin has to outlast the reload of the group's data that a change of members brings.
  await expect(pin).toBeChecked();

  await press(page, '移除成员');
  await choose(page, '曹丽娜');
  await press(page, '移除');
  await answer(page, '确认');
  await expect(page.getByText('查看更多群成员(3)')).toBeVisible();

  await openScreen(page, 'ImMyGroupList');
  await press(page, '周日带看');
  await expect(page.getByPlaceholder('发送消息给TA').last()).toBeVisible();
  await press(page, '设置');
  await press(page, '退出群聊');
  await answer(page, '确认');
  await expect.poll(listed).toBeUndefined();
  await expect(page.getByText('群设置')).toBeHidden();
});

test('a group whose maker could not open it is announced when he does, also after a new start', async ({ openAs }) => {
  const page = await openAs('caominghui');
  // The page may not have set app yet, so its presence is tested first; reading it straight away
  // would throw.
  const isConnected = () => page.waitForFunction(() => 'app' in window && app.appStore.getState().im.imIsConnected);
  await isConnected();
  await openScreen(page, 'ImSelectContactList');
  await choose(page, '曹昊天');
  await choose(page, '曹丽娜');
  await press(page, '完成');
  await page.getByPlaceholder('请输入4-20个字符').fill('晚上带看');
  // The route belongs to the page and not to the loaded document, so it goes on refusing the
  // lookup after the reload below.
  await page.route('**/conversation/info', (route) => route.fulfill({ json: { code: -1, errorMsg: '请稍后再试' } }));
  await press(page, '创建群聊');
  await expect(page.getByText('请稍后再试')).toBeVisible();

  await page.reload();
  await isConnected();
  await openTab(page, '消息');
  const row = page.getByText('晚上带看').locator('visible=true');
  // The first opening still meets the refused lookup. Only the second, after unroute, can bring
  // the notice.
  await row.click();
  await expect(page.getByPlaceholder('发送消息给TA')).toBeVisible();
  await page.unroute('**/conversation/info');
  await page.goBack();
  // Just after a chat was left the list takes no tap.
  await expect(async () => {
    await row.click({ timeout: 1000 });
    await expect(page.getByText('曹明辉创建了群聊').locator('visible=true')).toHaveCount(1, { timeout: 3000 });
  }).toPass();
});
