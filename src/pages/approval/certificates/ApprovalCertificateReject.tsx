import { useApprovalDecision } from '@/component/shared/approval/useApprovalDecision';
import { RejectReasonsForm } from '@/component/shared/papers/RejectReasonsForm';
import { rejectText } from '@/core/rejectText';
import type { ScreenProps } from '@/core/routes';

export default function ApprovalCertificateReject({ params: { taskId } }: ScreenProps<{ taskId: string }>) {
  const decide = useApprovalDecision(taskId);
  return (
    <RejectReasonsForm
      onSend={(reasons) => {
        const content = rejectText(reasons);
        return decide({ pass: false, comment: content, reasonMap: { content, imageList: [] } });
      }}
    />
  );
}
