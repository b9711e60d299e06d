import { demandKinds } from '@/component/shared/customers/customerKinds';
import { DateUtils } from '@/core/DateUtils';
import type { PushedCustomer, StreamMember } from '@/services/pushedCustomerService';

export const MISSING = '暂无数据';

interface RoleGroup {
  roleType: number;
  roleTypeDesc?: string;
  userNameArr: string[];
}

/** A customer with those of the live stream by their roles. */
export type GroupedCustomer = PushedCustomer & { roleList: RoleGroup[] };

export function groupByRole(userList: readonly StreamMember[] = []) {
  const groups: RoleGroup[] = [];
  for (const { roleType, roleTypeDesc, userName } of userList) {
    const group = groups.find((one) => one.roleType === roleType);
    if (group) {
      group.roleTypeDesc = roleTypeDesc;
      group.userNameArr.push(userName);
    } else groups.push({ roleType, roleTypeDesc, userNameArr: [userName] });
  }
  return groups;
}

/** The codes may come as a text or as a list. */
export const demandsOf = ({ demand = '' }: PushedCustomer) =>
  demandKinds([...String(demand)].filter((c) => c !== ',').join(','));

export const pushDay = ({ pushTime }: PushedCustomer) => (pushTime ? DateUtils._format(pushTime) : MISSING);
