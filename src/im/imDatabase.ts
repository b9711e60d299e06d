/*
 * Keeps one user's conversations, group members and messages in a local SQL database. Reads and
 * writes all wait on one shared connection, so initDB has to come first; without it a read or a
 * write with statements rejects. Small builders turn rows and fields into statements with bound
 * values, and the exported functions hand one or several of these to a single write. Group
 * messages have a table of their own, which messageTableOf picks by conversation type. Clearing
 * hides message rows and leaves a mark, and the later queries rely on both to tell what was
 * cleared from what is new.
 */
import { type Database, openDatabase, type SqlValue, type Statement } from '@/device/database';
import { READ_STATUS, type ReadStatus } from './chatItem';
import {
  COLUMNS,
  type ConversationRecord,
  CREATE_TABLES_SQL,
  IM_CONTACTLIST_TABLE_NAME,
  IM_GROUP_CONTACT_INFO_TABLE_NAME,
  IM_GROUP_MESSAGE_TABLE_NAME,
  IM_MESSAGE_TABLE_NAME,
  type ImGroupMemberRow,
  type ImMessageRow,
  MESSAGE_FLAG,
  messageTableOf,
  OWN_MARK,
  type Rows,
  type Table,
} from './imTables';
import { CONVERSATION_TYPE, type ConversationType } from './messageTypes';

/**
 * What a row's field may hold before toSql has made it storable.
 */
type Value = SqlValue | boolean | undefined;

/**
 * Shared by both ways of clearing. The empty messageId also matters to hasNewerMessage, which then
 * no longer takes the conversation's lastActTime as a sign of a later message.
 */
const noPreview = "lastMessage = '', preString = '', messageId = '', messageType = 0";

/** The mark of a clearing: messages up to its time stay away, also those that are on the server alone. */
const clearingMark = (table: Table, conversations: string) =>
  `INSERT OR REPLACE INTO ${table}
   (id, conversationId, createTime, content, userId, flag, readStatus, messageType, msgId, extraInfo)
   SELECT 'cleared-' || conversationId, conversationId, lastActTime, '', '', '${MESSAGE_FLAG.hidden}',
   ${READ_STATUS.hasRead}, 0, 'cleared', '' FROM ${IM_CONTACTLIST_TABLE_NAME} WHERE ${conversations}`;

/** Clears away every message; the conversations stay. */
export const IM_CLEAR_SQL = [
  clearingMark(IM_MESSAGE_TABLE_NAME, `conversationType <> '${CONVERSATION_TYPE.group}'`),
  clearingMark(IM_GROUP_MESSAGE_TABLE_NAME, `conversationType = '${CONVERSATION_TYPE.group}'`),
  `UPDATE ${IM_MESSAGE_TABLE_NAME} SET flag = '${MESSAGE_FLAG.hidden}'`,
  `UPDATE ${IM_GROUP_MESSAGE_TABLE_NAME} SET flag = '${MESSAGE_FLAG.hidden}'`,
  `UPDATE ${IM_CONTACTLIST_TABLE_NAME} SET ${noPreview}, unreadNum = 0`,
];

/**
 * Holds the promise, not the finished database, so that calls made while it is still opening wait
 * for it instead of failing.
 */
let opened: { userId: string; database: Promise<Database> } | undefined;

/** Not async: what is written just before the database closes still gets in before that, such as a draft at sign-out. */
const database = () => opened?.database ?? Promise.reject(new Error('no chat database is open'));

const read = async <Row>(sql: string, values: SqlValue[] = []) => (await database()).read<Row>({ sql, values });
async function write(...statements: Statement[]) {
  // An empty list ends here without touching the connection, so callers can spread a mapped array
  // without checking its length, even when no database is open.
  if (statements.length) await (await database()).write(statements);
}

/** Opens the messages of a user; those of another one are closed first. */
export async function initDB(userId: string) {
  // A second call for the same user joins the opening that is under way or done.
  if (opened?.userId === userId) return void (await opened.database);
  await closeDB();
  // Encoding keeps characters such as a slash in the user id out of the database name.
  const database = openDatabase(`im-${encodeURIComponent(userId)}`);
  opened = { userId, database };
  // A failed opening is forgotten, so that the next initDB tries again instead of getting the same
  // rejection. The comparison protects a newer opening that has taken its place meanwhile.
  database.catch(() => {
    if (opened?.database === database) opened = undefined;
  });
  // The handler above swallows the error only on its own branch; this await still passes it to the
  // caller.
  await database;
}

export async function closeDB() {
  // The connection is taken out of the shared variable before anything is awaited, so calls from
  // here on reject rather than reach a database that is closing. Failures of the opening or the
  // closing are ignored, and a call with nothing open does nothing.
  const closing = opened?.database;
  opened = undefined;
  await closing?.then((database) => database.close()).catch(() => undefined);
}

