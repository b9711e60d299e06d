/*
 * Shows an application to join or leave the staff, built from two requests made one after the
 * other: the task's record, then the person it names. The merged record feeds the card on top and
 * the sections below it.
 */
import { ApprovalDetailPage, type ApprovalDetailParams } from '@/component/shared/approval/ApprovalDetailPage';
import { pendingRequests } from '@/core/http/PendingRequests';
import type { ScreenProps } from '@/core/routes';
import { approvalApi } from '@/services/approvalService';
import { StaffCard } from './StaffCard';
import { StaffSections } from './StaffSections';

/**
 * Without a record the second request is not sent, and without a person the result is empty too,
 * so the children can rely on `person` being there.
 */
async function getRecord({ taskId, type }: ApprovalDetailParams) {
  const step = pendingRequests.steps();
  const record = await approvalApi.getUserTaskDetail(taskId, type);
  const person = record && (await step(() => approvalApi.getUsersDetail(record.userApplyInfo.userId)));
  return person && { ...record, person };
}

/** Somebody wants to join the staff, or to leave it. */
export default function ApprovalJoiningOrLeavingDetail({ params }: ScreenProps<ApprovalDetailParams>) {
  return (
    <ApprovalDetailPage
      title="审核详情"
      taskId={params.taskId}
      getRecord={() => getRecord(params)}
      below={({ person }) => <StaffSections person={person} />}
    >
      {({ person, userApplyInfo }) => <StaffCard person={person} isLeaving={userApplyInfo.isLeaving} />}
    </ApprovalDetailPage>
  );
}
