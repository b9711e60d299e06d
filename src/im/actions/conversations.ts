import { AppStorage } from '@/core/AppStorage';
import { actionTypes } from '@/core/actionTypes';
import { type ConversationInfoReply, FAILED, imService } from '@/services/imService';
import type { AsyncAction } from '@/store/appStore';
import {
  deleteContactListFromDbByData,
  deleteDataFromTable,
  deleteMessagesFromDbByData,
  getContactRow,
  IM_CLEAR_SQL,
  insertNewContacts,
  runCustomSQL,
  selectDataFromTable,
  updateContact,
  updateImDBMsgStatus,
  updateLargeContactInfoToDb,
  updateLastMessages,
  updateTopInfo,
  updateUnreadNum,
} from '../imDatabase';
import type { ImAction, ImState, LatestMessageEntry } from '../imReducer';
import { type ConversationRecord, IM_CONTACTLIST_TABLE_NAME } from '../imTables';
import type { ConversationType } from '../messageTypes';
import { previewOf } from '../previews';

type Lists = Pick<ImState, 'sessionTopList' | 'sessionUnTopList'>;

const PINNED = 1;

const getConversationBelongIndex = (conversationId: string | undefined, list: ConversationRecord[]) =>
  list.findIndex((record) => record.conversationId === conversationId);

const without = (list: ConversationRecord[], conversationId: string) =>
  list.filter((record) => record.conversationId !== conversationId);

/** The lists change together, from what they are at that moment. */
const changeLists =
  (change: (lists: Lists) => Lists): AsyncAction<void> =>
  (dispatch, getState) => {
    const { sessionTopList, sessionUnTopList } = change(getState().im);
    dispatch<ImAction>({
      type: actionTypes.UPDATE_SESSIONLIST_BY_DATA,
      sessionTopList,
      sessionUnTopList,
      sessionIdList: [...sessionTopList, ...sessionUnTopList],
    });
  };

/** The pinned conversations, the least recently active first, then the others, the most recently active first. */
const sortSessionLists = (records: ConversationRecord[]) =>
  changeLists(() => ({
    sessionTopList: records
      .filter(({ top }) => top === PINNED)
      .sort((one, other) => one.lastActTime - other.lastActTime),
    sessionUnTopList: records.filter(({ top }) => top === 0).sort((one, other) => other.lastActTime - one.lastActTime),
  }));

/** Puts a record first in its list, wherever it stood. */
const putFirst = (record: ConversationRecord) =>
  changeLists(({ sessionTopList, sessionUnTopList }) => {
    const top = without(sessionTopList, record.conversationId);
    const others = without(sessionUnTopList, record.conversationId);
    return record.top === PINNED
      ? { sessionTopList: [record, ...top], sessionUnTopList: others }
      : { sessionTopList: top, sessionUnTopList: [record, ...others] };
  });

/** A pinned conversation comes first among its kind, any other takes its place by the time of its last message. */
export const putInPlace =
  (record: ConversationRecord): AsyncAction<void> =>
  (dispatch, getState) => {
    if (record.top === PINNED) return dispatch(putFirst(record));
    const { lastestMessage } = getState().im;
    const isLater = ({ conversationId, lastActTime }: ConversationRecord) =>
      (lastestMessage[conversationId]?.timestamp || lastActTime) > record.lastActTime;
    dispatch(
      changeLists(({ sessionTopList, sessionUnTopList }) => {
        const others = without(sessionUnTopList, record.conversationId);
        const place = others.findLastIndex(isLater) + 1;
        return {
          sessionTopList: without(sessionTopList, record.conversationId),
          sessionUnTopList: [...others.slice(0, place), record, ...others.slice(place)],
        };
      }),
    );
  };

export const reloadListAfterDelete = (conversationId: string) =>
  changeLists(({ sessionTopList, sessionUnTopList }) => ({
    sessionTopList: without(sessionTopList, conversationId),
    sessionUnTopList: without(sessionUnTopList, conversationId),
  }));

export const moveConversationToFront =
  (conversationId: string): AsyncAction<void> =>
  (dispatch, getState) => {
    const { sessionIdList } = getState().im;
    const record = sessionIdList[getConversationBelongIndex(conversationId, sessionIdList)];
    if (record) dispatch(putFirst(record));
  };

const updateConversationField = (conversationId: string, fields: Partial<ConversationRecord>) => {
  const changed = (list: ConversationRecord[]) =>
    list.map((record) => (record.conversationId === conversationId ? { ...record, ...fields } : record));
  return changeLists(({ sessionTopList, sessionUnTopList }) => ({
    sessionTopList: changed(sessionTopList),
    sessionUnTopList: changed(sessionUnTopList),
  }));
};

