import type { ImGroupMember } from '@/im/messageTypes';
import { workplaceOf } from '../world/organization';
import type { World } from '../world/world';

/** Customers write from the consumers' app; here they are only written to. */
export const customers = [
  { account: 'customer-1', name: '王女士' },
  { account: 'customer-2', name: '赵先生' },
];

/** An account as others see it in a chat. */
export function contactOf(world: World, account: string, origin: string): ImGroupMember {
  const person = world.accountById(account);
  if (!person) {
    const name = customers.find((customer) => customer.account === account)?.name ?? '';
    return { account, name, avatar: '', extras: '@客户' };
  }
  const { name, photoId, employment } = person;
  return {
    account,
    name,
    avatar: `${origin}/img/${photoId}`,
    extras: employment === 'gone' ? '已离职' : workplaceOf(person),
  };
}
