/**
 * What chat needs and MQTT lacks travels as messages on topics of their own, which no conversation has:
 * the app and the broker both read them here.
 */
const TOPICS = {
  /** The server's answer to a sent message; the app's answer to a delivered one, once it is stored. */
  puback: '$chat/puback',
  /** Read receipts and events of groups, from the server. */
  systemMsg: '$chat/systemMsg',
  /** A read receipt, from the app. */
  readStatus: '$chat/readStatus',
} as const;

export type ChatPacketKind = keyof typeof TOPICS;

export const topicOf = (kind: ChatPacketKind) => TOPICS[kind];

/** Nothing for a message of a conversation. */
export const kindOf = (topic: string) =>
  (Object.keys(TOPICS) as ChatPacketKind[]).find((kind) => TOPICS[kind] === topic);
