import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import { type MaintainAuditRecord, maintainerApi } from '@/services/maintainerService';
import { REJECTED } from '../parts/auditStates';

/** Rejects an application and goes back to the list, which hears of it by `tells`. */
export function useRejection(
  { houseId, id }: MaintainAuditRecord,
  tells: 'refreshMaintainAudit' | 'refreshTurntableAuditList',
) {
  const [, send] = useSend();
  return (rejectReason: string) =>
    send(() => maintainerApi.postMaintainAudit({ houseId, status: REJECTED, rejectReason, id }), {
      doneText: '操作成功',
      tell: () => events.emit(tells, id),
    });
}
