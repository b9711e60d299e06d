import { RejectForm } from '@/component/shared/forms/RejectForm';
import type { ScreenProps } from '@/core/routes';
import type { MaintainAuditRecord } from '@/services/maintainerService';
import { useRejection } from './useRejection';

/** The same for the list of the turntable. */
export default function TurntableAuditReject({
  params: { houseData },
}: ScreenProps<{ houseData: MaintainAuditRecord }>) {
  const reject = useRejection(houseData, 'refreshTurntableAuditList');
  return <RejectForm takesBlanks leaving="none" onSend={reject} />;
}