export const runCustomSQL = (statements: string[]) => write(...statements.map((sql) => ({ sql })));
export const createImTable = () => runCustomSQL(CREATE_TABLES_SQL);

/**
 * One placeholder for each value: three values give "?, ?, ?".
 */
const marks = (values: unknown[]) => values.map(() => '?').join(', ');

/**
 * True becomes 1 and false 0; undefined becomes null, while 0 and an empty string stay as they
 * are.
 */
const toSql = (value: Value): SqlValue => (typeof value === 'boolean' ? Number(value) : (value ?? null));

/**
 * With REPLACE a row that has the same unique key gives way to the new one; with IGNORE the stored
 * row wins.
 */
function insertion<T extends Table>(table: T, row: Rows[T], rowThere: 'REPLACE' | 'IGNORE' = 'REPLACE'): Statement {
  // The columns come from the table's definition, not from the row: extra fields of the row are
  // dropped, and missing ones are stored as null.
  const columns = Object.keys(COLUMNS[table]);
  const fields = row as unknown as Record<string, Value>;
  return {
    sql: `INSERT OR ${rowThere} INTO ${table} (${columns.join(', ')}) VALUES (${marks(columns)})`,
    values: columns.map((column) => toSql(fields[column])),
  };
}

/** Sets the fields that have a value. */
function change<T extends Table>(
  table: T,
  fields: Partial<Rows[T]>,
  key: keyof Rows[T] & string,
  value: SqlValue,
): Statement {
  // Undefined means "leave as it is", whereas null, 0 and an empty string are written. Names that
  // are no column of the table are dropped, since they would go into the SQL text. At least one
  // field has to remain, or the SET list is empty.
  const given = Object.entries(fields as Record<string, Value>).filter(
    ([column, field]) => field !== undefined && column in COLUMNS[table],
  );
  // The key's value comes last, to match the placeholder after WHERE. For a conversation "c1", {
  // top: 1, name: undefined } gives "SET top = ?" with the values 1 and "c1".
  return {
    sql: `UPDATE ${table} SET ${given.map(([column]) => `${column} = ?`).join(', ')} WHERE ${key} = ?`,
    values: [...given.map(([, field]) => toSql(field)), value],
  };
}

/** A message and what it changes of its conversation are stored together or not at all. */
export const storeMessage = (
  conversationType: ConversationType,
  row: ImMessageRow,
  changes: Partial<ConversationRecord>,
) =>
  write(
    insertion(messageTableOf(conversationType), row),
    change(IM_CONTACTLIST_TABLE_NAME, changes, 'conversationId', row.conversationId),
  );

/** Rows of conversations that are there already stay as they are. */
export const insertNewContacts = (records: ConversationRecord[]) =>
  write(...records.map((record) => insertion(IM_CONTACTLIST_TABLE_NAME, record, 'IGNORE')));

/**
 * Rows whose key is already stored are replaced, including their flag and read status.
 */
export const insertLargeNumsToDbByConversationType = (conversationType: ConversationType, rows: ImMessageRow[]) =>
  write(...rows.map((row) => insertion(messageTableOf(conversationType), row)));

export const insertLargeGroupContactMembersToDb = (rows: ImGroupMemberRow[]) =>
  write(...rows.map((row) => insertion(IM_GROUP_CONTACT_INFO_TABLE_NAME, row)));

export const selectDataFromTable = <T extends Table>(table: T) => read<Rows[T]>(`SELECT * FROM ${table}`);

/**
 * Only the value is bound; the column name goes into the SQL text, so its type limits it to fields
 * of the row.
 */
export const getDataFromTable = <T extends Table>(table: T, column: keyof Rows[T] & string, value: SqlValue) =>
  read<Rows[T]>(`SELECT * FROM ${table} WHERE ${column} = ?`, [value]);

/**
 * Undefined when the conversation is not stored.
 */
export const getContactRow = async (conversationId: string) =>
  (await getDataFromTable(IM_CONTACTLIST_TABLE_NAME, 'conversationId', conversationId)).at(0);

export const getGroupContactMembers = (conversationId: string) =>
  getDataFromTable(IM_GROUP_CONTACT_INFO_TABLE_NAME, 'conversationId', conversationId);

/**
 * Looks only in the table for chats that are not groups, and for own messages that the other side
 * has not read, not for incoming ones.
 */
export const getCurConversationAllUnreadMsg = (conversationId: string) =>
  read<Pick<ImMessageRow, 'id' | 'msgId'>>(
    `SELECT id, msgId FROM ${IM_MESSAGE_TABLE_NAME} WHERE conversationId = ? AND readStatus = ?`,
    [conversationId, READ_STATUS.hasNotRead],
  );

