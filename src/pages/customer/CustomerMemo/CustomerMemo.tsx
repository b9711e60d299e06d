/*
 * Takes a note on a lead, saves it under the loading overlay and then informs whoever shows it.
 * The opening page is told through its callback, and other pages through events.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { useSend } from '@/component/shared/forms/useSend';
import { Loading } from '@/component/shared/overlays/Loading';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { customerApi } from '@/services/customerService';

interface Params {
  /** By which the notes on a lead are kept. */
  id: string;
  /** Called when the note was saved. */
  callBack?: () => void;
}

/** Writes a note on a lead. */
export default function CustomerMemo({ params: { id, callBack } }: ScreenProps<Params>) {
  const [, send] = useSend();

  const save = async (remark: string) => {
    // An empty note is turned away with a message and nothing is sent.
    if (!remark) return void Toast.show('请输入详细备注内容');
    await send(() => Loading.during(customerApi.addMemo({ remark, sourceId: id })), {
      doneText: '添加成功',
      // The callback is optional, so the page can be opened without one. CustomerMemoList passes
      // the refresh of its list here, while the two events reach the customer lists and the detail
      // page.
      tell() {
        callBack?.();
        events.emit('refreshCustomerList');
        events.emit('refreshCustomerDetail');
      },
    });
  };

  return (
    <TextForm
      title="备注信息"
      sendText="保存"
      heading="详细备注"
      placeholder="请输入详细备注"
      emptyText=""
      maxLength={200}
      onSend={save}
    />
  );
}
