import { groupNickFlag, noticeText } from './groupNotices';
import type { LatestMessageEntry } from './imReducer';
import type { ConversationRecord } from './imTables';
import {
  type ChatContent,
  CUSTOMER_SERVICE_NOTICE_TYPE,
  type DecodedChatMessage,
  GROUP_FUN_TYPE,
  HOUSE_CARD_TYPE,
  IMAGE_TYPE,
  type ImHouseCard,
  OA_CARD_TYPE,
  TEXT_TYPE,
} from './messageTypes';

const HOUSE_KIND_LABELS: Record<string, string> = {
  PreOwnedList: '二手房',
  RentList: '租房',
  NewHouseList: '新房',
};

/** The kind comes with a message, so it can be any text. */
export const houseKindLabel = (houseType: string) =>
  Object.hasOwn(HOUSE_KIND_LABELS, houseType) ? HOUSE_KIND_LABELS[houseType] : '房源';

/** A message as the conversation's record keeps it. */
export function lastMessageOf({ msgType, msg }: ChatContent): string {
  if (msgType === TEXT_TYPE) return msg;
  if (msgType === IMAGE_TYPE) return msg.thumb;
  if (msgType === GROUP_FUN_TYPE) return noticeText(msg) ?? '';
  return JSON.stringify(msg);
}

/** Notices speak for themselves; anything else is shown after its sender's name. */
export const prefixOf = ({ msgType, name }: Pick<DecodedChatMessage, 'msgType' | 'name'>) =>
  msgType === GROUP_FUN_TYPE ? '' : `${name}:${groupNickFlag}`;

type Preview = Pick<LatestMessageEntry, 'content' | 'preString'>;

/** The server may tell the last message in words of its own, which must not take the whole list of chats away. */
function cardIn(lastMessage: string): Partial<ImHouseCard> & { typeRemark?: string } {
  try {
    return Object(JSON.parse(lastMessage));
  } catch {
    return { name: lastMessage, typeRemark: lastMessage };
  }
}

/** The last message of a conversation in one line, and what stands before it. */
export function previewOf(
  { lastMessage, messageType, preString }: Pick<ConversationRecord, 'lastMessage' | 'messageType' | 'preString'>,
  hasJustCome = false,
): Preview {
  const prefix = preString ?? '';
  if (!lastMessage) return { content: '', preString: prefix };
  switch (messageType) {
    case IMAGE_TYPE:
      return { content: '[图片]', preString: prefix };
    case HOUSE_CARD_TYPE: {
      const { name = '', houseType = '' } = cardIn(lastMessage);
      return { content: name, preString: `${prefix}[${houseKindLabel(houseType)}]` };
    }
    case OA_CARD_TYPE:
    case CUSTOMER_SERVICE_NOTICE_TYPE: {
      const { typeRemark = '' } = cardIn(lastMessage);
      const isNewNotice = hasJustCome && messageType === CUSTOMER_SERVICE_NOTICE_TYPE;
      return { content: typeRemark, preString: `${prefix}[${isNewNotice ? '客服通知' : typeRemark}]` };
    }
    default:
      return { content: lastMessage, preString: prefix };
  }
}
