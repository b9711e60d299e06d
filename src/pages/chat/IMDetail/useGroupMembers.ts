/*
 * Hands out a group's instance when its init has settled, and clears the instance on leaving.
 */
import { useEffect, useState } from 'react';
import { GroupConversationInstance, type GroupMembers } from '@/im/GroupConversationInstance';

/** A group's members, once they are known. */
export function useGroupMembers(conversationId: string, isGroup: boolean) {
  const [members, setMembers] = useState<GroupMembers>();

  useEffect(() => {
    const instance = isGroup ? GroupConversationInstance(conversationId) : undefined;
    if (!instance) return;
    // Keeps an init that settles late from showing an instance that was already cleared.
    let isOpen = true;
    const show = () => {
      if (isOpen) setMembers(instance);
    };
    // A failed init shows the instance too.
    instance.init().then(show, show);
    return () => {
      isOpen = false;
      instance.clearInstance();
    };
  }, [conversationId, isGroup]);

  return members;
}
