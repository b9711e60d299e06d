import {
  announceNewGroup,
  createImGroupSession,
  GET_CONVERSATION_INSTANCE_TYPE,
  imGroupDeleteChatRecord,
  imGroupDismissMember,
  imGroupEditAvatar,
  imGroupEditName,
  imGroupInviteMember,
  imGroupRemoveMember,
} from './actions/groups';
import { GroupConversationInstance } from './GroupConversationInstance';
import { GROUP_FUN_TEXT_TYPE, groupFunMsgTextFlag, groupNickFlag } from './groupNotices';

/** What a group can be asked for, and the names that its screens share. */
export const imGroupActions = {
  announceNewGroup,
  createImGroupSession,
  imGroupInviteMember,
  imGroupRemoveMember,
  imGroupEditName,
  imGroupEditAvatar,
  imGroupDeleteChatRecord,
  imGroupDismissMember,
  GET_CONVERSATION_INSTANCE_TYPE,
  GROUP_FUN_TEXT_TYPE,
  groupFunMsgTextFlag,
  groupNickFlag,
  GroupConversationInstance,
};