/** The messages of a conversation between two times, the newest first. */
export const getMsgFromDbByConversationType = (
  conversationType: ConversationType,
  conversationId: string,
  { from = 0, until = Number.MAX_SAFE_INTEGER, limit = -1 }: { from?: number; until?: number; limit?: number },
) =>
  read<ImMessageRow>(
    `SELECT * FROM ${messageTableOf(conversationType)}
     WHERE conversationId = ? AND flag <> ? AND createTime BETWEEN ? AND ?
     ORDER BY createTime DESC, id DESC LIMIT ?`,
    [conversationId, MESSAGE_FLAG.hidden, from, until, limit],
  );

/** Of these server ids those that are stored. */
export async function knownMessageIds(conversationType: ConversationType, msgIds: string[]) {
  const table = messageTableOf(conversationType);
  // Hidden rows count as known too, since the flag is not checked. Asked for "a", "b" and "c" with
  // only "b" stored, the result holds just "b".
  const rows = await read<{ msgId: string }>(`SELECT msgId FROM ${table} WHERE msgId IN (${marks(msgIds)})`, msgIds);
  return new Set(rows.map(({ msgId }) => msgId));
}

/** Of these local ids those of own messages that have no server id yet. */
export async function unacknowledgedIds(conversationType: ConversationType, ids: string[]) {
  const table = messageTableOf(conversationType);
  // An own message is stored with null here until updateImDBMsgId fills it in. Ids that are not
  // stored at all are missing from the result as well.
  const rows = await read<{ id: string }>(`SELECT id FROM ${table} WHERE id IN (${marks(ids)}) AND msgId IS NULL`, ids);
  return new Set(rows.map(({ id }) => id));
}

/**
 * Hidden rows count, so a conversation that was cleared still has messages in this sense.
 */
export const hasMessages = async (conversationType: ConversationType, conversationId: string) =>
  (await read(`SELECT id FROM ${messageTableOf(conversationType)} WHERE conversationId = ? LIMIT 1`, [conversationId]))
    .length > 0;

/** Whether the server has a later message of the conversation: one that is stored here, or that it has only named. */
export async function hasNewerMessage(conversationType: ConversationType, conversationId: string, time: number) {
  const table = messageTableOf(conversationType);
  // The numbered placeholders let two values serve every place. In the first half, comparing a
  // null msgId with '' is not true, so own messages without a server id drop out. The second half
  // looks at lastActTime only if the named message is not stored; otherwise a draft, which moves
  // that time too, would pass for a newer message.
  const rows = await read(
    `SELECT id FROM ${table} WHERE conversationId = ?1 AND createTime > ?2 AND msgId <> ''
     UNION ALL
     SELECT conversationId FROM ${IM_CONTACTLIST_TABLE_NAME} WHERE conversationId = ?1 AND lastActTime > ?2
     AND messageId <> '' AND NOT EXISTS (SELECT id FROM ${table} WHERE msgId = messageId)
     LIMIT 1`,
    [conversationId, time],
  );
  return rows.length > 0;
}

/** The server's time of the newest message that was cleared away; 0 when nothing was. */
export async function clearedUntil(conversationType: ConversationType, conversationId: string) {
  // MAX without a matching row still returns one row, holding null, so the destructuring works.
  // The mark of a clearing has a msgId and therefore counts, even if no message of the
  // conversation was stored.
  const [{ time }] = await read<{ time: number | null }>(
    `SELECT MAX(createTime) AS time FROM ${messageTableOf(conversationType)}
     WHERE conversationId = ? AND flag = ? AND msgId <> ''`,
    [conversationId, MESSAGE_FLAG.hidden],
  );
  return time ?? 0;
}

/**
 * Fields left undefined keep their stored value; a conversation that is not stored is not created.
 */
export const updateContact = (conversationId: string, fields: Partial<ConversationRecord>) =>
  write(change(IM_CONTACTLIST_TABLE_NAME, fields, 'conversationId', conversationId));

/**
 * An empty draft is written as such and so removes the old one, because only undefined is skipped.
 */
export const updateDraftToContactTable = (conversationId: string, lastActTime: number, draftContent: string) =>
  updateContact(conversationId, { lastActTime, draftContent });

export const updateUnreadNum = (conversationId: string, unreadNum: number) =>
  updateContact(conversationId, { unreadNum });

export const updateTopInfo = (conversationId: string, top: number) => updateContact(conversationId, { top });

/** Takes over what the server says of conversations; preview, unread count and draft are this phone's own. */
export const updateLargeContactInfoToDb = (records: ConversationRecord[]) =>
  write(
    ...records.map(({ conversationId, account, avatar, extras, name, top, status }) =>
      change(
        IM_CONTACTLIST_TABLE_NAME,
        { account, avatar: avatar || undefined, extras, name, top, status },
        'conversationId',
        conversationId,
      ),
    ),
  );

