/*
 * Lets several phones talk to each other by dispatching the app's own chat actions inside each
 * page, without tapping through the screens. What one phone does is checked in the im state of the
 * others, and the conversation id links the two sides. Messages and notices arrive in their own
 * time, so they are polled for, while a state that has to hold by then is read once.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { type ChatApp, openConversationWith, unreadOf } from './chatSteps';

declare const app: ChatApp;

/**
 * The state comes out of the page as a copy, so each look at it needs a new call.
 */
const chatOf = (page: Page) => page.evaluate(() => app.appStore.getState().im);

/** What stands under the conversation's name in the list. */
const previewOf = async (page: Page, conversationId: string) => {
  const entry = (await chatOf(page)).lastestMessage[conversationId];
  // Without a message for the conversation this gives undefined, and a poll simply tries again.
  return entry && entry.preString + entry.content;
};

test('two colleagues write, send a picture and a house, and see what was read', async ({ openPhone }) => {
  const writer = await openPhone('mengqinghua');
  const reader = await openPhone('penglixin');
  // The reader has the conversation open before anything is sent, so that the message counts as
  // read and the writer's preview changes to 已读.
  await openConversationWith(reader.page, writer.account);
  const to = await openConversationWith(writer.page, reader.account);
  const shown = () => chatOf(reader.page).then(({ imMsgArr }) => imMsgArr);

  await writer.page.evaluate(async (conversation) => {
    // The functions are fetched inside the page, because they cannot be handed over from the test.
    // The quote, bracket and semicolons of the text must arrive unchanged.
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
    // Not awaited yet: the chat is closed while the upload is still under way, and only then is
    // its end awaited.
    const upload = app.appStore.dispatch(uploadImageFile(form));
    // The picture goes where it was picked, also when that chat is closed by then.
    await app.appStore.dispatch(clearSessionInfo());
    await upload;
  });
  // The newest message stands first: the picture with the 40 by 20 of the canvas, then the house,
  // then the text from before. An empty object matches whatever it meets, but the length has to be
  // three.
  await expect.poll(shown).toMatchObject([{ width: 40, height: 20 }, { msgType: 7, name: '湖滨花园' }, {}]);
  // The late picture must not turn up in the writer's closed chat.
  expect((await chatOf(writer.page)).imMsgArr).toEqual([]);

  // Signing in to the same account on another phone puts the first one out, and the new phone has
  // to load all three messages from the history.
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
  // Creating the group also opens it, so the owner's session already holds the new id.
  const { conversationId = '' } = (await chatOf(owner.page)).sessionInfo;
  await expect.poll(() => previewOf(member.page, conversationId)).toBe('曹明辉创建了群聊');
  // The notice shows in the member's list but does not count as unread.
  expect(await unreadOf(member.page, conversationId)).toBe(0);

  // The id is passed as an argument, since a function run in the page cannot see the variables of
  // the test.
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
  // Reads the list anew on each poll, until the removed member no longer has the conversation.
  const listed = async () => (await chatOf(member.page)).sessionIdList.map((record) => record.conversationId);
  await expect.poll(listed).not.toContain(conversationId);
});
