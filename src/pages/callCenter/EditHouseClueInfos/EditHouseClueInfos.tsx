/*
 * Chooses a form by the `editType` of the route params and hands it the record that came with
 * them. A house and a customer get a form for the whole record. The two owner cases share one name
 * form, which knows nothing of the record and gets the save as a function that already holds the
 * id.
 */
import type { ScreenProps } from '@/core/routes';
import { callCenterClueService } from '@/services/callCenterClueService';
import type { CustomerClue, HouseClue } from '@/services/callCenterRecords';
import { CustomerClueForm } from './CustomerClueForm';
import { HouseClueForm } from './HouseClueForm';
import { OwnerNameForm } from './OwnerNameForm';

/**
 * Checking `editType` is what lets TypeScript read the one record key that belongs to it.
 */
type Params =
  | { editType: 'house'; houseBasicInfos: HouseClue }
  | { editType: 'owner'; houseOwnerInfos: HouseClue }
  | { editType: 'customer'; customerBasicInfos: CustomerClue }
  | { editType: 'customerOwner'; customerOwnerInfos: CustomerClue };

const { editHouseOwnerName, editCustomerOwnerName } = callCenterClueService;

/** Corrects what the office has imported: the house, what somebody looks for, or a name. */
export default function EditHouseClueInfos({ params }: ScreenProps<Params>) {
  if (params.editType === 'house') return <HouseClueForm clue={params.houseBasicInfos} />;
  if (params.editType === 'customer') return <CustomerClueForm clue={params.customerBasicInfos} />;
  if (params.editType === 'owner') {
    const { id, ownerName } = params.houseOwnerInfos;
    // The house service takes the new name as `text`, the customer service further down as
    // `customerName`.
    return <OwnerNameForm name={ownerName} onSave={(text) => editHouseOwnerName({ id, text })} />;
  }
  const { id, name } = params.customerOwnerInfos;
  return <OwnerNameForm name={name} onSave={(customerName) => editCustomerOwnerName({ id, customerName })} />;
}
