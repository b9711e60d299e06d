/*
 * Creates and opens groups and changes their name, picture and members. An edit asks the server
 * first; once that is accepted, a chat message announces it to the group, and this phone's lists
 * or tables follow. The group to edit is the one in `im.sessionInfo`, not one looked up by the
 * request's id. Groups that the user has made wait in `newGroups` from their creation until
 * `announceNewGroup` takes them out, either directly after opening or on a later call.
 */
import { actionTypes } from '@/core/actionTypes';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { type ConversationInfoReply, type CreateGroupRequest, FAILED, imService } from '@/services/imService';
import type { AsyncAction } from '@/store/appStore';
import { GROUP_FUN_TEXT_TYPE } from '../groupNotices';
import {
  deleteGroupContactFromDbByData,
  deleteGroupConversation,
  insertLargeGroupContactMembersToDb,
} from '../imDatabase';
import type { ImAction, SessionInfo } from '../imReducer';
import { CONVERSATION_TYPE, GROUP_FUN_TYPE, type ImGroupFunBody, type ImGroupMember } from '../messageTypes';
import { newGroups } from '../newGroups';
import { ownUser } from '../ownUser';
import {
  changeGroup,
  dropConversation,
  recordOf,
  reloadLastestMessageAfterDelete,
  reloadSessionList,
} from './conversations';
import { enterConversation } from './opening';
import { type Addressee as Group, sendMsg } from './sending';

/** The two occasions on which a group's data is loaded. */
export const GET_CONVERSATION_INSTANCE_TYPE = {
  enterImDetail: 'enterImDetail',
  getGoupInfoData: 'getGoupInfoData',
} as const;

/**
 * `false` means that the server refused and `undefined` that the change went through, so callers
 * must compare with `false` and not test for a falsy value.
 */
type Failure = Promise<false | undefined>;

const operatorOf = () => {
  const { _id, name, avatar } = ownUser();
  return { userId: _id, name, avatar };
};

/** Announces a change to everybody in the group. */
const announce = (group: Group, status: string, members: ImGroupFunBody['members'], groupName?: string) => {
  // Only a change of name passes `groupName`; in the other notices it stays undefined.
  const { userId, name } = operatorOf();
  const extraInform = { groupName, name, id: userId };
  return sendMsg({ msgType: GROUP_FUN_TYPE, msg: { members, status, extraInform } }, group);
};

const setGroupName = (group: Group, name: string) =>
  announce(group, GROUP_FUN_TEXT_TYPE.setGroupName, [operatorOf()], name);

/**
 * The notice carries no new picture. `followGroupNotice` fetches it from the server on the
 * receiving side.
 */
const setGroupAvatar = (group: Group) => announce(group, GROUP_FUN_TEXT_TYPE.setGroupAvatar, [operatorOf()]);

const withdrawFromGroup = (group: Group) => {
  // A member who leaves is listed under `account`, as in the other membership notices, while the
  // notices of a new name or picture list the user under `userId`.
  const { userId: account, name, avatar } = operatorOf();
  return announce(group, GROUP_FUN_TEXT_TYPE.withdrawFromGroup, [{ account, name, avatar }]);
};

const inviteMembersToGroup =
  (group: Group, members: ImGroupMember[]): AsyncAction =>
  async (dispatch) => {
    // An empty list would otherwise announce an invitation of nobody.
    if (!members.length) return;
    await dispatch(announce(group, GROUP_FUN_TEXT_TYPE.inviteMembersToGroup, members));
    await keepMembers(group, members);
  };

const deleteMembersFromGroup =
  (group: Group, members: ImGroupMember[]): AsyncAction =>
  async (dispatch) => {
    if (!members.length) return;
    await dispatch(announce(group, GROUP_FUN_TEXT_TYPE.kickMemberFromGroup, members));
    const accounts = members.map(({ account }) => account);
    // Without the catch, a failed delete on this phone would reject the whole removal, and
    // `imGroupRemoveMember` would never emit `ReloadGroupSessionInfo`.
    await deleteGroupContactFromDbByData(group.conversationId, accounts).catch(() => undefined);
  };