/** Shows a group's new name or picture wherever the group stands. */
export const changeGroup =
  (conversationId: string, fields: { name?: string; avatar?: string }): AsyncAction<void> =>
  (dispatch, getState) => {
    const { sessionInfo } = getState().im;
    if (sessionInfo.conversationId === conversationId) {
      dispatch<ImAction>({ type: actionTypes.UPDATE_SESSION_INFO, sessionInfo: { ...sessionInfo, ...fields } });
    }
    dispatch(updateConversationField(conversationId, fields));
    updateContact(conversationId, fields).catch(() => undefined);
  };

/** A new conversation may name neither time nor pin, without which the lists would lose it. */
export const withPlace = <T extends Partial<ConversationRecord>>(record: T) => ({
  ...record,
  top: Number(record.top) ? PINNED : 0,
  lastActTime: record.lastActTime ?? 0,
});

export function recordOf({ conversationInfo, ...reply }: ConversationInfoReply): ConversationRecord {
  const { members: _members, ...info } = conversationInfo;
  return { ...info, ...withPlace(reply) };
}

/**
 * Nothing when the request failed or its reply holds no list, which is not the same as no conversations: those that the
 * server no longer names are deleted here.
 */
export async function fetchAllSessions() {
  const replies = await imService.getAllSessionIdList();
  return replies === FAILED ? undefined : replies?.map(recordOf);
}

/** Rejects when it fails: an empty record must reach neither list nor table. */
export async function fetchConversationInfo(params: { conversationId: string; conversationType: ConversationType }) {
  const reply = await imService.getConversionInfo(params, true);
  if (reply === FAILED) throw new Error('the conversation is not known');
  return recordOf(reply);
}

/** Brings the conversations on this phone in line with those the server knows. */
export const syncSessionListWithServer = (): AsyncAction => async (dispatch) => {
  const before = await selectDataFromTable(IM_CONTACTLIST_TABLE_NAME);
  const records = await fetchAllSessions();
  if (!records) return;
  const listed = new Set(records.map(({ conversationId }) => conversationId));
  const lastMessages = new Map(before.map(({ conversationId, messageId }) => [conversationId, messageId]));
  // What has got a message since the server was asked is there again.
  const gone = (await selectDataFromTable(IM_CONTACTLIST_TABLE_NAME)).filter(
    ({ conversationId, messageId }) => !listed.has(conversationId) && lastMessages.get(conversationId) === messageId,
  );

  await deleteContactListFromDbByData(gone);
  await insertNewContacts(records);
  await updateLargeContactInfoToDb(records);
  await updateLastMessages(records);
  await dispatch(showStoredConversations());
  await deleteMessagesFromDbByData(gone);
};

/** Nothing comes between reading the rows and showing them, so a message that has just come keeps its count. */
export const showStoredConversations = (): AsyncAction<Promise<ConversationRecord[]>> => async (dispatch) => {
  const rows = await selectDataFromTable(IM_CONTACTLIST_TABLE_NAME);
  dispatch(loadLatestMessagesAndUnread(rows));
  dispatch(sortSessionLists(rows));
  return rows;
};

const loadLatestMessagesAndUnread = (rows: ConversationRecord[]): ImAction => ({
  type: actionTypes.UPDATE_LASTESTMESSAGE_UNREADNUM,
  imUnread: Object.fromEntries(rows.map(({ conversationId, unreadNum }) => [conversationId, unreadNum ?? 0])),
  imTotalUnreadNum: rows.reduce((total, { unreadNum }) => total + (unreadNum ?? 0), 0),
  lastestMessage: Object.fromEntries(
    rows.map((row) => [
      row.conversationId,
      { ...previewOf(row), timestamp: row.lastActTime ?? 0, draft: row.draftContent ?? '' },
    ]),
  ),
});

/** Lists a conversation that this phone does not have yet. */
export const reloadSessionList =
  (record: ConversationRecord): AsyncAction =>
  async (dispatch) => {
    if (await getContactRow(record.conversationId)) return;
    await insertNewContacts([record]);
    dispatch(putInPlace(record));
    if (record.messageId) dispatch(updateLatestMessage(record.conversationId, record.lastActTime, record));
  };

