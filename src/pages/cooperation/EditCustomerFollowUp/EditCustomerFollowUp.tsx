/*
 * Takes a typed follow-up, sends it for the customer's push record and, once that is done, tells
 * other screens to refresh. The form calls save with the text and with its own callback, which
 * runs before the events go out.
 */
import { TextForm } from '@/component/shared/forms/TextForm';
import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { type PushedCustomer, pushedCustomerApi } from '@/services/pushedCustomerService';

/** Writes down what was done about a customer from a live stream. */
export default function EditCustomerFollowUp({
  params: { customerDetail },
}: ScreenProps<{ customerDetail?: Pick<PushedCustomer, 'pushId'> }>) {
  const [, send] = useSend();

  const save = (context: string, saved: () => void) =>
    send(() => pushedCustomerApi.addFollowUp({ context, pushId: customerDetail?.pushId ?? '' }, true), {
      doneText: '添加成功',
      tell() {
        saved();
        // The customer list listens for this name through useRenewal, so both places must change
        // together.
        events.emit('refreshCustomerSourceFollowUpList');
        events.emit('refreshCustomerSourceFollowUpInfo');
      },
      readingTime: 200,
    });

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
