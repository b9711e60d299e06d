import { Toast } from '@/component/PQComponent';
import { TextForm } from '@/component/shared/forms/TextForm';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { type PushedCustomer, pushedCustomerApi } from '@/services/pushedCustomerService';

/** Writes down what was done about a customer from a live stream. */
export default function EditCustomerFollowUp({
  params: { customerDetail },
}: ScreenProps<{ customerDetail?: Pick<PushedCustomer, 'pushId'> }>) {
  const { closeScreen, leaveAfter } = useScreen();

  const save = async (context: string, saved: () => void) => {
    try {
      await pushedCustomerApi.addFollowUp({ context, pushId: customerDetail?.pushId ?? '' }, true);
    } catch {
      return;
    }
    saved();
    Toast.show('添加成功');
    events.emit('refreshCustomerSourceFollowUpList');
    events.emit('refreshCustomerSourceFollowUpInfo');
    await new Promise<void>((resolve) =>
      leaveAfter(200, () => {
        closeScreen();
        resolve();
      }),
    );
  };

  return (
    <TextForm
      title="填写跟进信息"
      sendText="保存"
      placeholder="请输入详细跟进"
      emptyText="请输入跟进内容"
      takesBlanks
      maxLength={500}
      onSend={(context, _images, _ids, saved) => save(context, saved)}
    />
  );
}
