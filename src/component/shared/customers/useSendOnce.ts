import { useRef } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';

/**
 * For a form that stays open for a moment after it was saved, to be read: it sends nothing a second time, and the
 * customer's page is told at once.
 */
export function useSendOnce(onSaved: () => void, closesAfter: number) {
  const { leaveAfter } = useScreen();
  const isSaved = useRef(false);

  return async (send: () => Promise<unknown>, successText: string) => {
    if (isSaved.current) return;
    await send();
    isSaved.current = true;
    onSaved();
    Toast.show(successText);
    events.emit('refreshCustomerDetail');
    leaveAfter(closesAfter);
  };
}
