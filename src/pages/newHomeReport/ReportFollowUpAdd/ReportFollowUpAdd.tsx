import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { newHomeReportApi } from '@/services/newHomeReportService';

/** Writes down how a reported customer is being followed. */
export default function ReportFollowUpAdd({ params: { reportId = '' } }: ScreenProps<{ reportId?: string }>) {
  const { leaveAfter } = useScreen();

  const saveFollowUp = async (content: string) => {
    if (!content) return void Toast.show('请输入跟进内容');
    try {
      await newHomeReportApi.addReportFollowUp({ content, reportId }, true);
    } catch {
      return;
    }
    Toast.show('添加成功');
    events.emit('refreshReportFollowUpListListener');
    leaveAfter(200);
    // "保存" takes no further tap before the form has gone.
    return new Promise<never>(() => {});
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
