/*
 * Tests the conversation screen between two phones. Chats are opened through the store action and
 * then worked by hand: typing, emoji, pictures, drafts, scrolling and the offer of a house. One
 * phone's screen is the proof of what the other has sent. Where a test needs a long history or a
 * further page of messages, it goes to the database or the store directly.
 */
import type { Page } from '@playwright/test';
import type { imActions } from '@/im/imActions';
import type * as database from '@/im/imDatabase';
import type { appStore } from '@/store/appStore';
import { expect, test } from './app';

declare const app: {
  appStore: typeof appStore;
  chat(): Promise<typeof imActions & { database: typeof database }>;
};

/** As every screen does that offers a chat with a person. */
async function openChatWith(page: Page, account: string, house?: object) {
  // Only one argument can be handed to evaluate, so account and house travel as a pair. Without a
  // house the third argument of the action is undefined.
  await page.evaluate(
    async ([userId, offered]) => {
      const { createImSession } = await app.chat();
      await app.appStore.dispatch(createImSession({ userId, name: '' }, undefined, offered as never));
    },
    [account, house] as const,
  );
  // The later steps type at once, so the screen has to stand before this returns. inputOf is
  // declared further down, which works because it is read only when a test calls this function.
  await expect(inputOf(page)).toBeVisible();
}

const inputOf = (page: Page) => page.getByPlaceholder('发送消息给TA');
const send = (page: Page) => page.getByRole('button', { name: '发送', exact: true }).click();
const leave = (page: Page) => page.getByRole('button', { name: '返回' }).last().click();
/**
 * Limited to rows of a list, so the same words in the input or a notice do not count as a message.
 */
const messageOf = (page: Page, text: string) => page.locator('[data-row]').getByText(text, { exact: true });

test('two colleagues write to each other, and no letter is lost', async ({ openPhone }) => {
  const writer = await openPhone('majun');
  const reader = await openPhone('xiewanqing');
  await openChatWith(writer.page, reader.account);
  await openChatWith(reader.page, writer.account);

  // Typed key by key, unlike fill, which sets the whole value at once. Only this way would a
  // letter lost between two key presses show.
  await inputOf(writer.page).pressSequentially('湖滨花园那套明天能看吗');
  await send(writer.page);
  await expect(inputOf(writer.page)).toHaveValue('');
  await expect(messageOf(reader.page, '湖滨花园那套明天能看吗')).toBeVisible();
  // The other phone has this conversation open, so the message is read without any further step
  // there.
  await expect(writer.page.getByText('已读', { exact: true })).toBeVisible();

  await inputOf(reader.page).fill('可以上午');
  await reader.page.getByRole('button', { name: '表情' }).click();
  await reader.page.getByText('😀', { exact: true }).click();
  await reader.page.getByText('😃', { exact: true }).click();
  // Deletes the second emoji whole. It takes two UTF-16 units, and removing just one would leave a
  // broken character behind the first emoji.
  await reader.page.getByText('删除', { exact: true }).click();
  await expect(inputOf(reader.page)).toHaveValue('可以上午😀');
  await send(reader.page);
  await expect(messageOf(writer.page, '可以上午😀')).toBeVisible();

  await writer.page.getByRole('button', { name: '更多' }).click();
  // The wait starts before the press, because a chooser that opens earlier would be missed.
  const asked = writer.page.waitForEvent('filechooser');
  await writer.page.getByRole('button', { name: '图片' }).click();
  await (await asked).setFiles('src/images/logo.png');
  await reader.page.locator('[data-row]').getByLabel('图片').click();
  await expect(reader.page.getByText('1/1')).toBeVisible();

  // This text is not sent. It has to be back in the input after the chat was left and opened anew.
  await inputOf(writer.page).pressSequentially('那我十点');
  await leave(writer.page);
  await openChatWith(writer.page, reader.account);
  await expect(inputOf(writer.page)).toHaveValue('那我十点');
  await expect(messageOf(writer.page, '可以上午😀')).toBeVisible();
});

