/*
 * Shows the sale form or the rent form, as houseType says, and hands it the house's id with the
 * record it starts from, so nothing is loaded here.
 */
import type { ScreenProps } from '@/core/routes';
import type { KeyMaintenanceRecord } from '@/services/houseEntryRecords';
import { RentMaintainForm } from './RentMaintainForm';
import { SaleMaintainForm } from './SaleMaintainForm';

interface Params {
  id: string;
  /** The house is for sale. */
  houseType: boolean;
  /** Empty when nothing is known yet. */
  weihuData: KeyMaintenanceRecord;
}

export default function WeihuEdit({ params: { id, houseType, weihuData } }: ScreenProps<Params>) {
  const Form = houseType ? SaleMaintainForm : RentMaintainForm;
  return <Form id={id} weihuData={weihuData} />;
}
