import { Toast } from '@/component/PQComponent';
import { callNumber } from '@/component/shared/contact/callNumber';
import { demandKinds } from '@/component/shared/customers/customerKinds';
import { DateUtils } from '@/core/DateUtils';
import { type PushedCustomer, pushedCustomerApi, type StreamMember } from '@/services/pushedCustomerService';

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
  demandKinds([...demand].filter((c) => c !== ',').join(','));

export const pushDay = ({ pushTime }: PushedCustomer) => (pushTime ? DateUtils._format(pushTime) : MISSING);

/** Asks whether to call, through a number that stands for the customer's own. */
export async function callPushedCustomer({ pushId = '' }: PushedCustomer) {
  const number = await pushedCustomerApi.getCustomerVirtualNum({ pushId }, true).catch(() => undefined);
  if (number === undefined) return;
  if (!number) return Toast.show('未获取到隐私号');
  callNumber(number);
}
