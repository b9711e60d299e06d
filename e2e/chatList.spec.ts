/*
 * Works the chat list with the mouse and reads the outcome from the store. Three groups are first
 * created through the app's own actions, since the list is what is tested and not the creation.
 * Then a row is pinned and unpinned, another is deleted, and a cut connection is restored from the
 * list. At the end the deleted chat is opened from the group list, which must bring it back.
 */
import type { Page } from '@playwright/test';
import type { imActions } from '@/im/imActions';
import type { imGroupActions } from '@/im/imGroupActions';
import type { appStore } from '@/store/appStore';
import { expect, openScreen, test } from './app';

declare const app: { appStore: typeof appStore; chat(): Promise<typeof imActions & typeof imGroupActions> };

/**
 * A pinned chat gets a suffix, so one list of strings shows both order and pinning: a group with
 * top set to 1 reads as 周末带看 置顶.
 */
const chatNames = (page: Page) =>
  page.evaluate(() => app.appStore.getState().im.sessionIdList.map(({ name, top }) => (top ? `${name} 置顶` : name)));

/** Moves a row to the left by the mouse, and presses what comes to light. */
async function pressBehind(page: Page, name: string, button: string) {
  const row = page.locator('[data-row]').filter({ has: page.getByText(name, { exact: true }) });
  const { x, y, width } = (await row.boundingBox())!;
  // The drag starts 20 pixels inside the right edge and ends 180 pixels further left. It goes in
  // ten steps because a gesture is recognised by a series of moves, which a single jump would not
  // give.
  await page.mouse.move(x + width - 20, y + 30);
  await page.mouse.down();
  await page.mouse.move(x + width - 200, y + 30, { steps: 10 });
  await page.mouse.up();
  await row.getByRole('button', { name: button, exact: true }).click();
}

test('chats are pinned, deleted and opened, and a lost connection is made anew', async ({ openAs, platform }) => {
  const page = await openAs('hanxue');
  await page.waitForFunction(() => 'app' in window && app.appStore.getState().im.imIsConnected);
  // Groups take their members by public id, not by login name.
  const sunyue = String((await platform.session('sunyue')).publicId);
  await page.evaluate(async (member) => {
    const { createImGroupSession } = await app.chat();
    for (const name of ['周末带看', '钥匙交接', '新人培训'])
      await app.appStore.dispatch(createImGroupSession({ name, avatar: '', memberAccounts: [member] }));
  }, sunyue);
  await openScreen(page, 'MessageCategory');

  await pressBehind(page, '周末带看', '置顶');
  // Only the entry at index 0 is compared, so the order of the other chats does not matter.
  await expect.poll(() => chatNames(page)).toMatchObject({ 0: '周末带看 置顶' });
  await pressBehind(page, '周末带看', '取消置顶');
  await expect.poll(() => chatNames(page)).toMatchObject({ 0: '周末带看' });

  await pressBehind(page, '钥匙交接', '删除');
  await page.getByRole('alertdialog').getByRole('button', { name: '删除' }).click();
  await expect.poll(() => chatNames(page)).not.toContain('钥匙交接');

  // Sent by the test and not by the page, so the app learns of the loss only through its
  // connection.
  await fetch(`${platform.origin}/control/cut`, { method: 'POST', body: JSON.stringify({ loginName: 'hanxue' }) });
  await page.getByRole('button', { name: '立即登录' }).click();
  await expect(page.getByRole('button', { name: '立即登录' })).toBeHidden();

  await openScreen(page, 'ImMyGroupList');
  // Deleting removed the chat from the list but left the group, so it is still found here.
  await page.getByRole('button', { name: '钥匙交接' }).last().click();
  await expect(page.getByPlaceholder('发送消息给TA').last()).toBeVisible();
  await expect.poll(() => chatNames(page)).toContain('钥匙交接');
});
