/**
 * Pairs the text of each audit outcome with its colour; of the three, only `passed` is stamped.
 */
export interface AuditState {
  text: string;
  color: string;
  /** Such an audit bears the stamp. */
  isStamped?: boolean;
}

export const waiting: AuditState = { text: '待审核', color: '#FF6010' };
export const passed: AuditState = { text: '已通过', color: '#3CB298', isStamped: true };
export const rejected: AuditState = { text: '已驳回', color: '#E64340' };
