import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { customerApi } from '@/services/customerService';

/** Tells the anchor what has become of a customer from the live stream. */
export default function ApplyCustomerFeedback({ params: { id } }: ScreenProps<{ id: string }>) {
  const { closeScreen } = useScreen();

  const send = async (feedBackReason: string) => {
    if (!feedBackReason) return void Toast.show('请输入详细跟进内容');
    try {
      await customerApi.applyCustomerFeedback({ feedBackReason, customerId: id }, true);
    } catch {
      return;
    }
    Toast.show('添加成功');
    events.emit('refreshCustomerDetail');
    closeScreen();
  };

  return <TextForm title="反馈原因" placeholder="请输入详细跟进" emptyText="" onSend={send} />;
}
