import type { CertificateAuditRow } from '@/services/certificateAuditService';

export interface AuditStatus {
  text: string;
  color: string;
  /** Such a paper bears the stamp. */
  isStamped?: boolean;
}

const GREEN = '#3CB298';
const waiting: AuditStatus = { text: '待审核', color: '#FF6010' };
const rejected: AuditStatus = { text: '已驳回', color: '#E64340' };
const passed: AuditStatus = { text: '已通过', color: GREEN, isStamped: true };
const runOut: AuditStatus = { text: '证书过期', color: GREEN, isStamped: true };

export const REJECTED = rejected.text;

/** How an audit stands, by its result. */
export const auditStatus = ({
  examinationStatus,
  examinationResult,
}: Pick<CertificateAuditRow, 'examinationStatus' | 'examinationResult'>): AuditStatus | undefined =>
  examinationStatus === 0 ? waiting : [rejected, passed, runOut][examinationResult ?? -1];

/** By the text that the list has shown. */
export const auditStatusNamed = (name: string) => [waiting, rejected, passed, runOut].find(({ text }) => text === name);

/** How an accusation against a paper stands, by its status. */
export const accusationStates = [waiting, passed, rejected];
