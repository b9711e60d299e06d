/*
 * Collects reject reasons, sends them as a refusal of the task and closes once the server no
 * longer lets the user examine it. After a successful decision the record is read again, and that
 * answer decides about closing.
 */
import { useApprovalDecision } from '@/component/shared/approval/useApprovalDecision';
import { RejectReasonsForm } from '@/component/shared/papers/RejectReasonsForm';
import { useScreen } from '@/core/hooks/useScreen';
import { rejectText } from '@/core/rejectText';
import type { ScreenProps } from '@/core/routes';
import { approvalApi } from '@/services/approvalService';

export default function ApprovalCertificateReject({ params: { taskId } }: ScreenProps<{ taskId: string }>) {
  const decide = useApprovalDecision(taskId);
  const { closeScreen } = useScreen();
  // A failed read counts as still waiting, so the screen stays open when the outcome is unknown. A
  // missing record gives undefined and lets it close.
  const isWaiting = () =>
    approvalApi.getCertificateDetailInfo(taskId).then(
      (record) => record?.canExamine,
      () => true,
    );
  return (
    <RejectReasonsForm
      onSend={async (reasons) => {
        const content = rejectText(reasons);
        const isRefused = await decide({ pass: false, comment: content, reasonMap: { content, imageList: [] } });
        // The second request is made only after decide reports success; otherwise the form stays.
        if (isRefused && !(await isWaiting())) closeScreen();
      }}
    />
  );
}
