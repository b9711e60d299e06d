import { passed, rejected, waiting } from '@/component/shared/houseCards/auditStates';

/** How an audit stands, by its status. */
export const tipOffStates = [waiting, passed, rejected];
export const applicationStates = [...tipOffStates, { text: '已失效', color: '#999999' }];
export const uploadStates = [...tipOffStates, { text: '已无效', color: '#CCCCCC' }];

export const [WAITING, PASSED, REJECTED] = [0, 1, 2] as const;

/** The tabs of a list of audits, with the status that each asks for. */
export const auditTabs = [
  { name: '全部', status: null },
  { name: '待审核', status: WAITING },
  { name: '已通过', status: PASSED },
  { name: '已驳回', status: REJECTED },
] as const;
