/*
 * Joins the trade fields and form converters to the shared DemandEdit screen: tradeForm turns the
 * record into the opened form, and tradeInput turns the edited form into the request.
 */
import { TradeFields } from '@/component/shared/demands/DemandFields';
import { missingIn, tradeForm, tradeInput } from '@/component/shared/demands/demandForms';
import type { ScreenProps } from '@/core/routes';
import type { TradeDemand } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';
import { DemandEdit } from '../DemandEdit';

interface Params {
  /** The customer. */
  id: string;
  data: Partial<TradeDemand>;
}

/**
 * The customer id and deleted follow the spread, so they win over fields of those names in
 * tradeInput's result.
 */
export default function EditTradeDemand({ params: { id, data } }: ScreenProps<Params>) {
  return (
    <DemandEdit
      title="二手住宅"
      opened={tradeForm(data)}
      Fields={TradeFields}
      missingIn={missingIn}
      send={(form, findPlaces) =>
        customerApi.editTradeDemand({ ...tradeInput(form, findPlaces), customerSourceId: id, deleted: false }, true)
      }
    />
  );
}
