import { type AuditState, passed, rejected, waiting } from '@/component/shared/houseCards/auditStates';
import { isCode } from '@/core/utils/isCode';
import type { CertificateAuditRow } from '@/services/certificateAuditService';

const runOut: AuditState = { ...passed, text: '证书过期' };

export const REJECTED = rejected.text;

/** How an audit stands, by its result. */
export const auditStatus = ({
  examinationStatus,
  examinationResult,
}: Pick<CertificateAuditRow, 'examinationStatus' | 'examinationResult'>): AuditState | undefined =>
  isCode(examinationStatus, 0) ? waiting : [rejected, passed, runOut][examinationResult ?? -1];

/** By the text that the list has shown. */
export const auditStatusNamed = (name: string) => [waiting, rejected, passed, runOut].find(({ text }) => text === name);

/** How an accusation against a paper stands, by its status. */
export const CertificateStateTab = [waiting, passed, rejected];
