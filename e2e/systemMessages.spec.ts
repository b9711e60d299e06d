/*
 * Checks how messages are counted, marked as read, searched and opened. The counts behind the
 * badges are taken from the replies of the platform, so countsSeen has to be attached before the
 * first screen opens. The two tests that mark messages as read use different users, because both
 * expect the full number of unread ones at the start. New messages are brought about by ending an
 * approval on the platform.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { expect, openScreen, openTab, test } from './app';

const houses = { title: '房源消息', typeId: '2' };
/** So many messages about houses are new when the day begins. */
const UNREAD = 6;
/**
 * An unread message says so at the end of its accessible name. Once it is read the ending is gone,
 * and the count of matches falls by one.
 */
const unread = (page: Page) => page.getByRole('button', { name: /，未读$/ });
const back = (page: Page) => page.getByRole('button', { name: '返回' }).last().click();

/** Answers of the platform to the counts that the badges show. */
function countsSeen(page: Page) {
  // The array is returned empty and filled as replies arrive, so callers poll it; its last element
  // is the newest count.
  const counts: number[] = [];
  page.on('response', async (response) => {
    if (response.url().endsWith(DEFAULT_API.GET_UNREAD_COUNT)) counts.push((await response.json()).data);
  });
  return counts;
}

test('a message that was read is marked so everywhere, and names its house as a link', async ({ openAs }) => {
  const page = await openAs('tangjiahui');
  const counts = countsSeen(page);
  await openScreen(page, 'MessageList', houses);
  await expect(unread(page)).toHaveCount(UNREAD);
  await expect.poll(() => counts.length).toBeGreaterThan(0);
  // The starting point is what the platform reported, not UNREAD. Only the difference matters: one
  // message read must lead to total - 1.
  const total = counts[0];

  await page.getByRole('button', { name: '实勘完成，未读' }).first().click();
  await expect(page.getByRole('link', { name: /^(SZ|ZL)\d+$/ })).toBeVisible();
  await expect.poll(() => counts.at(-1)).toBe(total - 1);
  await back(page);
  await expect(unread(page)).toHaveCount(UNREAD - 1);
});

test('a category is marked read as a whole, unless the platform refuses', async ({ openAs, platform }) => {
  const page = await openAs('huajunjie');
  const counts = countsSeen(page);
  await openScreen(page, 'MessageList', houses);
  await expect(unread(page)).toHaveCount(UNREAD);

  // The path ends in 2, the typeId of houses, so the refusal concerns the marking of this
  // category.
  await platform.fault({ path: `${DEFAULT_API.GET_LIST_ALLREAD}/2`, how: 'refuse', message: '稍后再试' });
  await page.getByRole('button', { name: '全部已读' }).click();
  await expect(page.getByText('稍后再试')).toBeVisible();
  await expect(unread(page)).toHaveCount(UNREAD);

  // Read after the refusal, so that the drop expected below can come only from the second attempt.
  const total = counts.at(-1) ?? 0;
  await page.getByRole('button', { name: '全部已读' }).click();
  await expect(unread(page)).toHaveCount(0);
  await expect.poll(() => counts.at(-1)).toBeLessThan(total);
});

test('messages are found by words once one pauses typing, or by their whole title', async ({ openAs }) => {
  const page = await openAs('dongxinyi');
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith(DEFAULT_API.POST_MESSAGE_SEARCH)) asked.push(request.postDataJSON().keyword);
  });
  await openScreen(page, 'MessageSearch');
  const field = page.getByPlaceholder(/搜索消息/);
  // With 30 ms between the keys there is no pause until the fourth character, so one request with
  // the whole word is expected and none for its beginnings.
  await field.pressSequentially('流程审批', { delay: 30 });
  await expect(page.getByText('流程审批上线')).toBeVisible();
  expect(asked).toEqual(['流程审批']);

  // 流程审批 is just the start of the title 流程审批上线. With exact matching it finds nothing, and the full
  // title finds the message.
  await page.getByRole('checkbox', { name: /精确匹配/ }).click();
  await expect(page.getByText(/没有找到/)).toBeVisible();
  await field.fill('流程审批上线');
  await page.getByRole('button', { name: /^流程审批上线/ }).click();
  await expect(page.getByText('系统消息').last()).toBeVisible();

  await page.getByRole('link', { name: '点击查看' }).click();
  await expect(page.getByRole('heading', { name: '流程审批' })).toBeVisible();
});

test('a message that cannot be had leaves its screen usable', async ({ openAs }) => {
  const page = await openAs('dongxinyi');
  await openScreen(page, 'MessageDetail', { title: '房源消息', id: 'gone' });
  await expect(page.getByText('消息不存在或已删除')).toBeVisible();
  await back(page);
  await expect(page.getByText('房源消息')).toBeHidden();
});

test('a message that comes is counted on the next tab, and leads to its house, also in the data bank', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('guchen');
  // The exact name matches although the text ends in a digit: the number is shown on the tab but
  // is not part of its accessible name.
  const message = page.getByRole('tablist').last().getByRole('tab', { name: '消息', exact: true });
  await expect(message).toHaveText(/\d$/);
  // Stripping everything but digits leaves the count: a text of 消息 and 5 gives 5, and the tab must
  // later end in 6.
  const before = Number((await message.innerText()).replace(/\D/g, ''));
  await platform.endApproval('guchen', { type: 4 });
  await openTab(page, '房源');
  await expect(message).toHaveText(new RegExp(`${before + 1}$`));

  await openScreen(page, 'MessageList', { title: '系统消息', typeId: '1' });
  await page.getByRole('button', { name: '审批通过提醒（资料盘），未读' }).click();
  const link = page.getByRole('link', { name: /^SZ\d+$/ });
  // The code is remembered before the link is followed, to prove that the link leads to this very
  // house.
  const code = await link.innerText();
  await link.click();
  await expect(page.getByText(`房源编号：${code}`)).toBeVisible();
  await expect(page.getByRole('button', { name: '转在售' })).toBeVisible();
});
