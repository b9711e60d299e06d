/*
 * Measures the chat between two connected accounts in separate browser contexts: how many messages
 * a second the reader takes in, and how fast it opens a very long conversation. Both drive the
 * app's own store through `window.app` instead of tapping. Receiving has to come first, because it
 * gives the reader the conversation that is then filled with stored rows and opened.
 */
import { median, signIn } from './platform.mjs';

const MESSAGES = 2000;
const STORED_GOAL = 100;
export const LONG_CONVERSATION = 100_000;
const ROUNDS = 5;
const OPENING_GOAL = 100;

/** The app of somebody whose chat is connected. */
export async function openChat(browser, origin, loginName, options = {}) {
  const context = await browser.newContext(options);
  await signIn(context, origin, loginName);
  const page = await context.newPage();
  await page.goto(origin);
  await page.waitForFunction(() => window.app?.appStore.getState().im.imIsConnected);
  return page;
}

/** How many messages a second one account receives, stores and shows while another one writes. */
async function receive(writer, reader, account) {
  // The sends are dispatched without waiting for them, so messages may still be under way when
  // this returns and the reader's count begins.
  await writer.evaluate(
    async ([userId, count]) => {
      const { createImSession, sendMsg } = await window.app.chat();
      const { dispatch, getState } = window.app.appStore;
      await dispatch(createImSession({ userId, name: '' }));
      const { sessionInfo } = getState().im;
      for (let number = 0; number < count; number += 1)
        dispatch(sendMsg({ msgType: 0, msg: `第 ${number} 条` }, sessionInfo));
    },
    [account, MESSAGES],
  );
  return reader.evaluate(
    (count) =>
      new Promise((resolve) => {
        const { subscribe, getState } = window.app.appStore;
        const total = () => getState().im.imTotalUnreadNum;
        // What arrived before the clock started is taken off the result: from 300 unread to 2000
        // in four seconds is 1700 messages, or 425 a second.
        const [before, start] = [total(), performance.now()];
        const stop = subscribe(() => {
          // The end is a total of unread messages, not a rise since `before`, and it is looked at
          // only when the store changes.
          if (total() < count) return;
          stop();
          resolve(Math.round(((total() - before) * 1000) / (performance.now() - start)));
        });
      }),
    MESSAGES,
  );
}

/** Stores so many messages in the first conversation of the list. */
export const storeMessages = (page, count) =>
  page.evaluate(async (total) => {
    const { database } = await window.app.chat();
    const [{ conversationId, conversationType }] = window.app.appStore.getState().im.sessionIdList;
    const row = {
      conversationId,
      content: '好的，周六上午十点见',
      userId: 'x',
      flag: '1',
      readStatus: 5,
      messageType: 0,
    };
    // Rows are written in whole blocks, so a count is rounded up to the next 10,000: 25,000 would
    // store 30,000.
    for (let first = 0; first < total; first += 10_000) {
      // The numbering runs on from block to block, the second one starting at `row-10000`, which
      // keeps the ids apart. The same number is added to the time, so a later row is a newer
      // message.
      const rows = Array.from({ length: 10_000 }, (_, index) => ({
        ...row,
        id: `row-${first + index}`,
        msgId: `row-${first + index}`,
        createTime: Date.now() + first + index,
        extraInfo: '',
      }));
      await database.insertLargeNumsToDbByConversationType(conversationType, rows);
    }
  }, count);

/** Milliseconds from the tap until the newest messages of a very long conversation are in the store. */
async function openLongConversation(page) {
  await storeMessages(page, LONG_CONVERSATION);
  return page.evaluate(async (rounds) => {
    const { createImSession, getConversationMsg, clearUnread, clearSessionInfo } = await window.app.chat();
    const { dispatch, getState } = window.app.appStore;
    const [record] = getState().im.sessionIdList;
    const times = [];
    for (let round = 0; round < rounds; round += 1) {
      const start = performance.now();
      await dispatch(createImSession({}, record));
      dispatch(clearUnread(record.conversationId));
      const loading = dispatch(getConversationMsg(record.conversationId));
      // The clock stops at the first messages in the store, even if the loading has more to do.
      // The timeout hands control back to the page; without it this loop would block the very
      // loading it waits for.
      while (!getState().im.imMsgArr.length) await new Promise((resolve) => setTimeout(resolve));
      times.push(performance.now() - start);
      // The rest of the loading stays out of the measured time, but has to end before the session
      // is cleared, or late messages could reach the next round, whose loop needs an empty list.
      await loading;
      await dispatch(clearSessionInfo());
    }
    return times;
  }, ROUNDS);
}

export async function measureChat({ browser, origin }) {
  const writer = await openChat(browser, origin, 'zhuwenjie');
  const reader = await openChat(browser, origin, 'panlei');
  // The id is kept as JSON, so it is parsed before the writer uses it as the receiver's `userId`.
  const account = await reader.evaluate(() => JSON.parse(localStorage.publicId));
  const stored = await receive(writer, reader, account);
  const opening = Math.round(median(await openLongConversation(reader)));
  await writer.context().close();
  await reader.context().close();
  return [
    {
      name: 'Chat messages received and stored',
      value: stored,
      unit: 'a second',
      goal: `at least ${STORED_GOAL}`,
      ok: stored >= STORED_GOAL,
    },
    {
      name: `Opening a conversation of ${LONG_CONVERSATION} messages`,
      value: opening,
      unit: 'ms',
      goal: `at most ${OPENING_GOAL}`,
      ok: opening <= OPENING_GOAL,
    },
  ];
}
