import type { ReadStatus } from './chatItem';
import { CONVERSATION_TYPE, type ConversationType } from './messageTypes';

export const IM_MESSAGE_TABLE_NAME = 'IM_MESSAGE_TABLE';
export const IM_GROUP_MESSAGE_TABLE_NAME = 'IM_GROUP_MESSAGE_TABLE';
export const IM_CONTACTLIST_TABLE_NAME = 'IM_CONTACTLIST_TABLE';
export const IM_GROUP_CONTACT_INFO_TABLE_NAME = 'IM_GROUP_CONTACT_INFO_TABLE';

/** `flag` of a message: one that came while its chat was closed, one that was seen, one cleared away by the user. */
export const MESSAGE_FLAG = { unseen: '0', seen: '1', hidden: '3' } as const;

/** What stands in the list of chats before a last message that is the user's own. */
export const OWN_MARK = { unread: '[未读]', read: '已读' } as const;

export interface ImMessageRow {
  /** The `_id` of its `ChatItem`. */
  id: string;
  conversationId: string;
  createTime: number;
  content: string;
  url?: string | null;
  imgWidth?: number | null;
  imgHeight?: number | null;
  userId: string;
  flag: string;
  readStatus: ReadStatus;
  messageType: number;
  /** Empty for an own message that the server has not acknowledged. */
  msgId?: string | null;
  name?: string | null;
  avatar?: string | null;
  /** The body of cards and notices as JSON text. */
  extraInfo: string;
}

/** One conversation, in the lists of the store and in the contact table. */
export interface ConversationRecord {
  conversationId: string;
  conversationType: ConversationType;
  publishTopic: string;
  name: string;
  avatar: string;
  /** The other side of a one-to-one conversation. */
  account: string;
  /** The text under the name: a colleague's store, or what a customer is. */
  extras: string;
  top: number;
  lastActTime: number;
  /** 1 once the conversation holds a message. */
  status?: number | null;
  unreadNum?: number | null;
  lastMessage?: string | null;
  messageType?: number | null;
  messageId?: string | null;
  preString?: string | null;
  draftContent?: string | null;
}

export interface ImGroupMemberRow {
  conversationId: string;
  account: string;
  name: string;
  avatar: string;
  extras?: string;
  groupOwner?: boolean | number;
}

export interface Rows {
  [IM_MESSAGE_TABLE_NAME]: ImMessageRow;
  [IM_GROUP_MESSAGE_TABLE_NAME]: ImMessageRow;
  [IM_CONTACTLIST_TABLE_NAME]: ConversationRecord;
  [IM_GROUP_CONTACT_INFO_TABLE_NAME]: ImGroupMemberRow;
}
export type Table = keyof Rows;
type Columns<T extends Table> = { [Column in keyof Rows[T]]-?: 'TEXT' | 'INTEGER' };

const messageColumns: Columns<typeof IM_MESSAGE_TABLE_NAME> = {
  id: 'TEXT',
  conversationId: 'TEXT',
  createTime: 'INTEGER',
  content: 'TEXT',
  url: 'TEXT',
  imgWidth: 'INTEGER',
  imgHeight: 'INTEGER',
  userId: 'TEXT',
  flag: 'TEXT',
  readStatus: 'INTEGER',
  messageType: 'INTEGER',
  msgId: 'TEXT',
  name: 'TEXT',
  avatar: 'TEXT',
  extraInfo: 'TEXT',
};

/** Records come from the server with whatever it sends; only these fields are ever written. */
export const COLUMNS: { [T in Table]: Columns<T> } = {
  [IM_MESSAGE_TABLE_NAME]: messageColumns,
  [IM_GROUP_MESSAGE_TABLE_NAME]: messageColumns,
  [IM_CONTACTLIST_TABLE_NAME]: {
    conversationId: 'TEXT',
    conversationType: 'TEXT',
    publishTopic: 'TEXT',
    name: 'TEXT',
    avatar: 'TEXT',
    account: 'TEXT',
    extras: 'TEXT',
    top: 'INTEGER',
    lastActTime: 'INTEGER',
    status: 'INTEGER',
    unreadNum: 'INTEGER',
    lastMessage: 'TEXT',
    messageType: 'INTEGER',
    messageId: 'TEXT',
    preString: 'TEXT',
    draftContent: 'TEXT',
  },
  [IM_GROUP_CONTACT_INFO_TABLE_NAME]: {
    conversationId: 'TEXT',
    account: 'TEXT',
    name: 'TEXT',
    avatar: 'TEXT',
    extras: 'TEXT',
    groupOwner: 'INTEGER',
  },
};

const definition = (table: Table, ...constraints: string[]) => {
  const columns = Object.entries(COLUMNS[table]).map(([name, type]) => `${name} ${type}`);
  return `CREATE TABLE IF NOT EXISTS ${table} (${[...columns, ...constraints].join(', ')})`;
};

// `id` is unique already: the other two are here for the indexes they bring, by time and by server id.
const messageKeys = ['PRIMARY KEY (id)', 'UNIQUE (conversationId, createTime, id)', 'UNIQUE (msgId, id)'];
const CREATE_IM_MESSAGE_TABLE_SQL = definition(IM_MESSAGE_TABLE_NAME, ...messageKeys);
const CREATE_IM_GROUP_MESSAGE_TABLE_SQL = definition(IM_GROUP_MESSAGE_TABLE_NAME, ...messageKeys);
const CREATE_IM_CONTACTLIST_TABLE_SQL = definition(IM_CONTACTLIST_TABLE_NAME, 'PRIMARY KEY (conversationId)');
const CREATE_IM_GROUP_CONTACT_INFO_TABLE_SQL = definition(
  IM_GROUP_CONTACT_INFO_TABLE_NAME,
  'PRIMARY KEY (conversationId, account)',
);

const index = (table: Table, ...columns: (keyof ImMessageRow)[]) =>
  `CREATE INDEX IF NOT EXISTS ${table}_${columns.join('_')} ON ${table} (conversationId, ${columns.join(', ')})`;

export const CREATE_TABLES_SQL = [
  CREATE_IM_GROUP_MESSAGE_TABLE_SQL,
  CREATE_IM_MESSAGE_TABLE_SQL,
  CREATE_IM_CONTACTLIST_TABLE_SQL,
  CREATE_IM_GROUP_CONTACT_INFO_TABLE_SQL,
  // A long conversation opens without being read as a whole.
  index(IM_GROUP_MESSAGE_TABLE_NAME, 'flag', 'createTime'),
  index(IM_MESSAGE_TABLE_NAME, 'flag', 'createTime'),
  index(IM_MESSAGE_TABLE_NAME, 'readStatus'),
];

export const messageTableOf = (conversationType?: string | null) =>
  conversationType === CONVERSATION_TYPE.group ? IM_GROUP_MESSAGE_TABLE_NAME : IM_MESSAGE_TABLE_NAME;
