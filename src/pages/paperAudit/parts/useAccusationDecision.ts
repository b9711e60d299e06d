import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { type AccusationDecision, accusationAuditApi } from '@/services/accusationAuditService';

const READING_TIME = 1500;

/** Judges an accusation and leaves a moment later; the promise lasts until then, or ends with a failure. */
export function useAccusationDecision(leave?: () => void) {
  const { leaveAfter, closeScreen } = useScreen();
  return async (decision: AccusationDecision) => {
    try {
      await accusationAuditApi.auditApproved(decision, true);
    } catch {
      return;
    }
    events.emit('refreshHouseCertificateAccusationAuditList');
    events.emit('refreshApprovalCenter');
    Toast.show('操作成功');
    await new Promise<void>((resolve) =>
      leaveAfter(READING_TIME, () => {
        (leave ?? closeScreen)();
        resolve();
      }),
    );
  };
}
