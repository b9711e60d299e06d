/*
 * Loads a group for the settings screens and keeps it fresh: the event 'ReloadGroupSessionInfo'
 * makes each mounted user of `useGroup` load again. `membershipScreens` builds the handlers that
 * open the screens for adding and removing members.
 */
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { recordOf } from '@/im/actions/conversations';
import { CONVERSATION_TYPE, type ImGroupMember } from '@/im/messageTypes';
import { ownUser } from '@/im/ownUser';
import { FAILED, imService } from '@/services/imService';

async function loadGroup(conversationId: string) {
  const reply = await imService.getConversionInfo({ conversationId, conversationType: CONVERSATION_TYPE.group });
  // A failed request yields undefined, which lets callers fall back to their own values.
  if (reply === FAILED) return undefined;
  const members = reply.conversationInfo.members ?? [];
  const owner = members.find(({ groupOwner }) => groupOwner);
  return { groupInfo: recordOf(reply), members, isGroupOwner: owner?.account === ownUser()._id };
}

/** A group as the server knows it now; nothing while that is unknown. */
export function useGroup(conversationId: string) {
  const { data: group, reload } = useLoad(() => loadGroup(conversationId), [conversationId]);
  useEvent('ReloadGroupSessionInfo', reload);
  return { group, reload };
}

/** What the two tiles after a group's members open. */
export const membershipScreens = (conversationId: string, members: ImGroupMember[]) => ({
  // Present members go along as `fixedMembers`, in an array of their own.
  pressAddMember: () =>
    NavigationService.pushPage({ conversationId, fixedMembers: [...members] }, 'ImSelectContactList'),
  // The owner is left out and so cannot be picked for removal.
  pressReduceMember: () =>
    NavigationService.pushPage(
      { conversationId, memberList: members.filter(({ groupOwner }) => !groupOwner) },
      'ImRemoveMember',
    ),
});
