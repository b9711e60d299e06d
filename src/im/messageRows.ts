/*
 * Converts chat messages to database rows and back. The message type decides which columns hold
 * the content, and `contentOfRow` must read them just as `messageRow` filled them, so the two
 * change together. `itemOfRow` builds on that to give a stored row back as a chat item.
 */
import { type ChatItem, generateIMMsg } from './chatItem';
import type { ImMessageRow } from './imTables';
import { type ChatContent, IMAGE_TYPE, type MessageBodies, TEXT_TYPE } from './messageTypes';

type RowFacts = Omit<
  ImMessageRow,
  'content' | 'url' | 'imgWidth' | 'imgHeight' | 'messageType' | 'extraInfo' | 'createTime' | 'id'
>;

/** A message as it is stored: texts and pictures in columns of their own, anything else as JSON text. */
export function messageRow({ msgType, msg }: ChatContent, { _id, createdAt }: ChatItem, facts: RowFacts): ImMessageRow {
  // Both columns start empty, and each branch below fills the one its type uses.
  const row = { ...facts, id: _id, createTime: createdAt, messageType: msgType, content: '', extraInfo: '' };
  if (msgType === TEXT_TYPE) return { ...row, content: msg };
  if (msgType === IMAGE_TYPE) {
    // A picture's `content` is its thumbnail, not a text.
    return { ...row, content: msg.thumb, url: msg.url, imgWidth: msg.width, imgHeight: msg.height };
  }
  return { ...row, extraInfo: JSON.stringify(msg) };
}

export function contentOfRow({ messageType, content, extraInfo, ...row }: ImMessageRow): ChatContent {
  if (messageType === TEXT_TYPE) return { msgType: TEXT_TYPE, msg: content };
  // `extraInfo` is empty for texts and pictures, and `JSON.parse` would throw on that, so both
  // types must be kept away from this line.
  if (messageType !== IMAGE_TYPE) return { msgType: messageType, msg: JSON.parse(extraInfo) } as ChatContent;
  const picture: MessageBodies[typeof IMAGE_TYPE] = {
    thumb: content,
    url: row.url ?? '',
    width: row.imgWidth ?? 0,
    height: row.imgHeight ?? 0,
  };
  return { msgType: IMAGE_TYPE, msg: picture };
}

/**
 * An empty or null `msgId` becomes undefined, and the row's own id is handed on as the local one.
 */
export const itemOfRow = (row: ImMessageRow) =>
  generateIMMsg(contentOfRow(row), {
    user: { _id: row.userId, name: row.name ?? '', avatar: row.avatar ?? '' },
    hasRead: row.readStatus,
    createdAt: row.createTime,
    pending: false,
    msgId: row.msgId || undefined,
    localId: row.id,
  });
