import { ApprovalStatus } from '@/component/shared/approval/ApprovalDetailPage';
import type { AuditState } from '@/component/shared/houseCards/auditStates';

/** How the audit of a page stands, at its head. */
export const AuditStatus = ({ state }: { state?: AuditState }) => (
  <ApprovalStatus record={{ statusValue: state?.text ?? '', statusColor: state?.color ?? '' }} />
);
