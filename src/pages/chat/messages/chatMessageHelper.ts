import { DateUtils } from '@/core/DateUtils';
import { type ChatItem, READ_STATUS } from '@/im/chatItem';
import { noticeText } from '@/im/groupNotices';
import type { ImGroupFunBody } from '@/im/messageTypes';

/** Messages that follow each other faster stand under one time. */
const PAUSE = 5 * 60 * 1000;

/** The time that stands above a message; none while the talk runs on. */
export function timeStampOf({ createdAt }: Pick<ChatItem, 'createdAt'>, older?: Pick<ChatItem, 'createdAt'>) {
  const runsOn =
    older && createdAt - older.createdAt < PAUSE && DateUtils._diff(createdAt, older.createdAt, 'day') === 0;
  return runsOn ? undefined : `${DateUtils._fromNow(createdAt)} ${DateUtils._format(createdAt, 'HH:mm')}`;
}

export const isReadByPartner = ({ hasRead }: Pick<ChatItem, 'hasRead'>) =>
  hasRead === true || hasRead === READ_STATUS.hasRead;

interface NoticePart {
  text: string;
  isName: boolean;
}

const EDGE = '\u0000';
const marked = (name?: string) => name && EDGE + name + EDGE;

/** A group notice, its people's names apart from the other words. */
export function noticeParts({ members, status, extraInform }: ImGroupFunBody): NoticePart[] {
  const text = noticeText({
    members: members.map(({ name }) => ({ name: marked(name) })),
    status,
    extraInform: { ...extraInform, name: marked(extraInform?.name) },
  });
  return (text ?? '')
    .split(EDGE)
    .map((part, index) => ({ text: part, isName: index % 2 === 1 }))
    .filter((part) => part.text);
}

export interface TextPart {
  text: string;
  kind?: 'web' | 'mail' | 'phone';
}

const WEB = String.raw`(?<web>(?:https?:\/\/|www\.)[\w\-.~:/?#[\]@!$&'()*+,;=%]*[\w\-~/#=&%])`;
const MAIL = String.raw`(?<mail>[\w.+-]+@[\w-]+(?:\.[\w-]+)+)`;
/** Mobile, landline with its area code, and service numbers; never a piece of a longer number. */
const PHONE = String.raw`(?<phone>(?<![\d.])(?:(?:\+?86[ -]?)?1[3-9]\d(?:[ -]?\d{4}){2}|0\d{2,3}[ -]?\d{7,8}|400[ -]?\d{3}[ -]?\d{4})(?!\d))`;
const PATTERNS = new RegExp(`${WEB}|${MAIL}|${PHONE}`, 'gi');

/** A text, its web and mail addresses and telephone numbers apart. */
export function textParts(text: string): TextPart[] {
  const parts: TextPart[] = [];
  let end = 0;
  for (const { 0: found, index, groups } of text.matchAll(PATTERNS)) {
    if (index > end) parts.push({ text: text.slice(end, index) });
    parts.push({ text: found, kind: groups?.web ? 'web' : groups?.mail ? 'mail' : 'phone' });
    end = index + found.length;
  }
  if (end < text.length) parts.push({ text: text.slice(end) });
  return parts;
}
