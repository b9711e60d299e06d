/*
 * Takes the text of a follow-up, sends it for one report and announces it to the lists that show
 * follow-ups.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { newHomeReportApi } from '@/services/newHomeReportService';

/** Writes down how a reported customer is being followed. */
export default function ReportFollowUpAdd({ params: { reportId = '' } }: ScreenProps<{ reportId?: string }>) {
  const [, send] = useSend();

  const saveFollowUp = async (content: string) => {
    // Empty text ends here with a toast, before any request is made.
    if (!content) return void Toast.show('请输入跟进内容');
    await send(() => newHomeReportApi.addReportFollowUp({ content, reportId }, true), {
      doneText: '添加成功',
      // FollowUpLogsList listens for exactly this name, so a change here has to be made there too.
      tell: () => events.emit('refreshReportFollowUpListListener'),
      readingTime: 200,
    });
  };

  return (
    <TextForm
      title="填写跟进信息"
      sendText="保存"
      placeholder="请输入详细跟进"
      emptyText=""
      maxLength={200}
      leaving="none"
      onSend={saveFollowUp}
    />
  );
}
