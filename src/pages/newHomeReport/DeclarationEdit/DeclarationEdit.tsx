import type { ScreenProps } from '@/core/routes';
import { NewSubscription } from './NewSubscription';
import { Subscription } from './Subscription';

interface Params {
  /** With `edit`: a new one is entered after the take-look in `data`. */
  add: boolean;
  edit: boolean;
  /** Its amounts can be corrected. */
  rEdit?: boolean;
  data: { id?: string; subscribeId?: string; reportId?: string; takeLookId?: string };
}

/** What a customer has bought at the project that he was reported to. */
export default function DeclarationEdit({ params: { add, edit, rEdit = false, data } }: ScreenProps<Params>) {
  if (add && edit) return <NewSubscription reportId={data.reportId} takeLookId={data.takeLookId} />;
  const id = data.subscribeId || data.id || '';
  return <Subscription key={id} id={id} rEdit={rEdit} />;
}
