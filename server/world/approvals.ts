import dayjs from 'dayjs';
import { HOUSE_STATUS, type House } from './houses';
import type { Account } from './people';
import type { World } from './world';

export interface Approval {
  id: string;
  type: number;
  typeName: string;
  content: string;
  applicant: Account;
  approver: Account;
  createTime: string;
  isDecided: boolean;
}

type Kind = [type: number, name: string, content: (house: House) => string];

const ofManagers: Kind[] = [
  [1, '委托备案', ({ community, code }) => `${community.name}（${code}）委托书备案`],
  [24, '房源视频', ({ community, rooms }) => `${community.name}${rooms}室视频讲解上架`],
  [4, '房源无效', ({ community, code }) => `${community.name}（${code}）申请转为无效`],
  [25, '房源标签', ({ community }) => `${community.name}申请“满五唯一”标签`],
  [16, '房源亮点', ({ community }) => `${community.name}修改房源亮点`],
  [12, '户型图', ({ community, rooms, parlors }) => `${community.name}${rooms}室${parlors}厅户型图审核`],
  [2, '合同审批', ({ community }) => `${community.name}买卖合同条款变更`],
];
const ofAgents: Kind[] = [[20, '钥匙归还', ({ community, code }) => `${community.name}（${code}）钥匙归还确认`]];

const MANAGERS = ['020', '030'];

/** Managers decide what the agents of their store ask for; among each other agents only hand back keys. */
export function createApprovals({ staff: people, houses, today }: World): Approval[] {
  const onMarket = [...houses.values()].filter(({ status }) => status === HOUSE_STATUS.onMarket);
  return people.flatMap((approver, place) => {
    const colleagues = people.filter(
      ({ storeId, id }) => storeId && storeId === approver.storeId && id !== approver.id,
    );
    if (!colleagues.length) return [];
    const isManager = MANAGERS.includes(approver.roleNum);
    const kinds = isManager ? [...ofManagers, ...ofManagers] : ofAgents;
    return kinds.map(([type, typeName, content], index): Approval => {
      return {
        id: `approval-${place + 1}-${index + 1}`,
        type,
        typeName,
        content: content(onMarket[(place * 17 + index * 5) % onMarket.length]),
        applicant: colleagues[(place + index) % colleagues.length],
        approver,
        createTime: dayjs(today)
          .subtract(1 + Math.floor(index / 3), 'day')
          .hour(18 - (index % 3) * 3)
          .minute((place * 7 + index * 19) % 60)
          .format('YYYY-MM-DD HH:mm'),
        isDecided: index >= 12,
      };
    });
  });
}
