/*
 * Measures the screen of a conversation filled with stored messages: the median time until its
 * newest message is drawn, and the frame rate of flings through its loaded messages. The rate is
 * given as a share of what a plain text list reaches in a second page of the same context. The
 * conversation has to be started before the rows are stored, since they go into the first one of
 * the list.
 */
import { LONG_CONVERSATION, openChat, storeMessages } from './chat.mjs';
import { FRAMES_GOAL, fling, plainTextList } from './list.mjs';
import { median } from './platform.mjs';

const ROUNDS = 5;
const OPENING_GOAL = 300;
const LOADED = 2000;

/** Milliseconds from the tap on a conversation until its newest message is drawn. */
const openOnScreen = (page) =>
  page.evaluate(async () => {
    const { createImSession } = await window.app.chat();
    const { dispatch, getState } = window.app.appStore;
    const [record] = getState().im.sessionIdList;
    const frame = () => new Promise((resolve) => requestAnimationFrame(resolve));
    const start = performance.now();
    // Not awaited, so that the frames are watched from the start and work that goes on after the
    // drawing is not counted.
    dispatch(createImSession({}, record));
    while (!document.querySelector('[data-row="0"]')) await frame();
    // A frame's callback runs before that frame is painted, so one more is awaited for the row to
    // be on the screen.
    await frame();
    return performance.now() - start;
  });

async function startConversation(page, origin, loginName) {
  // The server's control address turns the login name into the `publicId` that the app needs to
  // start a conversation.
  const reply = await fetch(`${origin}/control/session`, { method: 'POST', body: JSON.stringify({ loginName }) });
  await page.evaluate(
    async ({ publicId }) => {
      const { createImSession } = await window.app.chat();
      await window.app.appStore.dispatch(createImSession({ userId: publicId, name: '' }));
    },
    await reply.json(),
  );
}

async function closeScreen(page) {
  await page.evaluate(() => window.app.NavigationService.goBack());
  // A row left from the closing screen would end the next round's wait at once.
  await page.waitForFunction(() => !document.querySelector('[data-row="0"]'));
}

/** The scrolling element around the messages, with many of them loaded. */
async function loadMessages(page) {
  await page.evaluate(async (count) => {
    const { getConversationMsg } = await window.app.chat();
    const { dispatch, getState } = window.app.appStore;
    const { conversationId } = getState().im.sessionInfo;
    // One call brings only a part of the messages, so it is repeated until enough are there. With
    // fewer than that in the conversation the loop would not end; the stored rows see to it.
    while (getState().im.imMsgArr.length < count) await dispatch(getConversationMsg(conversationId));
  }, LOADED);
  // Climbs from a row to the nearest ancestor that scrolls. A handle is returned because an
  // element cannot be passed out of the page as a plain value.
  const list = await page.evaluateHandle(() => {
    let element = document.querySelector('[data-row]');
    while (getComputedStyle(element).overflowY !== 'auto') element = element.parentElement;
    return element;
  });
  return list.asElement();
}

/** The screen of a conversation: how soon it stands there, and how smoothly its messages scroll. */
export async function measureConversation({ browser, origin }) {
  const page = await openChat(browser, origin, 'majun', {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
  });
  await startConversation(page, origin, 'xiewanqing');
  await storeMessages(page, LONG_CONVERSATION);
  const openings = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    if (round) await closeScreen(page);
    openings.push(await openOnScreen(page));
  }
  const opening = Math.round(median(openings));

  const list = await loadMessages(page);
  const plain = await page.context().newPage();
  await plain.setContent(plainTextList);
  const plainList = await plain.$('#list');
  const shares = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    // Browsers hold back the frames of a page in the background, so the one being measured is
    // brought to the front.
    await plain.bringToFront();
    const { rate: plainRate } = await fling(plain, plainList);
    await page.bringToFront();
    // Rounds start at different depths, from 0.2 of the height in the first to 0.6 in the fifth.
    // The offset is negative because this list counts upwards from its newest message.
    await list.evaluate((element, share) => element.scrollTo(0, -element.scrollHeight * share), (round + 2) / 10);
    const { rate } = await fling(page, list);
    // Both rates come from the same round, so the machine's load weighs on both: 54 against 60
    // gives 90.
    shares.push((rate / plainRate) * 100);
  }
  const frames = Math.round(median(shares));
  await page.context().close();
  return [
    {
      name: `Newest of ${LONG_CONVERSATION} messages on the screen`,
      value: opening,
      unit: 'ms',
      goal: `at most ${OPENING_GOAL}`,
      ok: opening <= OPENING_GOAL,
    },
    {
      name: `Frames while scrolling ${LOADED} messages`,
      value: frames,
      unit: '% of a plain text list',
      goal: `at least ${FRAMES_GOAL}`,
      ok: frames >= FRAMES_GOAL,
    },
  ];
}
