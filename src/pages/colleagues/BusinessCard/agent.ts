import { accountService, type UserInfo } from '@/services/accountService';
import { personalCenterApi, type UserCardInfo } from '@/services/personalCenterService';

/** The user's own record names him by `name`, that of a colleague by `userName`. */
export type Agent = Partial<UserInfo & UserCardInfo> & {
  /** His departments, one on each line. */
  departmentListText: string;
};

export async function loadAgent(id: string, isSelf: boolean): Promise<Agent> {
  const record: Partial<UserInfo & UserCardInfo> = isSelf
    ? await accountService.getUserInfo()
    : await personalCenterApi.getUserDetailCardInfo(id);
  return record && { ...record, departmentListText: (record.departmentList ?? []).join('\r\n') };
}

const OF_DEPARTMENT = 1;
const OF_STORE = 2;

/** Where somebody works. */
export function workplaceOf(agent: Omit<Agent, 'departmentListText'>, isSelf: boolean) {
  const { roleType, orgnzInfoVO, departmentName, storeGroupRole } = agent;
  const ownStore = roleType === OF_STORE ? orgnzInfoVO?.storeInfo?.ogzStoreName : '';
  const group = isSelf && roleType === OF_DEPARTMENT ? departmentName : orgnzInfoVO?.storeGroupInfo?.ogzGroupName;
  return { store: (isSelf ? ownStore : storeGroupRole) ?? '', groupName: group ?? '' };
}

const WAITING = 0;
const GONE = 2;

/** Why somebody cannot be worked with at present. */
export const hindrancesOf = ({ isValid, status }: Pick<Agent, 'isValid' | 'status'>) => [
  ...(isValid === false ? ['无效'] : []),
  ...(status === WAITING ? ['待入职'] : []),
  ...(status === GONE ? ['离职'] : []),
];
