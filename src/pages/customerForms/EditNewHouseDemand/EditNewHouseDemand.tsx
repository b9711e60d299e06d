/*
 * Edits the new-home demand of a stored customer by giving `DemandEdit` the matching fields, the
 * opened form and a request that adds the customer's id.
 */
import { NewHomeFields } from '@/component/shared/demands/DemandFields';
import { newHomeForm, newHomeInput } from '@/component/shared/demands/demandForms';
import type { ScreenProps } from '@/core/routes';
import type { NewHomeDemand } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';
import { DemandEdit } from '../DemandEdit';

interface Params {
  /** The customer. */
  id: string;
  data: Partial<NewHomeDemand>;
}

/**
 * Passes no `missingIn`, so the form is sent without a check, just as the demand step leaves type
 * 3 unchecked.
 */
export default function EditNewHouseDemand({ params: { id, data } }: ScreenProps<Params>) {
  return (
    <DemandEdit
      title="新房不限"
      opened={newHomeForm(data)}
      Fields={NewHomeFields}
      send={(form, findPlaces) =>
        customerApi.editNewHouseDemand(
          { ...newHomeInput(form, findPlaces), customerSourceId: id, deleted: false },
          true,
        )
      }
    />
  );
}
