/*
 * Joins the rent fields and form converters to the shared DemandEdit screen: rentForm turns the
 * record into the opened form, and rentInput turns the edited form into the request.
 */
import { RentFields } from '@/component/shared/demands/DemandFields';
import { missingIn, rentForm, rentInput } from '@/component/shared/demands/demandForms';
import type { ScreenProps } from '@/core/routes';
import type { RentDemand } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';
import { DemandEdit } from '../DemandEdit';

interface Params {
  /** The customer. */
  id: string;
  data: Partial<RentDemand>;
}

/**
 * The customer id and deleted follow the spread, so they win over fields of those names in
 * rentInput's result.
 */
export default function EditRentDemand({ params: { id, data } }: ScreenProps<Params>) {
  return (
    <DemandEdit
      title="租赁住宅"
      opened={rentForm(data)}
      Fields={RentFields}
      missingIn={missingIn}
      send={(form, findPlaces) =>
        customerApi.editRentDemand({ ...rentInput(form, findPlaces), customerSourceId: id, deleted: false }, true)
      }
    />
  );
}
