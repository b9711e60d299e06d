import type { PushedCustomer } from '@/services/baseService';
import type { Account } from './people';

/** The morning's live stream has brought a customer to each agent of the stores' first groups. */
export function createPushedCustomers(people: Account[]) {
  const customer: PushedCustomer = { customerName: '王女士', phone: '13800001024', liveTitle: '湖东三房现场看' };
  const agents = people.filter(({ role, groupName }) => role === 'A' && groupName === '一组');
  return new Map<string, PushedCustomer[]>(agents.map(({ id }) => [id, [customer]]));
}
