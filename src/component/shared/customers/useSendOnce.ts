import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';

/** For a form about a customer, which stays open for a moment to be read: the customer's page is told at once. */
export function useSendOnce(onSaved: () => void, readingTime: number) {
  const [, send] = useSend();
  const tell = () => {
    onSaved();
    events.emit('refreshCustomerDetail');
  };
  return (ask: () => Promise<unknown>, doneText: string) => send(ask, { doneText, tell, readingTime });
}
