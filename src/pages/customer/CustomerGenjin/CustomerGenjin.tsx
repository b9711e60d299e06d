/*
 * Takes a follow-up note of up to 200 characters, saves it for one customer and tells the lists by
 * events. Sending goes through useSendOnce, which is given the announcement to make and runs the
 * request built in save.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { useSendOnce } from '@/component/shared/customers/useSendOnce';
import { TextForm } from '@/component/shared/forms/TextForm';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { customerApi } from '@/services/customerService';

interface Params {
  /** The customer. */
  id: string;
  callBack?: (id: string) => void;
}

/** Writes down what was done with a customer. */
export default function CustomerGenjin({ params: { id } }: ScreenProps<Params>) {
  // The first event refreshes the full list of notes and carries no id; the second carries it, so
  // that a listener can tell which customer has changed.
  const tellLists = () => {
    events.emit('refreshFollowUpDataListener');
    events.emit('refreshSingleCustomerfollowUp', id);
  };
  const sendOnce = useSendOnce(tellLists, 1000);

  const save = async (memo: string, saved: () => void) => {
    // An empty note ends here with a message, before any request is made.
    if (!memo) return void Toast.show('请输入详细跟进内容');
    const send = async () => {
      // saved comes after the await, so a failed request throws past it and the form is not told
      // that the note was kept.
      await customerApi.addFollowUp({ memo, customId: id }, true);
      saved();
    };
    await sendOnce(send, '添加成功');
  };

  return (
    <TextForm
      title="跟进信息"
      sendText="保存"
      placeholder="请输入详细跟进"
      emptyText=""
      maxLength={200}
      onSend={(memo, _images, _ids, saved) => save(memo, saved)}
    />
  );
}
