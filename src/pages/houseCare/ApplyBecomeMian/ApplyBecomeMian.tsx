import { TextForm } from '@/component/shared/forms/TextForm';
import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { maintainerApi } from '@/services/maintainerService';

interface Params {
  houseId: string;
  /** The house is for sale. */
  houseType: boolean;
}

/** Asks to look after a house that somebody else maintains, or that is protected. */
export default function ApplyBecomeMian({ params: { houseId, houseType } }: ScreenProps<Params>) {
  const [, send] = useSend();

  const apply = (applyReason: string) =>
    send(() => maintainerApi.postApplyAuth({ houseId, applyReason }, Boolean(houseType)), {
      doneText: '修改成功',
      tell: () => events.emit('refreshWeihuDetail'),
    });

  return (
    <TextForm
      title="申请成为维护人"
      placeholder="请输入申请理由"
      emptyText="请填写申请理由"
      takesBlanks
      leaving="none"
      onSend={apply}
    />
  );
}
