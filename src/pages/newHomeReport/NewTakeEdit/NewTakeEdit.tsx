import type { ScreenProps } from '@/core/routes';
import { NewTakeLook, type ReportedCustomer } from './NewTakeLook';
import { TakeLook } from './TakeLook';

interface TakeLookKey {
  takeLookId?: string;
  id?: string;
}

interface Params {
  /** A new one is entered for the report in `reportData`. */
  add: boolean;
  edit: boolean;
  reportData?: ReportedCustomer & TakeLookKey;
  /** The row of a list. */
  data?: TakeLookKey;
}

/** A customer's visit to the project that he was reported to. */
export default function NewTakeEdit({ params: { add, reportData, data } }: ScreenProps<Params>) {
  if (add && reportData) return <NewTakeLook report={reportData} />;
  const key = reportData ?? data;
  const id = key?.takeLookId || key?.id || '';
  return <TakeLook key={id} id={id} />;
}
