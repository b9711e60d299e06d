import { TextForm } from '@/component/shared/forms/TextForm';
import type { ScreenProps } from '@/core/routes';
import type { MaintainAuditRecord } from '@/services/maintainerService';
import { useRejection } from './useRejection';

/** Why an agent does not get to look after a house. */
export default function MaintenanceDiskReject({
  params: { houseData },
}: ScreenProps<{ houseData: MaintainAuditRecord }>) {
  const reject = useRejection(houseData, 'refreshMaintainAudit');
  return <TextForm emptyText="" maxLength={500} leaving="none" onSend={reject} />;
}
