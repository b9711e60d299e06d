/*
 * Follows the unread counts through the message centre: on the bottom tab, on the tabs of the
 * centre and on single entries. Most tests note a count, read or open something, sometimes with a
 * refused request in between, and compare the count again. Accessible names carry the state, as in
 * "通知，8条待处理" or a name ending in "，未读", so they serve both for finding and for checking. Because
 * count() does not wait, a list must have settled before it is counted.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { expect, openScreen, openTab, test } from './app';

/** One of the pages of the message centre, by its name in the header. */
const pageNamed = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) }).last();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('reading all system messages empties every badge, and a refusal leaves them', async ({ openAs, platform }) => {
  const page = await openAs('jiangxin');
  await openTab(page, '消息');
  // The tab keeps the plain accessible name 消息 while its text also holds the number, so it is
  // found by the name and checked by the text.
  const tab = page.getByRole('tablist').last().getByRole('tab', { name: '消息', exact: true });
  await expect(tab).toHaveText(/^消息\d+$/);
  const notices = pageNamed(page, '通知');
  await expect(notices).toHaveAccessibleName('通知，8条待处理');
  await notices.click();
  const houses = button(page, '房源消息，6条未读');
  await expect(houses).toBeVisible();

  // The first try is refused and must leave the badges as they were; the second one goes through.
  await platform.fault({ path: '/message/read/all', how: 'refuse', message: '系统繁忙' });
  await button(page, '全部已读').click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await expect(houses).toBeVisible();

  await button(page, '全部已读').click();
  // A string is compared with the whole name, so this passes only when the count has gone from it.
  await expect(notices).toHaveAccessibleName('通知');
  await expect(button(page, '房源消息')).toBeVisible();
  // One digit may remain, since the tab can count more than the notices.
  await expect(tab).toHaveText(/^消息\d?$/);
});

test('a message that cannot be marked as read is shown all the same, and asked for once', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('jiangxin');
  // Fifty refusals outlast the test, so a repeated request would be refused as well and would show
  // up in marks.
  await platform.fault({ path: DEFAULT_API.POST_HAS_READ, how: 'refuse', message: '系统繁忙', times: 50 });
  let marks = 0;
  page.on('request', (request) => {
    if (request.url().endsWith(DEFAULT_API.POST_HAS_READ)) marks += 1;
  });
  await openScreen(page, 'MessageList', { title: '房源消息', typeId: '2' });
  const unread = page.getByRole('button', { name: /，未读$/ });
  // The first that was read follows all that were not.
  await expect(page.getByRole('button', { name: '实勘完成', exact: true }).first()).toBeVisible();
  const count = await unread.count();

  const refused = page.waitForResponse((response) => response.url().endsWith(DEFAULT_API.POST_HAS_READ));
  await unread.first().click();
  await refused;
  await button(page, '返回').last().click();
  // The message was shown, yet it still counts as unread because the server did not record it.
  await expect(unread).toHaveCount(count);
  // Gives a belated repeat the chance to go out before the requests are counted.
  await page.waitForLoadState('networkidle');
  expect(marks).toBe(1);
});

test('all badges show the same number, also when one of them cannot ask for it', async ({ openAs, platform }) => {
  const page = await openAs('chenjingyi');
  await openTab(page, '消息');
  const tab = page.getByRole('tablist').last().getByRole('tab', { name: '消息', exact: true });
  // "消息14" gives 14.
  const onTab = async () => Number((await tab.textContent())?.replace('消息', ''));
  const notices = pageNamed(page, '通知');
  await expect(notices).toHaveAccessibleName('通知，11条待处理');
  await expect.poll(onTab).toBeGreaterThanOrEqual(11);
  const before = await onTab();

  await openScreen(page, 'MessageList', { title: '房源消息', typeId: '2' });
  // The refusal meets the next request for the count, after six messages have been read. The
  // notices must still fall from 11 to 5 and the tab by the same six, for example from 14 to 8.
  await platform.fault({ path: DEFAULT_API.GET_UNREAD_COUNT, how: 'refuse' });
  await button(page, '全部已读').last().click();
  await expect(page.getByRole('button', { name: /，未读$/ })).toHaveCount(0);
  await button(page, '返回').last().click();
  await expect(notices).toHaveAccessibleName('通知，5条待处理');
  await expect.poll(onTab).toBe(before - 6);
});

test('the message centre counts what waits for approval, finds it, and begins anew when opened again', async ({
  openAs,
}) => {
  const page = await openAs('jiangxin');
  await expect(page.getByRole('tablist')).toBeVisible();
  await openScreen(page, 'MessageCategory');
  const approvals = pageNamed(page, '审批');
  await expect(approvals).toHaveAccessibleName(/^审批，\d+条待处理$/);
  await approvals.click();
  await page.getByRole('tab', { name: '待处理', exact: true }).click();
  await button(page, '搜索').click();
  await page.getByPlaceholder('搜索审批内容、类型或申请人').fill('满五');
  await expect(page.getByText(/申请“满五唯一”标签/)).toHaveCount(1);
  await expect(page.getByText(/委托书备案/)).toHaveCount(0);
  // The search narrows the list but must leave the count of waiting approvals on the tab.
  await expect(approvals).toHaveAccessibleName(/^审批，\d+条待处理$/);

  await button(page, '返回').click();
  await openScreen(page, 'MessageCategory');
  // The centre was left on 审批 and must open on 聊天 again.
  await expect(pageNamed(page, '聊天')).toHaveAttribute('aria-selected', 'true');
});

test('a private letter that was opened no longer counts as unread', async ({ openAs }) => {
  const page = await openAs('chenjingyi');
  await expect(page.getByRole('tablist')).toBeVisible();
  await openScreen(page, 'MessagePrivateLetterList');
  await page.getByRole('tab', { name: '我收到的' }).click();
  await button(page, '状态').click();
  await page.getByRole('radio', { name: '未读' }).click();
  await button(page, '确定').click();
  const unread = page.getByRole('button', { name: /，未读$/ });
  // Waits until the filter has taken effect. An empty list would satisfy this too, hence the wait
  // for an unread letter that follows.
  await expect(page.getByRole('button', { name: /，已读$/ })).toHaveCount(0);
  await expect(unread.first()).toBeVisible();
  const count = await unread.count();
  await unread.first().click();
  await expect(page.getByText('私信内容')).toBeVisible();
  await button(page, '返回').last().click();
  // The opened letter is now read and drops out of the filtered list.
  await expect(unread).toHaveCount(count - 1);
});