const createGroupConversation =
  (group: Group, members: ImGroupMember[]): AsyncAction =>
  async (dispatch) => {
    await dispatch(announce(group, GROUP_FUN_TEXT_TYPE.createGroup, members));
    await keepMembers(group, members);
  };

/** The server has them: what this phone cannot keep is no failure. */
const keepMembers = ({ conversationId }: Group, members: ImGroupMember[]) =>
  insertLargeGroupContactMembersToDb(members.map((member) => ({ ...member, conversationId }))).catch(() => undefined);

/** The new group's chat follows the screen from which its creation began. */
function openNewGroup(sessionInfo: SessionInfo, isCreate: boolean) {
  // Without a navigation object this is undefined, which selects 'RootPage'.
  const isThere = NavigationService.navigation?.getState().routes.some(({ name }) => name === 'MessageCategory');
  const params = { sessionInfo: { ...sessionInfo, isCreate } };
  NavigationService.redirectPage(params, 'IMDetail', isThere ? 'MessageCategory' : 'RootPage');
}

/**
 * Tells the others of a group that the user has made. Without a connection, or without its members, that waits until he next
 * opens it.
 */
export const announceNewGroup =
  (group: Group, known?: ConversationInfoReply): AsyncAction =>
  async (dispatch, getState) => {
    const { conversationId, conversationType } = group;
    // Groups that are not waiting for their announcement stop here, before any request is made.
    if (!newGroups.has(conversationId)) return;
    const reply = known ?? (await imService.getConversionInfo({ conversationId, conversationType }, true));
    // A second tap may have been faster.
    if (reply === FAILED || !getState().im.imIsConnected || !newGroups.has(conversationId)) return;
    // Nothing is awaited between the check above and this line, so two calls cannot both pass. If
    // both wait for their replies, the first to resume removes the id, and the second finds it
    // gone and returns.
    newGroups.delete(conversationId);
    const own = ownUser()._id;
    // The maker is left out, because the notice lists those who were brought into the group.
    const others = (reply.conversationInfo.members ?? []).filter(({ account }) => account !== own);
    await dispatch(createGroupConversation(group, others));
  };

const openGroupConversation =
  (conversationId: string, editGroupType?: string): AsyncAction =>
  async (dispatch) => {
    const reply = await imService.getConversionInfo({ conversationId, conversationType: CONVERSATION_TYPE.group });
    if (reply === FAILED) return;
    const record = recordOf(reply);
    // Adds the group to the table and the lists if this phone lacks it, before its chat is
    // entered.
    await dispatch(reloadSessionList(record));
    const sessionInfo = dispatch(enterConversation(record));
    // Somebody may have found the group before its maker, and written there.
    if (editGroupType === 'create') openNewGroup(sessionInfo, newGroups.has(conversationId) && !record.messageId);
    else NavigationService.goPage({ sessionInfo }, 'IMDetail');
    // Comes last because it takes the id out of `newGroups`, which the `isCreate` argument above
    // still has to read. The reply is passed along to spare a second request.
    await dispatch(announceNewGroup(record, reply));
  };

type GroupSession = { editGroupType?: string } & ({ conversationId: string } | CreateGroupRequest);

/** Opens a group, or makes a new one and opens that. */
export const createImGroupSession =
  ({ editGroupType, ...group }: GroupSession): AsyncAction =>
  async (dispatch) => {
    // The presence of the key decides: a group with an id is opened, and anything else is a
    // request to create one.
    if ('conversationId' in group) return dispatch(openGroupConversation(group.conversationId, editGroupType));
    const reply = await imService.createGroupSession({ ...group, editGroupType });
    if (reply === FAILED) return;
    // Must precede the opening, which looks the id up twice: to mark the chat as newly created and
    // to announce the group.
    newGroups.add(reply.conversationId);
    events.emit('createImGroupSuccess', reply.conversationId);
    await dispatch(openGroupConversation(reply.conversationId, editGroupType));
  };

