import { TextForm } from '@/component/shared/forms/TextForm';
import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { houseVerificationApi } from '@/services/houseVerificationService';

/** Why a recorded call proves nothing. */
export default function HouseVoiceReject({ params: { houseVerifyId } }: ScreenProps<{ houseVerifyId: string }>) {
  const [, send] = useSend();

  const reject = (remark: string) =>
    send(() => houseVerificationApi.voiceCallRejection({ houseVerifyId, remark }), {
      doneText: '保存成功',
      tell: () => events.emit('refreshHouseVoiceList', {}),
    });

  return <TextForm sendText="保存" maxLength={20} leaving={{ alwaysAsks: true }} onSend={reject} />;
}
