/*
 * Collects the reasons for turning down a paper and sends them as an audit decision. Only after
 * the server has accepted it are the lists told, the user informed and the list page opened.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { RejectReasonsForm } from '@/component/shared/papers/RejectReasonsForm';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { surroundings } from '@/core/surroundings';
import { type CertificateAuditDecision, certificateAuditApi } from '@/services/certificateAuditService';

type Params = Pick<CertificateAuditDecision, 'approvalId' | 'certificateType' | 'businessType' | 'houseId'>;

/**
 * The same 0 that auditStatus reads as rejected.
 */
const REJECTS = 0;

/** Why a paper of a house does not count. */
export default function LCertificateReject({ params }: ScreenProps<Params>) {
  const { approvalId, certificateType, businessType, houseId } = params;

  const reject = async (rejectReasonList: string[], remark: string) => {
    const endLoading = surroundings.showLoading();
    try {
      await certificateAuditApi.examineAdopt({
        approvalId,
        certificateType,
        businessType,
        houseId,
        examinationResult: REJECTS,
        remark,
        ...(rejectReasonList.length > 0 && { rejectReasonList }),
      });
    } catch {
      // The finally block still ends the loading sign, but the events, the toast and the way back
      // are skipped, so the user stays on the form.
      return;
    } finally {
      endLoading();
    }
    // Renews the lists of AuditedPapers, which would otherwise still show the paper as waiting.
    events.emit('NotificationList', {});
    events.emit('refreshApprovalCenter');
    Toast.show('已驳回');
    NavigationService.goPage({}, 'LCertificateList');
  };

  return <RejectReasonsForm onSend={({ ids, other }) => reject(ids, other)} />;
}
