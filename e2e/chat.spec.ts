import type { Page } from '@playwright/test';
import type { imActions } from '@/im/imActions';
import type * as database from '@/im/imDatabase';
import type { imGroupActions } from '@/im/imGroupActions';
import type { SessionInfo } from '@/im/imReducer';
import type * as tracker from '@/im/ReadStatusInstance';
import type { appStore } from '@/store/appStore';
import { expect, startChat, test } from './app';

declare const app: {
  appStore: typeof appStore;
  chat(): Promise<typeof imActions & typeof imGroupActions & typeof tracker & { database: typeof database }>;
};

const openConversationWith = (page: Page, account: string) =>
  page.evaluate(async (userId) => {
    const { createImSession } = await app.chat();
    await app.appStore.dispatch(createImSession({ userId, name: '' }));
    return app.appStore.getState().im.sessionInfo as SessionInfo;
  }, account);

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
      if (cutAfter.includes(number))
        fetch('/control/cut', { method: 'POST', body: JSON.stringify({ loginName: who }) });
    }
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

const unreadOf = (page: Page, conversationId: string) =>
  page.evaluate((id) => app.appStore.getState().im.imUnread[id], conversationId);

const numbered = (who: string, count: number) => Array.from({ length: count }, (_, index) => `${who} ${index + 1}`);

/** The same moments in every run. */
function moments(count: number, last: number, seed: number) {
  let state = seed;
  return Array.from({ length: count }, () => {
    state = (state * 48271) % 2147483647;
    return (state % last) + 1;
  });
}

const chatOf = (page: Page) => page.evaluate(() => app.appStore.getState().im);

/** What stands under the conversation's name in the list. */
const previewOf = async (page: Page, conversationId: string) => {
  const entry = (await chatOf(page)).lastestMessage[conversationId];
  return entry && entry.preString + entry.content;
};

test('two colleagues write, send a picture and a house, and see what was read', async ({ openPhone }) => {
  const writer = await openPhone('mengqinghua');
  const reader = await openPhone('penglixin');
  await openConversationWith(reader.page, writer.account);
  const to = await openConversationWith(writer.page, reader.account);
  const shown = () => chatOf(reader.page).then(({ imMsgArr }) => imMsgArr);

  await writer.page.evaluate(async (conversation) => {
    const { sendMsg } = await app.chat();
    await app.appStore.dispatch(sendMsg({ msgType: 0, msg: "'); DROP TABLE IM_MESSAGE_TABLE; --" }, conversation));
  }, to);
  await expect.poll(shown).toMatchObject([{ text: "'); DROP TABLE IM_MESSAGE_TABLE; --" }]);
  await expect.poll(() => previewOf(writer.page, to.conversationId)).toMatch(/^已读/);

  await writer.page.evaluate(async () => {
    const { uploadImageFile, sendHouseMsg, clearSessionInfo } = await app.chat();
    const canvas = new OffscreenCanvas(40, 20);
    canvas.getContext('2d');
    const form = new FormData();
    form.append('image', await canvas.convertToBlob(), 'image.png');
    const card = { houseNo: '1', houseId: '1', houseType: 'RentList', desc: '', price: '1', image: '', vr: false };
    await app.appStore.dispatch(sendHouseMsg({ ...card, name: '湖滨花园' }));
    const upload = app.appStore.dispatch(uploadImageFile(form));
    // The picture goes where it was picked, also when that chat is closed by then.
    await app.appStore.dispatch(clearSessionInfo());
    await upload;
  });
  await expect.poll(shown).toMatchObject([{ width: 40, height: 20 }, { msgType: 7, name: '湖滨花园' }, {}]);
  expect((await chatOf(writer.page)).imMsgArr).toEqual([]);

  const newPhone = await openPhone('mengqinghua');
  await expect.poll(() => chatOf(writer.page).then(({ isKicked }) => isKicked)).toBe(true);
  await openConversationWith(newPhone.page, reader.account);
  await expect.poll(() => chatOf(newPhone.page)).toMatchObject({ sessionInfo: { imLoadEarlier: false } });
  expect((await chatOf(newPhone.page)).imMsgArr).toHaveLength(3);
});

test('a group hears of its changes, and whoever is removed loses it', async ({ openPhone }) => {
  const owner = await openPhone('caominghui');
  const member = await openPhone('yuanhaoran');
  await owner.page.evaluate(async (account) => {
    const { createImGroupSession } = await app.chat();
    const group = { name: '周末带看', avatar: '', memberAccounts: [account], editGroupType: 'create' };
    await app.appStore.dispatch(createImGroupSession(group));
  }, member.account);
  const { conversationId = '' } = (await chatOf(owner.page)).sessionInfo;
  await expect.poll(() => previewOf(member.page, conversationId)).toBe('曹明辉创建了群聊');
  expect(await unreadOf(member.page, conversationId)).toBe(0);

  await owner.page.evaluate(async (id) => {
    const { imGroupEditName } = await app.chat();
    await app.appStore.dispatch(imGroupEditName({ conversationId: id, name: '周日带看' }));
  }, conversationId);
  await expect.poll(() => previewOf(member.page, conversationId)).toBe('曹明辉设置了【群名：周日带看】');

  await owner.page.evaluate(
    async ([id, account]) => {
      const { imGroupRemoveMember } = await app.chat();
      const members = [{ account, name: '袁浩然', avatar: '' }];
      await app.appStore.dispatch(
        imGroupRemoveMember({ conversationId: id, removeMemberAccounts: [account] }, members),
      );
    },
    [conversationId, member.account],
  );
  const listed = async () => (await chatOf(member.page)).sessionIdList.map((record) => record.conversationId);
  await expect.poll(listed).not.toContain(conversationId);
});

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
    expect(texts.filter((text) => text.startsWith(who))).toEqual(numbered(who, EACH));
  }
  expect(await unreadOf(reader.page, conversationId)).toBeFalsy();
  expect(await unreadOf(away.page, conversationId)).toBe(EACH);

  await startChat(away.page);
  expect(await unreadOf(away.page, conversationId)).toBe(EACH);
  expect(await storedTexts(away.page, conversationId)).toEqual(texts);
});
