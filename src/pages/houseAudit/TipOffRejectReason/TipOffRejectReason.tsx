/*
 * Asks for a remark and rejects the complaint with it, showing a loading sign meanwhile. The
 * params are passed on whole to the judgement.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { surroundings } from '@/core/surroundings';
import { REJECTED } from '../parts/auditStates';
import { judgeTipOff, type TipOffParams } from '../parts/judgements';

/** Why a report of a wrong listing is unfounded. */
export default function TipOffRejectReason({ params }: ScreenProps<TipOffParams>) {
  const { closeScreen } = useScreen();

  const reject = async (remark: string) => {
    const endLoading = surroundings.showLoading();
    const isRejected = await judgeTipOff(params, { status: REJECTED, remark });
    // Has to come before the check below, or a refused judgement would leave the loading sign up.
    // The form then stays open for another try.
    endLoading();
    if (!isRejected) return;
    Toast.show('已驳回');
    closeScreen();
  };

  return (
    <TextForm
      sendText="保存"
      placeholder="请输入驳回理由，100字以内"
      emptyText="请输入驳回原因"
      takesBlanks
      leaving={{ alwaysAsks: true, takesBackKey: false }}
      onSend={reject}
    />
  );
}
