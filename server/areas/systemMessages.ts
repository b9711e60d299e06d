/*
 * Serves a user's system messages: unread counts, one summary per category, paged lists, search,
 * detail and marking as read. Handlers start from world.messages for the calling user, so one
 * user's requests do not reach another's messages. Marking sets isRead on the message objects in
 * place; the counts follow because they are worked out anew at each request.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { MessageCategoryItem, SystemMessage } from '@/services/messageService';
import { type Area, fail, type Paged, pageOf } from '../area';
import { pastRankings } from '../world/messages';
import type { User } from '../world/people';
import { contentFor, findMessages, shownMessage } from '../world/systemMessages';
import { messageKinds, type StoredMessage } from '../world/tell';

type Messages = PagedListReply<SystemMessage>;

const unreadOf = (messages: StoredMessage[]) => messages.filter(({ isRead }) => !isRead).length;

const read = (messages: StoredMessage[]) => {
  for (const message of messages) message.isRead = true;
};

const categoryOf = ([type, typeId]: [string, string], messages: StoredMessage[], user: User): MessageCategoryItem => {
  // find takes the first match, so the list has to come newest first. A category without messages
  // keeps its row, with createTime and content undefined and a count of 0.
  const newest = messages.find((message) => message.typeId === typeId);
  const content = newest && contentFor(user, newest);
  return {
    type,
    typeId,
    createTime: newest?.createTime,
    content,
    count: unreadOf(messages.filter((one) => one.typeId === typeId)),
  };
};

export const systemMessagesArea: Area = ({ get, post, world }) => {
  const ofType = (userId: string, type: unknown) =>
    world.messages(userId).filter(({ typeId }) => typeId === String(type));
  // An id that belongs to somebody else's message fails just like an unknown one, since the search
  // covers this user's list alone.
  const messageOf = (userId: string, wanted: unknown) =>
    world.messages(userId).find(({ id }) => id === wanted) ?? fail('消息不存在或已删除');

  get(DEFAULT_API.GET_UNREAD_COUNT, ({ user }) => unreadOf(world.messages(user.id)));

  get(DEFAULT_API.GET_ALL_MESSAGE_COUNT, ({ user }) =>
    Object.entries(messageKinds).map((kind) => categoryOf(kind, world.messages(user.id), user)),
  );

  post<Paged & { typeId?: string }>(DEFAULT_API.POST_ALL_MESSAGE, ({ user, body, origin }): Messages => {
    // Without a typeId the page holds past rankings computed from world.today, not stored
    // messages.
    if (!body.typeId) return pageOf(pastRankings(world.today), body);
    const messages = ofType(user.id, body.typeId).map((message) => shownMessage(message, user, origin));
    return pageOf(messages, body);
  });

  post<Paged & { keyword?: string; isExact?: boolean }>(DEFAULT_API.POST_MESSAGE_SEARCH, ({ user, body, origin }) => {
    const found = findMessages(world.messages(user.id), body.keyword ?? '', Boolean(body.isExact));
    return pageOf(
      found.map((message) => shownMessage(message, user, origin)),
      body,
    );
  });

  get(DEFAULT_API.GET_MESSAGE_DETAIL, ({ user, id, origin }) => shownMessage(messageOf(user.id, id), user, origin));

  post<{ id: string }>(DEFAULT_API.POST_HAS_READ, ({ user, body }) => read([messageOf(user.id, body.id)]));
  // The id here names a message type, not a message: everything of that type is marked as read.
  get(DEFAULT_API.GET_LIST_ALLREAD, ({ user, id }) => read(ofType(user.id, id)));
  get(DEFAULT_API.GET_ALL_HAS_READ, ({ user }) => read(world.messages(user.id)));
};
