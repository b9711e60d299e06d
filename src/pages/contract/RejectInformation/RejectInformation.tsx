/*
 * Takes the reason for a rejection and sends it as a decision with isPass 2, along with the ids of
 * the attached photos.
 */
import { TextForm } from '@/component/shared/forms/TextForm';
import { AppStorage } from '@/core/AppStorage';
import type { ScreenProps } from '@/core/routes';
import { useReviewDecision } from '../parts/useReviewDecision';

/** Why a contract, or its papers, go back to the agent. */
export default function RejectInformation({ params }: ScreenProps<{ id: string; Business?: string | null }>) {
  const decide = useReviewDecision(params.Business);
  // Without tabbercontract, or with no rights stored, the limit is 0 photos instead of 9.
  const { tabbercontract } = AppStorage.get('Authenticate') ?? {};
  return (
    <TextForm
      title="驳回信息"
      emptyText="请输入驳回信息"
      takesBlanks
      maxLength={200}
      photoLimit={tabbercontract ? 9 : 0}
      photosOnSheet
      onSend={(message, _paths, ids) =>
        decide({ contractId: params.id, isPass: 2, message, photos: ids.map((uid) => ({ uid })) })
      }
    />
  );
}
