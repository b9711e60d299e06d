import type { actionTypes as types } from '@/core/actionTypes';
import { sliceReducer } from '@/core/sliceReducer';
import type { ChatItem, OaCardItem } from './chatItem';
import type { ConversationRecord } from './imTables';

/** Progress of a sign-in to the chat. Its end is followed by idle at once: watch the store, not what is drawn. */
export const IMLOGIN_LOAD = 0;
export const IMLOGIN_LOADING = 1;
export const IMLOGIN_LOADSUCCESS = 2;
export const IMLOGIN_LOADFAILURE = 3;

export const IM_TYPE_ALL = 0;
export const IM_TYPE_COLLEAGUE = 1;
export const IM_TYPE_CUSTOMER = 2;

/** The open conversation. */
export interface SessionInfo
  extends Pick<
    ConversationRecord,
    | 'conversationId'
    | 'conversationType'
    | 'publishTopic'
    | 'name'
    | 'avatar'
    | 'account'
    | 'extras'
    | 'top'
    | 'lastActTime'
  > {
  /** Tells this opening from others of the same conversation. */
  opening: number;
  /** The server has given what was last asked of its history. */
  isServerAnswering: boolean;
  /** Earlier messages can be asked for. */
  imLoadEarlier: boolean;
  imIsLoadingEarlier: boolean;
  /** Pictures on their way. */
  uploads: number;
}

export interface LatestMessageEntry {
  content: string;
  /** Milliseconds; empty when the conversation was cleared. */
  timestamp: number | '';
  /** What stands before the content: a sender, a read mark or the kind of a card. */
  preString: string;
  draft: string;
}

/** An approval card of the open chat with its present status, once that has been asked for. */
export type OaCardStatus = OaCardItem & { hasAgainAsk: boolean };

export interface ImState {
  /** The open conversation's messages, the newest first. */
  imMsgArr: ChatItem[];
  /** The pinned conversations, then the others. */
  sessionIdList: ConversationRecord[];
  sessionTopList: ConversationRecord[];
  sessionUnTopList: ConversationRecord[];
  /** Empty while no conversation is open. */
  sessionInfo: Partial<SessionInfo>;
  inputText: string;
  /** Unread messages by conversation. */
  imUnread: Record<string, number>;
  imIsConnected: boolean;
  imLoginLoading: number;
  isKicked: boolean;
  lastestMessage: Record<string, LatestMessageEntry | undefined>;
  sessionListIsLoading: boolean;
  imTotalUnreadNum: number;
  /** The oldest message that the server's history has given for the open conversation. */
  imMsgId: string;
  imTypeIndex: number;
  /** False just after a conversation was left, so that a second tap opens no other. */
  listEnable: boolean;
  oaNotAuditCard: OaCardStatus[];
}

type Replaces<T extends string, Fields extends keyof ImState> = { type: T } & Pick<ImState, Fields>;

export type ImAction =
  | Replaces<typeof types.SEND_IM_MESSAGE, 'imMsgArr'>
  | Replaces<typeof types.UPDATE_OA_NOT_AUDIT_CARD_MSG, 'oaNotAuditCard'>
  | Replaces<typeof types.UPDATE_LASTESTMESSAGE_UNREADNUM, 'imUnread' | 'imTotalUnreadNum' | 'lastestMessage'>
  | Replaces<typeof types.UPDATE_SESSIONID_LIST, 'sessionIdList'>
  | Replaces<typeof types.UPDATE_SESSIONID_TOP_LIST, 'sessionTopList'>
  | Replaces<typeof types.UPDATE_SESSIONID_UNTOP_LIST, 'sessionUnTopList'>
  | Replaces<typeof types.UPDATE_SESSIONLIST_BY_DATA, 'sessionTopList' | 'sessionUnTopList' | 'sessionIdList'>
  | Replaces<typeof types.UPDATE_SESSION_INFO, 'sessionInfo'>
  | Replaces<typeof types.UPDATE_INPUT_TEXT, 'inputText'>
  | Replaces<typeof types.UPDATE_UNREAD_STATUS, 'imUnread'>
  | Replaces<typeof types.UPDATE_UNREAD_TOTALNUM, 'imTotalUnreadNum'>
  | Replaces<typeof types.UPDATE_IM_STATUS, 'imIsConnected'>
  | Replaces<typeof types.UPDATE_IM_LOGINLOADING, 'imLoginLoading'>
  | Replaces<typeof types.UPDATE_ISKICKED_STATUS, 'isKicked'>
  | Replaces<typeof types.UPDATE_IM_LASTESTMESSAGE, 'lastestMessage'>
  | Replaces<typeof types.UPDATE_SESSIONLIST_LOADING, 'sessionListIsLoading'>
  | Replaces<typeof types.UPDATE_IM_MSGID, 'imMsgId'>
  | Replaces<typeof types.UPDATE_LIST_ENABLE, 'listEnable'>
  | Replaces<typeof types.IM_TYPE_INDEX, 'imTypeIndex'>
  | { type: typeof types.CLEAR_IM_ALLINFO };

const initial: ImState = {
  imMsgArr: [],
  sessionIdList: [],
  sessionTopList: [],
  sessionUnTopList: [],
  sessionInfo: {},
  inputText: '',
  imUnread: {},
  imIsConnected: false,
  imLoginLoading: IMLOGIN_LOAD,
  isKicked: false,
  lastestMessage: {},
  sessionListIsLoading: false,
  imTotalUnreadNum: 0,
  imMsgId: '',
  imTypeIndex: IM_TYPE_ALL,
  listEnable: true,
  oaNotAuditCard: [],
};

export const imReducer = sliceReducer<ImState, ImAction>(initial, {
  SEND_IM_MESSAGE: 'fields',
  UPDATE_OA_NOT_AUDIT_CARD_MSG: 'fields',
  UPDATE_LASTESTMESSAGE_UNREADNUM: 'fields',
  UPDATE_SESSIONID_LIST: 'fields',
  UPDATE_SESSIONID_TOP_LIST: 'fields',
  UPDATE_SESSIONID_UNTOP_LIST: 'fields',
  UPDATE_SESSIONLIST_BY_DATA: 'fields',
  UPDATE_SESSION_INFO: 'fields',
  UPDATE_INPUT_TEXT: 'fields',
  UPDATE_UNREAD_STATUS: 'fields',
  UPDATE_UNREAD_TOTALNUM: 'fields',
  UPDATE_IM_STATUS: 'fields',
  UPDATE_IM_LOGINLOADING: 'fields',
  UPDATE_ISKICKED_STATUS: 'fields',
  UPDATE_IM_LASTESTMESSAGE: 'fields',
  UPDATE_SESSIONLIST_LOADING: 'fields',
  UPDATE_IM_MSGID: 'fields',
  UPDATE_LIST_ENABLE: 'fields',
  IM_TYPE_INDEX: 'fields',
  CLEAR_IM_ALLINFO: ({ oaNotAuditCard }) => ({ ...initial, oaNotAuditCard }),
});
