/*
 * Takes the reason from a text form and hands it to the shared rejection hook.
 */
import { TextForm } from '@/component/shared/forms/TextForm';
import type { ScreenProps } from '@/core/routes';
import type { MaintainAuditRecord } from '@/services/maintainerService';
import { useRejection } from './useRejection';

/** The same for the list of the turntable. */
export default function TurntableAuditReject({
  params: { houseData },
}: ScreenProps<{ houseData: MaintainAuditRecord }>) {
  // The event has to be the one TurntableAuditList names as `reloadsOn`, or that list would not
  // hear of the rejection.
  const reject = useRejection(houseData, 'refreshTurntableAuditList');
  return <TextForm takesBlanks leaving="none" onSend={reject} />;
}