/** Pins a conversation or takes the pin off; resolves with -1 when the server refuses. */
export const updateImConversationTopStatus =
  (record: ConversationRecord): AsyncAction<Promise<typeof FAILED | undefined>> =>
  async (dispatch, getState) => {
    const { conversationId } = record;
    const top = record.top ? 0 : PINNED;
    const token = AppStorage.get('imToken') ?? '';
    const reply = await imService.setConversionTopOrCancleTop({ conversationId, token }, top === PINNED);
    if (reply === FAILED) return FAILED;

    const { sessionIdList } = getState().im;
    const listed = sessionIdList[getConversationBelongIndex(conversationId, sessionIdList)];
    if (listed) dispatch(putFirst({ ...listed, top }));
    await updateTopInfo(conversationId, top);
  };

/** The messages stay on this phone. */
export const deleteImConversation =
  ({ conversationId }: ConversationRecord): AsyncAction =>
  async (dispatch) => {
    const token = AppStorage.get('imToken') ?? '';
    if ((await imService.deleteConversion({ conversationId, token })) === FAILED) return;
    await dispatch(dropConversation(conversationId));
  };

/** Takes a conversation out of the lists, the badges and the contact table. */
export const dropConversation =
  (conversationId: string): AsyncAction =>
  async (dispatch) => {
    dispatch(reloadListAfterDelete(conversationId));
    dispatch(setUnread(conversationId, 0));
    dispatch(reloadLastestMessageAfterDelete(conversationId));
    await deleteDataFromTable(IM_CONTACTLIST_TABLE_NAME, 'conversationId', conversationId);
  };

const changeLatest =
  (conversationId: string, entry: Partial<LatestMessageEntry>): AsyncAction<void> =>
  (dispatch, getState) => {
    const { lastestMessage } = getState().im;
    const held = lastestMessage[conversationId] ?? { content: '', timestamp: '', preString: '', draft: '' };
    dispatch<ImAction>({
      type: actionTypes.UPDATE_IM_LASTESTMESSAGE,
      lastestMessage: { ...lastestMessage, [conversationId]: { ...held, ...entry } },
    });
  };

export const reloadLastestMessageAfterDelete = (conversationId: string) =>
  changeLatest(conversationId, { content: '', timestamp: '', preString: '', draft: '' });

export const updateLatestMessage = (
  conversationId: string,
  timestamp: number,
  message: Pick<ConversationRecord, 'lastMessage' | 'messageType' | 'preString'>,
) => changeLatest(conversationId, { ...previewOf(message, true), timestamp });

export const updateLatestDraft = (conversationId: string, draft: string, timestamp: number) =>
  changeLatest(conversationId, { draft, timestamp });

/** Replaces the unread counts; conversations that are not listed add nothing to the total. */
export const updateImUnread =
  (imUnread: Record<string, number>): AsyncAction<void> =>
  (dispatch, getState) => {
    dispatch<ImAction>({ type: actionTypes.UPDATE_UNREAD_STATUS, imUnread });
    const imTotalUnreadNum = getState().im.sessionIdList.reduce(
      (total, { conversationId }) => total + (imUnread[conversationId] ?? 0),
      0,
    );
    dispatch<ImAction>({ type: actionTypes.UPDATE_UNREAD_TOTALNUM, imTotalUnreadNum });
  };

export const setUnread =
  (conversationId: string, count: number): AsyncAction<void> =>
  (dispatch, getState) =>
    dispatch(updateImUnread({ ...getState().im.imUnread, [conversationId]: count }));

/** The user has seen the conversation: its screen calls this when it opens and when it is left. */
export const clearUnread =
  (conversationId: string): AsyncAction =>
  async (dispatch) => {
    dispatch(setUnread(conversationId, 0));
    await updateUnreadNum(conversationId, 0);
    await updateImDBMsgStatus(conversationId);
  };

/** Adds what the server has counted for this user while he was away. */
export const getOfflineMsgNums = (): AsyncAction => async (dispatch, getState) => {
  const conversationIds = getState().im.sessionIdList.map(({ conversationId }) => conversationId);
  if (!conversationIds.length) return;
  const counts = await imService.getOfflineMessageNums({ conversationIds });
  if (counts === FAILED) return;
  const { imUnread } = getState().im;
  const added = Object.entries(counts ?? {}).map(([id, count]) => [id, (imUnread[id] ?? 0) + count]);
  dispatch(updateImUnread({ ...imUnread, ...Object.fromEntries(added) }));
};

/** Clears every message away; the conversations stay listed. */
export const clearImData = (): AsyncAction => async (dispatch) => {
  await runCustomSQL(IM_CLEAR_SQL);
  dispatch<ImAction>({
    type: actionTypes.UPDATE_LASTESTMESSAGE_UNREADNUM,
    imUnread: {},
    imTotalUnreadNum: 0,
    lastestMessage: {},
  });
};
