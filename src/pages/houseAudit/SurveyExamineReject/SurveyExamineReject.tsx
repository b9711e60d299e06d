/*
 * Asks for a reason and sends it as a rejection of the upload, using the same params as the detail
 * screen.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import { REJECTED } from '../parts/auditStates';
import { judgeUpload } from '../parts/judgements';
import type { UploadParams } from '../SurveyExamineDetail/SurveyExamineDetail';

/** Why the photos of a house go back to whoever took them. */
export default function SurveyExamineReject({ params: { surveyId, houseType } }: ScreenProps<UploadParams>) {
  const { closeScreen } = useScreen();

  const reject = async (rejectReason: string) => {
    // Leaves before the message and the closing, so that after a failed judgement the form stays
    // open with what was typed.
    if (!(await judgeUpload({ surveyId, type: houseType, status: REJECTED, rejectReason }))) return;
    Toast.show('操作成功');
    closeScreen();
  };

  return <TextForm takesBlanks leaving="none" onSend={reject} />;
}
