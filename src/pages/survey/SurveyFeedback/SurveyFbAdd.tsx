/*
 * Takes a note of at most 200 characters and saves it as feedback on a survey, under the loading
 * overlay. The `refreshSurveyDetail` event it emits makes both the order page and the feedback
 * list fetch their data again.
 */
import { TextForm } from '@/component/shared/forms/TextForm';
import { useSend } from '@/component/shared/forms/useSend';
import { Loading } from '@/component/shared/overlays/Loading';
import { events } from '@/core/events';
import type { ScreenProps } from '@/core/routes';
import { surveyApi } from '@/services/surveyService';

/** What the photographers' administrator says about the survey of a house. */
export default function SurveyFbAdd({ params: { id: surveyInfoId } }: ScreenProps<{ id: string }>) {
  const [, send] = useSend();

  const save = (feedbackNote: string) =>
    send(() => Loading.during(surveyApi.surveyAddFeedBack({ surveyInfoId, feedbackNote })), {
      doneText: '添加成功',
      tell: () => events.emit('refreshSurveyDetail'),
    });

  return <TextForm title="反馈信息" sendText="保存" placeholder="请输入反馈信息" maxLength={200} onSend={save} />;
}
