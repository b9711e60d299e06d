import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import { type AccusationDecision, accusationAuditApi } from '@/services/accusationAuditService';

const READING_TIME = 1500;

/** Judges an accusation and leaves a moment later; the promise lasts until then, or ends with a failure. */
export function useAccusationDecision(leave?: () => void) {
  const [, send] = useSend();
  const tell = () => {
    events.emit('refreshHouseCertificateAccusationAuditList');
    events.emit('refreshApprovalCenter');
  };
  return (decision: AccusationDecision) =>
    send(() => accusationAuditApi.auditApproved(decision, true), {
      doneText: '操作成功',
      tell,
      readingTime: READING_TIME,
      leave,
    });
}
