import { UserCache } from '@/core/UserCache';

/** The user has made groups that the others have not heard of: they do when he first opens them, be it days later. */
const NEW_GROUPS = 'newGroups';
const held = () => UserCache.get<string[]>(NEW_GROUPS) ?? [];

export const newGroups = {
  has: (conversationId: string) => held().includes(conversationId),
  add: (conversationId: string) => UserCache.save(NEW_GROUPS, [...held(), conversationId]),
  delete: (conversationId: string) =>
    UserCache.save(
      NEW_GROUPS,
      held().filter((id) => id !== conversationId),
    ),
};
