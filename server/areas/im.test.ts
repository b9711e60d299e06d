/*
 * Checks group membership and the contact book of the chat area against one world. Group requests
 * carry a chat token opened for the owner, while the contact list is asked for as a plain user, as
 * it lies outside the chat login.
 */
import { DEFAULT_API, IM_API } from '@/core/api';
import type { ContactUser } from '@/services/imService';
import { answersOf } from '../answersOf';
import { createSessions } from '../sessions';
import { World } from '../world/world';
import { imArea } from './im';

const world = new World();
const sessions = createSessions('key');
const answer = answersOf(world, imArea(sessions));
const [owner, member, invited, stranger] = ['luyuan', 'zhoumin', 'guchen', 'jiangxin'].map(
  (name) => world.account(name)!,
);
const ask = <T>(path: string, body: object) => answer<T>(path, { body, headers: { token: sessions.open(owner) } });

test('who is named often, by whichever of his ids, joins a group once and leaves it once', () => {
  const request = { name: '周末带看', avatar: '', memberAccounts: [member.id, member.publicId] };
  const { conversationId } = ask<{ conversationId: string }>(IM_API.CREATE_GROUP_SESSION, request);
  const invite = (inviteMemberAccounts: string[]) =>
    ask(IM_API.GROUP_INVITE_MEMBER, { conversationId, inviteMemberAccounts });
  // Two ids alternate 3000 times. They shrink to two distinct ids and then to one person, so the
  // size limit is not hit.
  invite(Array.from({ length: 3000 }, (_, turn) => (turn % 2 ? invited.id : invited.publicId)));
  const members = [owner, member, invited].map(({ publicId }) => publicId);
  expect(world.chat.get(conversationId)?.members).toEqual(members);
  // Three members and 48 more would make 51, one above the limit.
  expect(() => invite(world.staff.slice(-48).map(({ publicId }) => publicId))).toThrow('群成员不能超过50人');

  const heard = () => world.chat.waitingFor(member.publicId).length;
  const before = heard();
  // One member named twice and somebody who is no member: the remaining member must hear of a
  // single departure.
  const removeMemberAccounts = [invited, invited, stranger].map(({ publicId }) => publicId);
  ask(IM_API.GROUP_REMOVE_MEMBER, { conversationId, removeMemberAccounts });
  expect(heard()).toBe(before + 1);
});

test('who signs in with his number stands among the contacts under his name', () => {
  // The login name is a number here, so the section 'Z' can only come from the name.
  Object.assign(stranger, { name: '曾一诺', loginName: '13905120009' });
  const book = answer<Record<string, ContactUser[]>>(DEFAULT_API.GET_AGENT_LIST_FOR_IM, { user: owner, body: {} });
  expect(book.Z.map(({ name }) => name)).toContain('曾一诺');
  expect(Object.keys(book)).toEqual(Object.keys(book).sort());
});