test('the list stays where it is read while messages come before and after', async ({ openPhone }) => {
  const { page, account } = await openPhone('gaozixuan');
  const other = await openPhone('tangwei');
  await openChatWith(other.page, account);
  await openChatWith(page, other.account);
  // Writes a history straight into the database. The rows are one second apart and begin 10000
  // seconds ago, so row 99 is the newest of them and still older than anything written from now
  // on.
  await page.evaluate(async () => {
    const { database } = await app.chat();
    const { conversationId = '', conversationType = 'PRIVATE' } = app.appStore.getState().im.sessionInfo;
    const rows = Array.from({ length: 100 }, (_, index) => ({
      conversationId,
      content: `第 ${index} 条`,
      id: `old-${index}`,
      msgId: `old-${index}`,
      createTime: Date.now() - 1e7 + index * 1000,
      userId: 'x',
      flag: '1',
      readStatus: 5 as const,
      messageType: 0,
      extraInfo: '',
    }));
    await database.insertLargeNumsToDbByConversationType(conversationType, rows as never);
  });
  // The rows went past the store, so the open chat does not know of them. Leaving and opening it
  // again makes it read them.
  await leave(page);
  await openChatWith(page, other.account);
  await expect(messageOf(page, '第 99 条')).toBeInViewport();

  await messageOf(page, '第 99 条').hover();
  // Scrolls away from the newest message, so that rows can be added on both sides of the one being
  // read.
  await page.mouse.wheel(0, -900);
  const read = messageOf(page, '第 85 条');
  await expect(read).toBeInViewport();
  const place = (await read.boundingBox())?.y;

  const loaded = await page.evaluate(async () => {
    const { getConversationMsg } = await app.chat();
    const { imMsgArr, sessionInfo } = app.appStore.getState().im;
    await app.appStore.dispatch(getConversationMsg(sessionInfo.conversationId ?? ''));
    return app.appStore.getState().im.imMsgArr.length - imMsgArr.length;
  });
  // If no older messages had been loaded, the position check below would prove nothing about them.
  expect(loaded).toBeGreaterThan(0);
  await inputOf(other.page).fill('新消息');
  await send(other.page);
  // The newest message is at index 0. Waiting for it in the store keeps the measurement from being
  // taken before the list has changed.
  await page.waitForFunction(() => JSON.stringify(app.appStore.getState().im.imMsgArr[0]).includes('新消息'));
  // Polled, as the list may need a moment to settle. Less than two pixels of difference allows for
  // rounding.
  await expect.poll(async () => Math.abs(((await read.boundingBox())?.y ?? 0) - (place ?? 0))).toBeLessThan(2);

  await page.getByRole('button', { name: '回到最新消息' }).click();
  await expect(messageOf(page, '新消息')).toBeInViewport();
});

test('a house is offered, and a lost connection is seen and mended', async ({ openPhone }) => {
  const { page } = await openPhone('caominghui');
  const other = await openPhone('yuanhaoran');
  const house = { houseNo: '1', houseId: '1', houseType: 'PreOwnedList', houseName: '湖滨四季花园', houseDesc: '' };
  // The offer is handed over on opening and waits in the chat until its link is sent, so it must
  // still be there after the failed attempt without a connection.
  await openChatWith(page, other.account, { ...house, housePrice: '428万' });

  await page.evaluate(() =>
    fetch('/control/cut', { method: 'POST', body: JSON.stringify({ loginName: 'caominghui' }) }),
  );
  await expect(page.getByText('您当前处于未登录状态，')).toBeVisible();
  await page.getByRole('button', { name: '发送链接' }).click();
  await expect(page.getByText('当前未登录，不可发送消息～')).toBeVisible();

  await page.getByRole('button', { name: '登录', exact: true }).click();
  await expect(page.getByText('您当前处于未登录状态，')).toBeHidden();
  await page.getByRole('button', { name: '发送链接' }).click();
  // The offer disappears once sent, and the house then stands among the messages instead.
  await expect(page.getByRole('button', { name: '发送链接' })).toBeHidden();
  await expect(page.locator('[data-row]').getByText('湖滨四季花园')).toBeVisible();
});
