export interface AuditState {
  text: string;
  color: string;
  /** Such an audit bears the stamp. */
  isStamped?: boolean;
}

const waiting: AuditState = { text: '待审核', color: '#FF6010' };
const passed: AuditState = { text: '已通过', color: '#3CB298', isStamped: true };
const rejected: AuditState = { text: '已驳回', color: '#E64340' };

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
