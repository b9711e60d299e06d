import type { Permission } from '@/core/api/Authenticate';
import { fail } from './area';
import type { User } from './world/people';

/** Refuses whoever holds none of the rights; what the app hides must not be had by asking either. */
export function need(user: User, ...rights: Permission[]) {
  if (!rights.some((right) => user.authenticate[right])) fail('暂无权限');
}