/**
 * Takes over the server's last message, where this phone has no later one and it was not cleared away. What was read in the
 * time that the answer took stays read.
 */
export const updateLastMessages = (records: ConversationRecord[]) =>
  write(
    ...records
      .filter(({ messageId }) => messageId)
      .map(({ conversationId, conversationType, lastActTime, ...last }) => ({
        sql: `UPDATE ${IM_CONTACTLIST_TABLE_NAME} SET messageId = ?3, lastMessage = ?4, messageType = ?5,
              preString = CASE WHEN messageId = ?3 AND preString = '${OWN_MARK.read}' THEN preString ELSE ?6 END,
              lastActTime = MAX(lastActTime, ?2) WHERE conversationId = ?1 AND NOT EXISTS (
              SELECT id FROM ${messageTableOf(conversationType)} WHERE conversationId = ?1 AND msgId <> ''
              AND (createTime > ?2 OR createTime = ?2 AND flag = '${MESSAGE_FLAG.hidden}'))`,
        values: [conversationId, lastActTime, last.messageId, last.lastMessage, last.messageType, last.preString].map(
          toSql,
        ),
      })),
  );

/**
 * Finds the message by its local id and gives it the server's id and time together. From then on
 * unacknowledgedIds leaves it out, and hasNewerMessage takes it into account.
 */
export const updateImDBMsgId = (
  id: string,
  msgId: string,
  createTime: number,
  conversationType: ConversationType | undefined,
) => write(change(messageTableOf(conversationType), { msgId, createTime }, 'id', id));

/**
 * The condition on the old flag keeps hidden rows hidden; without it, opening a chat could bring
 * cleared messages back.
 */
export const updateImDBMsgStatus = (conversationId: string) =>
  write({
    sql: `UPDATE ${IM_MESSAGE_TABLE_NAME} SET flag = ? WHERE conversationId = ? AND flag = ?`,
    values: [MESSAGE_FLAG.seen, conversationId, MESSAGE_FLAG.unseen],
  });

/**
 * Matches by server id, unlike updateImDBMsgId, so a message that has none yet cannot be reached
 * this way.
 */
export const updateLargeMsgReadStatusToDb = (msgIds: string[], readStatus: ReadStatus = READ_STATUS.hasRead) =>
  write(...msgIds.map((msgId) => change(IM_MESSAGE_TABLE_NAME, { readStatus }, 'msgId', msgId)));

/**
 * Only builds the statement, so that several deletions can go into one write.
 */
const deletion = <T extends Table>(table: T, column: keyof Rows[T] & string, value: SqlValue): Statement => ({
  sql: `DELETE FROM ${table} WHERE ${column} = ?`,
  values: [value],
});

export const deleteDataFromTable = <T extends Table>(table: T, column: keyof Rows[T] & string, value: SqlValue) =>
  write(deletion(table, column, value));

export const deleteContactListFromDbByData = (records: ConversationRecord[]) =>
  write(...records.map((record) => deletion(IM_CONTACTLIST_TABLE_NAME, 'conversationId', record.conversationId)));

/**
 * Removes the rows for good, hidden ones and the mark of a clearing included, so clearedUntil
 * returns 0 afterwards. Each record's type decides which table is used.
 */
export const deleteMessagesFromDbByData = (records: ConversationRecord[]) =>
  write(
    ...records.map(({ conversationType, conversationId }) =>
      deletion(messageTableOf(conversationType), 'conversationId', conversationId),
    ),
  );

/**
 * Both columns are needed: the same account can be a member of several groups, and the others have
 * to keep it.
 */
export const deleteGroupContactFromDbByData = (conversationId: string, accounts: string[]) =>
  write(
    ...accounts.map((account) => ({
      sql: `DELETE FROM ${IM_GROUP_CONTACT_INFO_TABLE_NAME} WHERE conversationId = ? AND account = ?`,
      values: [conversationId, account],
    })),
  );

/** Clears a group's messages away. They stay as hidden rows, so that the server's history does not bring them back. */
export const deleteGroupConversation = (conversationId: string) =>
  write(
    { sql: clearingMark(IM_GROUP_MESSAGE_TABLE_NAME, 'conversationId = ?'), values: [conversationId] },
    {
      sql: `UPDATE ${IM_GROUP_MESSAGE_TABLE_NAME} SET flag = ? WHERE conversationId = ?`,
      values: [MESSAGE_FLAG.hidden, conversationId],
    },
    { sql: `UPDATE ${IM_CONTACTLIST_TABLE_NAME} SET ${noPreview} WHERE conversationId = ?`, values: [conversationId] },
  );
