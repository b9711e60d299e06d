/*
 * Takes the reason for sending a split back and submits it. Only after success are the other
 * screens told, the opener called and this screen closed.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { commissionExamineApi } from '@/services/commissionExamineService';
import { tellOfDecision } from '../tellOfDecision';

interface Params {
  contractId: string;
  examineId: string;
  /** Told of the reason once it was sent. */
  getRejectReason?: (reason: string) => unknown;
}

/** Why the split of a commission goes back to the agent. */
export default function AchievementExamineReject({ params }: ScreenProps<Params>) {
  const { contractId, examineId, getRejectReason } = params;
  const { closeScreen } = useScreen();

  // A failed request and any answer other than '成功' return early, which leaves the screen open for
  // another try. In the second case the answer itself is shown.
  const send = async (reason: string) => {
    const answer = await commissionExamineApi.rejectExamine({ contractId, examineId, reason }).catch(() => undefined);
    if (answer === undefined) return;
    if (answer !== '成功') return void Toast.show(answer);
    tellOfDecision();
    // The opener may pass no callback. The detail passes its reload here, so its record is loading
    // anew when this screen closes.
    getRejectReason?.(reason);
    Toast.show('审核已驳回');
    closeScreen();
  };

  return (
    <TextForm
      title="驳回理由"
      sendText="保存"
      placeholder="请输入内容"
      emptyText="请输入驳回理由"
      takesBlanks
      onSend={send}
    />
  );
}
