import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { maintainerApi } from '@/services/maintainerService';

interface Params {
  houseId: string;
  /** The house is for sale. */
  houseType: boolean;
}

/** Asks to look after a house that somebody else maintains. */
export default function ApplyBecomeMian({ params: { houseId, houseType } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();

  const saveMaintainer = async (applyReason: string) => {
    try {
      await maintainerApi.postApplyAuth({ houseId, applyReason }, Boolean(houseType));
    } catch {
      return;
    }
    Toast.show('修改成功');
    events.emit('refreshWeihuDetail');
    closeScreen();
  };

  return (
    <TextForm
      title="申请成为维护人"
      placeholder="请输入申请理由"
      emptyText="请填写申请理由"
      takesBlanks
      leaving="none"
      onSend={saveMaintainer}
    />
  );
}
