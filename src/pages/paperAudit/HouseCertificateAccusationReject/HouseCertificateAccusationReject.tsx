/*
 * Asks for the reason of a rejection and sends it with the accusation's ids through the decision
 * hook, then returns to the list of accusations.
 */
import { TextForm } from '@/component/shared/forms/TextForm';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import type { AccusationRecord } from '@/services/accusationAuditService';
import { useAccusationDecision } from '../parts/useAccusationDecision';

const REJECTED = 2;

/** Why an accusation is unfounded. */
export default function HouseCertificateAccusationReject({
  params: { certificatDetails },
}: ScreenProps<{ certificatDetails: AccusationRecord }>) {
  const { houseId, id } = certificatDetails;
  // The way back is given to the hook, which uses it after the reading time; the form itself gets
  // leaving="none".
  const decide = useAccusationDecision(() => NavigationService.goPage({}, 'HouseCertificateAccusationAudit'));
  return (
    <TextForm
      title="举报驳回"
      sendText="保存"
      placeholder="请输入驳回原因"
      leaving="none"
      onSend={(rejectReason) => decide({ houseId, id, status: REJECTED, rejectReason })}
    />
  );
}
