/*
 * Takes an appeal of at most 50 characters in a shared text form and posts it for the feedback
 * with the given pushId.
 */
import { TextForm } from '@/component/shared/forms/TextForm';
import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { anchorApi } from '@/services/anchorService';

/** What the anchor has to say against an agent's feedback. */
export default function ComplaintEdit({ params: { pushId } }: ScreenProps<{ pushId: string }>) {
  const [, send] = useSend();
  return (
    <TextForm
      title="申诉原因"
      placeholder="请输入申诉原因"
      emptyText="问题描述为空，请填写"
      maxLength={50}
      leaving="none"
      onSend={(auditContent) =>
        send(() => anchorApi.postComplaintEdit({ pushId, appealType: 2, auditContent }), {
          doneText: '操作成功',
          // The event for the list makes FeedbackList renew itself, so that a feedback does not
          // stay under the tab of its former status.
          tell: () => {
            events.emit('refreshComplaintList');
            events.emit('refreshComplaintDetail');
          },
        })
      }
    />
  );
}
