import type { ApprovalDetailRecord } from '@/services/approvalService';

/** Why a rejected task was rejected; "-" when nobody said why. Other tasks have no such reason. */
export const rejectReasonOf = ({ statusValue, nodeList }: ApprovalDetailRecord) =>
  statusValue === '审核驳回' && nodeList?.length ? nodeList[0].reason || '-' : undefined;
