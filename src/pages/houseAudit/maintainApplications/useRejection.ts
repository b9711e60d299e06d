import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { type MaintainAuditRecord, maintainerApi } from '@/services/maintainerService';
import { REJECTED } from '../parts/auditStates';

/** Rejects an application and goes back to the list, which hears of it by `tells`. */
export function useRejection(
  { houseId, id }: MaintainAuditRecord,
  tells: 'refreshMaintainAudit' | 'refreshTurntableAuditList',
) {
  const { closeScreen } = useScreen();
  return async (rejectReason: string) => {
    try {
      await maintainerApi.postMaintainAudit({ houseId, status: REJECTED, rejectReason, id });
    } catch {
      return;
    }
    Toast.show('操作成功');
    events.emit(tells, id);
    closeScreen();
  };
}