/**
 * `members` supplies the names and pictures for the notice and the table, while the server gets
 * only the accounts in `request`. Both must describe the same people.
 */
export const imGroupInviteMember =
  (
    request: { conversationId: string; inviteMemberAccounts: string[] },
    members: ImGroupMember[],
  ): AsyncAction<Failure> =>
  async (dispatch, getState) => {
    // Read before the request, since the user may have moved to another conversation by the time
    // the reply comes. The other edits below do the same.
    const group = getState().im.sessionInfo as Group;
    if ((await imService.groupInviteMember(request)) === FAILED) return false;
    await dispatch(inviteMembersToGroup(group, members));
    events.emit('ReloadGroupSessionInfo');
  };

/** Removes members, or lets the user himself leave. */
export const imGroupRemoveMember =
  (
    request: { conversationId: string; removeMemberAccounts: string[] },
    members: ImGroupMember[],
    isOwnerAmongThem = false,
  ): AsyncAction<Failure> =>
  async (dispatch, getState) => {
    const group = getState().im.sessionInfo as Group;
    if ((await imService.groupRemoveMember(request)) === FAILED) return false;
    // The user's own account in the list makes this a departure. `members` is then not used, and
    // the notice names the user alone.
    if (request.removeMemberAccounts.includes(ownUser()._id)) {
      await dispatch(withdrawFromGroup(group));
      // Awaited, so that the contact row is deleted before the root page opens.
      await dispatch(dropConversation(group.conversationId));
      NavigationService.goPage({}, 'RootPage');
    } else {
      await dispatch(deleteMembersFromGroup(group, members));
      events.emit('ReloadGroupSessionInfo');
    }
    // Emitted without an id here, unlike after a creation, so a listener must accept both forms.
    if (isOwnerAmongThem) events.emit('createImGroupSuccess');
  };

export const imGroupEditName =
  (request: { conversationId: string; name: string }): AsyncAction<Failure> =>
  async (dispatch, getState) => {
    const group = getState().im.sessionInfo as Group;
    if ((await imService.groupEditName(request)) === FAILED) return false;
    // The user's own lists change before the notice is sent, so the new name shows without waiting
    // for it.
    dispatch(changeGroup(group.conversationId, { name: request.name }));
    await dispatch(setGroupName(group, request.name));
  };

export const imGroupEditAvatar =
  (request: { conversationId: string; avatar: string }): AsyncAction<Failure> =>
  async (dispatch, getState) => {
    const group = getState().im.sessionInfo as Group;
    if ((await imService.groupEditAvatar(request)) === FAILED) return false;
    dispatch(changeGroup(group.conversationId, { avatar: request.avatar }));
    await dispatch(setGroupAvatar(group));
  };

/** Clears a group's messages away on this phone only. */
export const imGroupDeleteChatRecord =
  (conversationId: string): AsyncAction =>
  async (dispatch, getState) => {
    // The stored messages go first: if that fails, the open chat and the preview in the list stay
    // as they were.
    await deleteGroupConversation(conversationId);
    // `imMsgArr` holds the messages of the open conversation, so clearing it for another group
    // would empty the wrong chat.
    if (getState().im.sessionInfo.conversationId === conversationId) {
      dispatch<ImAction>({ type: actionTypes.SEND_IM_MESSAGE, imMsgArr: [] });
    }
    // Blanks the preview and the draft; the group itself stays listed.
    dispatch(reloadLastestMessageAfterDelete(conversationId));
  };

export const imGroupDismissMember =
  (request: { conversationId: string }): AsyncAction =>
  async () => {
    // Changes neither the lists nor the tables on this phone.
    await imService.groupDismissMember(request);
  };
