import type { Action } from 'redux';

export interface ImState {
  imMsgArr: unknown[];
  sessionIdList: unknown[];
  sessionTopList: unknown[];
  sessionUnTopList: unknown[];
  sessionInfo: object;
  topicMapSessionInfo: object;
  imUnread: object;
  lastestMessage: object;
  inputText: string;
  imMsgId: string;
  imIsConnected: boolean;
  isKicked: boolean;
  sessionListIsLoading: boolean;
  imLoginLoading: number;
  imTotalUnreadNum: number;
  imTypeIndex: number;
  listEnable: boolean;
  oaNotAuditCard: unknown[];
}

const initial: ImState = {
  imMsgArr: [],
  sessionIdList: [],
  sessionTopList: [],
  sessionUnTopList: [],
  sessionInfo: {},
  topicMapSessionInfo: {},
  imUnread: {},
  lastestMessage: {},
  inputText: '',
  imMsgId: '',
  imIsConnected: false,
  isKicked: false,
  sessionListIsLoading: false,
  imLoginLoading: 0,
  imTotalUnreadNum: 0,
  imTypeIndex: 0,
  listEnable: true,
  oaNotAuditCard: [],
};

export const imReducer = (slice: ImState = initial, _action: Action<string>): ImState => slice;
