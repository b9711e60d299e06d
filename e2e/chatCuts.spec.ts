/*
 * Two phones write 5000 messages each into one conversation at the same time, while the server is
 * told to cut each connection at 25 chosen moments. Each writer connects again before its next
 * message. Afterwards both local databases must hold the same 10000 acknowledged rows in the same
 * order. The phone that has left the conversation must count the other's messages as unread, and
 * the one that stayed must have none.
 */
import type { Page } from '@playwright/test';
import type { SessionInfo } from '@/im/imReducer';
import { expect, startChat, test } from './app';
import { type ChatApp, openConversationWith, unreadOf } from './chatSteps';

declare const app: ChatApp;

/**
 * Writes numbered messages while connected; after some of them the connection is cut, and made anew. Gives how often
 * that was seen.
 */
const writeMessages = (page: Page, writing: { who: string; to: SessionInfo; count: number; cutAfter: number[] }) =>
  page.evaluate(async ({ who, to, count, cutAfter }) => {
    const { sendMsg, reconnectImService } = await app.chat();
    const { appStore } = app;
    const im = () => appStore.getState().im;
    let losses = 0;
    // Counts one loss per call, however many attempts the new connection takes, so the sum
    // compares with the number of cuts and not with the number of retries.
    const connected = async () => {
      if (!im().imIsConnected) losses += 1;
      while (!im().imIsConnected) {
        await appStore.dispatch(reconnectImService());
        await new Promise((resolve) => setTimeout(resolve, 20));
      }
    };
    for (let number = 1; number <= count; number += 1) {
      await connected();
      await appStore.dispatch(sendMsg({ msgType: 0, msg: `${who} ${number}` }, to));
      // Not awaited: the loop goes on writing, so the cut can fall while a later message is on its
      // way.
      if (cutAfter.includes(number))
        fetch('/control/cut', { method: 'POST', body: JSON.stringify({ loginName: who }) });
    }
    // A cut asked for after one of the last messages may be noticed only a little later. The pause
    // lets it be counted and mended before the stored rows are read.
    await new Promise((resolve) => setTimeout(resolve, 500));
    await connected();
    return losses;
  }, writing);

const storedTexts = (page: Page, conversationId: string) =>
  page.evaluate(async (id) => {
    const { database } = await app.chat();
    const rows = await database.getDataFromTable('IM_MESSAGE_TABLE', 'conversationId', id);
    return rows
      .sort((one, other) => one.createTime - other.createTime)
      .map(({ content, msgId }) => (msgId ? content : `unacknowledged: ${content}`));
  }, conversationId);

const numbered = (who: string, count: number) => Array.from({ length: count }, (_, index) => `${who} ${index + 1}`);

/** The same moments in every run. */
function moments(count: number, last: number, seed: number) {
  // The seed must not be 0, which would stay 0. The product stays below 2^53, so the numbers are
  // exact. With seed 7 and last 5000 the first state is 337897, whose remainder is 2897, which
  // gives message 2898.
  let state = seed;
  return Array.from({ length: count }, () => {
    state = (state * 48271) % 2147483647;
    return (state % last) + 1;
  });
}

test('ten thousand messages arrive once and in order, though the connections are cut fifty times', async ({
  openPhone,
}) => {
  test.setTimeout(600_000);
  const EACH = 5000;
  const [reader, away] = [await openPhone('gaozixuan'), await openPhone('tangwei')];
  const to = await openConversationWith(reader.page, away.account);
  const { conversationId } = to;
  await openConversationWith(away.page, reader.account);
  // A screen that shows only after that would count as a look at the messages.
  await away.page.getByRole('textbox').waitFor();
  // With no session open in the store, what arrives on this phone counts as unread, which the
  // check for 5000 further down relies on.
  await away.page.evaluate(async () => {
    const { clearSessionInfo } = await app.chat();
    await app.appStore.dispatch(clearSessionInfo());
  });
  const losses = await Promise.all([
    writeMessages(reader.page, { who: 'gaozixuan', to, count: EACH, cutAfter: moments(25, EACH, 7) }),
    writeMessages(away.page, { who: 'tangwei', to, count: EACH, cutAfter: moments(25, EACH, 11) }),
  ]);
  // Two moments may lie so close together that they cut the same connection.
  expect(losses[0] + losses[1]).toBeGreaterThan(40);
  const all = 2 * EACH;
  for (const { page } of [reader, away]) {
    await expect.poll(async () => (await storedTexts(page, conversationId)).length, { timeout: 60_000 }).toBe(all);
  }

  const texts = await storedTexts(reader.page, conversationId);
  expect(await storedTexts(away.page, conversationId)).toEqual(texts);
  for (const who of ['gaozixuan', 'tangwei']) {
    // Equality with the full numbered list rules out a gap, a duplicate and a swap at once.
    expect(texts.filter((text) => text.startsWith(who))).toEqual(numbered(who, EACH));
  }
  expect(await unreadOf(reader.page, conversationId)).toBeFalsy();
  expect(await unreadOf(away.page, conversationId)).toBe(EACH);

  // Neither the unread count nor the stored rows may change when the chat is started once more:
  // messages delivered again would show up here.
  await startChat(away.page);
  expect(await unreadOf(away.page, conversationId)).toBe(EACH);
  expect(await storedTexts(away.page, conversationId)).toEqual(texts);
});
