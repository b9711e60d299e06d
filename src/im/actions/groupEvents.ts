/*
 * Applies group notices and membership events to what this phone shows and stores. A removal
 * notice is checked before it takes effect, and the `false` it then yields tells the caller that
 * the conversation is gone. A notice of a new name or picture is only a prompt to ask the server
 * for the current values. The membership events change the stored member rows.
 */
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { FAILED, imService } from '@/services/imService';
import type { AsyncAction } from '@/store/appStore';
import { GroupConversationInstance, loadGroupMembers } from '../GroupConversationInstance';
import { GROUP_FUN_TEXT_TYPE } from '../groupNotices';
import {
  deleteGroupContactFromDbByData,
  getGroupContactMembers,
  insertLargeGroupContactMembersToDb,
} from '../imDatabase';
import {
  CONVERSATION_TYPE,
  type GroupInvitedEvent,
  type GroupRemovedEvent,
  type ImGroupFunBody,
} from '../messageTypes';
import { changeGroup, dropConversation, fetchConversationInfo } from './conversations';

/** Only the owner removes members: anybody else's notice counts only when the server says the same. */
async function isRemoved(account: string, sender: string, conversationId: string) {
  // The rows stored on this phone answer first. Without a row that marks the sender as owner, the
  // server is asked.
  const members = await getGroupContactMembers(conversationId);
  if (members.some((member) => member.account === sender && member.groupOwner)) return true;
  const conversation = { conversationId, conversationType: CONVERSATION_TYPE.group };
  const reply = await imService.getConversionInfo(conversation, true);
  // A failed request counts as removal, and so does a reply without a member list. Here only a
  // list that still holds the account keeps the group.
  return reply === FAILED || !reply.conversationInfo.members?.some((member) => member.account === account);
}

/** Leaves every screen of a conversation that is gone. */
function leaveScreensOf(conversationId: string) {
  const { navigation } = NavigationService;
  if (!navigation) return;
  const { routes } = navigation.getState();
  // Screens name their conversation either directly or inside `sessionInfo`, so both places are
  // searched. The lowest match counts, since whatever lies above it was opened later.
  const first = routes.findIndex(({ params = {} }) => {
    const { conversationId: id, sessionInfo } = params as { conversationId?: string; sessionInfo?: typeof params };
    return id === conversationId || (sessionInfo as { conversationId?: string })?.conversationId === conversationId;
  });
  // -1 means that no screen shows the conversation, and 0 that there is no screen beneath it to
  // return to.
  if (first < 1) return;
  // With the first match at index 2, route 1 is the target, and it is given the params it already
  // has.
  const { name, params = {} } = routes[first - 1];
  navigation.navigateFrom(first - 1, name, params);
}

/** False when a notice has removed this user from the group, which is gone then, notice and all. */
export const dealGroupMsg =
  ({ members, status }: ImGroupFunBody, sender: string, conversationId: string): AsyncAction<Promise<boolean>> =>
  async (dispatch) => {
    const own = AppStorage.get('publicId') ?? '';
    if (status !== GROUP_FUN_TEXT_TYPE.kickMemberFromGroup || !members.some(({ account }) => account === own))
      return true;
    if (!(await isRemoved(own, sender, conversationId))) return true;
    // The screens go first, so that none still shows the conversation while its entry and its row
    // are dropped.
    leaveScreensOf(conversationId);
    await dispatch(dropConversation(conversationId));
    return false;
  };

const { setGroupName, setGroupAvatar } = GROUP_FUN_TEXT_TYPE;

/** A notice tells that a group has another name or picture; the server knows which. */
export const followGroupNotice =
  ({ status }: ImGroupFunBody, conversationId: string): AsyncAction =>
  async (dispatch) => {
    if (status !== setGroupName && status !== setGroupAvatar) return;
    const conversation = { conversationId, conversationType: CONVERSATION_TYPE.group };
    // This rejects when the request fails, so no empty name or picture reaches the lists.
    const { name, avatar } = await fetchConversationInfo(conversation);
    dispatch(changeGroup(conversationId, { name, avatar }));
  };

export async function onCreateGroupConversation(conversationId: string) {
  const members = await loadGroupMembers(conversationId);
  // Called without an id, this returns the current members. With an id it would replace those of
  // another open group.
  const shown = GroupConversationInstance();
  if (shown?.conversationId === conversationId) shown.addMembers(members);
}

export const onMembersAddedToGroup = ({ conversationId, invitedMembers }: GroupInvitedEvent) =>
  insertLargeGroupContactMembersToDb(invitedMembers.map((member) => ({ ...member, conversationId })));

export const onMembersDeletedFromGroup = ({ conversationId, account }: GroupRemovedEvent) =>
  deleteGroupContactFromDbByData(conversationId, [account]);
