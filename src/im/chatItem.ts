import { uuid } from '@/core/utils/uuid';
import {
  type ChatContent,
  CUSTOMER_SERVICE_NOTICE_TYPE,
  type CustomerServiceNotice,
  GROUP_FUN_TYPE,
  HOUSE_CARD_TYPE,
  IMAGE_TYPE,
  type ImGroupFunBody,
  type ImHouseCard,
  type ImOaCard,
  OA_CARD_TYPE,
  TEXT_TYPE,
} from './messageTypes';

/** How far a message is read; the numbers stay on this phone. */
export const READ_STATUS = {
  /** An own message that the other side has not read. */
  hasNotRead: 1,
  /** Read, and both sides know. */
  hasRead: 2,
  /** The other side's message; it has not been told that it was read. */
  sendAckHasNotRead: 3,
  /** A receipt is waiting or sent. */
  sendAckHasRead: 4,
  /** The receipt has come back. */
  sendAckHasRecived: 5,
} as const;
export type ReadStatus = (typeof READ_STATUS)[keyof typeof READ_STATUS];

export interface ChatUser {
  /** The sender's account. */
  _id: string;
  name?: string;
  avatar?: string;
}

interface ChatItemFacts {
  /** The id on this phone; for an own message also the one that the server's answer names. */
  _id: string;
  /** The server's id; an own message has none until the server has taken it. */
  msgId?: string;
  createdAt: number;
  user: ChatUser;
  /** True once the other side has read an own message while the chat is open. */
  hasRead: ReadStatus | true;
}

export type TextItem = ChatItemFacts & { msgType?: undefined; text: string; pending: boolean };
export type PictureItem = ChatItemFacts & {
  msgType?: undefined;
  /** The thumbnail. */
  image: string;
  url: string;
  width: number;
  height: number;
  pending: boolean;
};
type HouseCardItem = ChatItemFacts & ImHouseCard & { msgType: typeof HOUSE_CARD_TYPE };
export type OaCardItem = ChatItemFacts & ImOaCard & { msgType: typeof OA_CARD_TYPE };
type ServiceNoticeItem = ChatItemFacts & CustomerServiceNotice & { msgType: typeof CUSTOMER_SERVICE_NOTICE_TYPE };
export type GroupNoticeItem = ChatItemFacts & ImGroupFunBody & { msgType: typeof GROUP_FUN_TYPE; pending: boolean };

/** One message as a chat shows it; texts and pictures carry no `msgType`. */
export type ChatItem = TextItem | PictureItem | HouseCardItem | OaCardItem | ServiceNoticeItem | GroupNoticeItem;

interface Facts {
  user: ChatUser;
  hasRead: ReadStatus;
  createdAt?: number;
  pending?: boolean;
  msgId?: string;
  localId?: string;
}

const wholeSecond = () => Math.floor(Date.now() / 1000) * 1000;

export function generateIMMsg(
  { msgType, msg }: ChatContent,
  { user, hasRead, createdAt = wholeSecond(), pending = true, msgId, localId = uuid() }: Facts,
): ChatItem {
  const facts: ChatItemFacts = { _id: localId, msgId, createdAt, user, hasRead };
  switch (msgType) {
    case TEXT_TYPE:
      return { ...facts, text: msg, pending };
    case IMAGE_TYPE:
      return { ...facts, image: msg.thumb, url: msg.url, width: msg.width, height: msg.height, pending };
    case GROUP_FUN_TYPE:
      return { ...msg, ...facts, msgType, pending };
    case HOUSE_CARD_TYPE:
      return { ...msg, ...facts, msgType };
    case OA_CARD_TYPE:
      return { ...msg, ...facts, msgType };
    case CUSTOMER_SERVICE_NOTICE_TYPE:
      return { ...msg, ...facts, msgType };
  }
}
