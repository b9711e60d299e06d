/*
 * Turns the text of a page's message into a typed request, or undefined if it asks for nothing
 * usable. Every field is checked and copied by name, so unknown ones fall away and wrong types
 * become defaults. A usable chat is taken before a group, and a group with an id before a new one.
 */
import type { HouseShareInfo, ImPeer } from '@/im/actions/opening';

type ChatRequest =
  | { kind: 'chat'; peer: ImPeer; house?: HouseShareInfo }
  | { kind: 'group'; group: { conversationId: string } | { name: string; avatar: string; memberAccounts: string[] } };

/**
 * Arrays and null are also of type 'object', hence the two further checks.
 */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

const HOUSE_TEXTS = ['houseNo', 'houseId', 'houseType', 'houseName', 'houseDesc', 'housePrice', 'houseImage'] as const;

function readHouse(value: unknown): HouseShareInfo | undefined {
  // A house without an id is left out, yet the chat still opens.
  if (!isRecord(value) || !textOf(value.houseId)) return;
  const texts = Object.fromEntries(HOUSE_TEXTS.map((name) => [name, textOf(value[name])]));
  // The cast holds because the entries were built from HOUSE_TEXTS itself. Just a real true counts
  // for VR; 'true' or 1 gives false.
  return { ...(texts as Record<(typeof HOUSE_TEXTS)[number], string>), houseIsVR: value.houseIsVR === true };
}

/**
 * What a page asks for: `{ chat: { userId, name, avatar, isService }, house }`, `{ group: { conversationId } }` or a
 * new group as `{ group: { name, avatar, memberAccounts } }`.
 */
export function readChatRequest(data: string): ChatRequest | undefined {
  let request: unknown;
  try {
    // Text that is not JSON throws here and is treated as no request.
    request = JSON.parse(data);
  } catch {
    return;
  }
  if (!isRecord(request)) return;
  const { chat, group, house } = request;
  if (isRecord(chat) && textOf(chat.userId)) {
    const peer: ImPeer = { userId: textOf(chat.userId), name: textOf(chat.name), avatar: textOf(chat.avatar) };
    // Everything but the number 1 becomes 0, so both 5 and '1' do.
    return { kind: 'chat', peer: { ...peer, isService: chat.isService === 1 ? 1 : 0 }, house: readHouse(house) };
  }
  if (!isRecord(group)) return;
  if (textOf(group.conversationId)) return { kind: 'group', group: { conversationId: textOf(group.conversationId) } };
  // Other types become '' and are then filtered out: ['a', 7] leaves ['a']. With no account left,
  // no group is asked for.
  const memberAccounts = Array.isArray(group.memberAccounts) ? group.memberAccounts.map(textOf).filter(Boolean) : [];
  if (!memberAccounts.length) return;
  return { kind: 'group', group: { name: textOf(group.name), avatar: textOf(group.avatar), memberAccounts } };
}
