import { Toast } from '@/component/PQComponent';
import { TextForm } from '@/component/shared/forms/TextForm';
import { Loading } from '@/component/shared/overlays/Loading';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { surveyApi } from '@/services/surveyService';

/** What the photographers' administrator says about the survey of a house. */
export default function SurveyFbAdd({ params: { id: surveyInfoId } }: ScreenProps<{ id: string }>) {
  const { closeScreen } = useScreen();

  const save = async (feedbackNote: string) => {
    Loading.show();
    try {
      await surveyApi.surveyAddFeedBack({ surveyInfoId, feedbackNote });
    } catch {
      return;
    } finally {
      Loading.hidden();
    }
    Toast.show('添加成功');
    events.emit('refreshSurveyDetail');
    closeScreen();
  };

  return <TextForm title="反馈信息" sendText="保存" placeholder="请输入反馈信息" maxLength={200} onSend={save} />;
}
