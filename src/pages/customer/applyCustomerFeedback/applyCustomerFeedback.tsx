/*
 * Sends the typed feedback about a customer to the service, and emits an event so that the
 * customer's detail page can refresh. The form itself is TextForm, which hands its text to apply.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { customerApi } from '@/services/customerService';

/** Tells the anchor what has become of a customer from the live stream. */
export default function ApplyCustomerFeedback({ params: { id } }: ScreenProps<{ id: string }>) {
  const [, send] = useSend();

  const apply = async (feedBackReason: string) => {
    // An empty text ends here with a toast, so no request is made.
    if (!feedBackReason) return void Toast.show('请输入详细跟进内容');
    await send(() => customerApi.applyCustomerFeedback({ feedBackReason, customerId: id }, true), {
      doneText: '添加成功',
      tell: () => events.emit('refreshCustomerDetail'),
    });
  };

  return <TextForm title="反馈原因" placeholder="请输入详细跟进" emptyText="" onSend={apply} />;
}
