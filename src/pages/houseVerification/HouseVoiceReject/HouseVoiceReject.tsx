import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { houseVerificationApi } from '@/services/houseVerificationService';

/** Why a recorded call proves nothing. */
export default function HouseVoiceReject({ params: { houseVerifyId } }: ScreenProps<{ houseVerifyId: string }>) {
  const { closeScreen } = useScreen();

  const reject = async (remark: string) => {
    try {
      await houseVerificationApi.voiceCallRejection({ houseVerifyId, remark });
    } catch {
      return;
    }
    Toast.show('保存成功');
    events.emit('refreshHouseVoiceList', {});
    closeScreen();
  };

  return <TextForm sendText="保存" maxLength={20} leaving={{ alwaysAsks: true }} onSend={reject} />;
}
