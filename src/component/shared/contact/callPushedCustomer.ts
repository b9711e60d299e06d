import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { pushedCustomerApi } from '@/services/pushedCustomerService';
import { Loading } from '../overlays/Loading';
import { callNumber } from './callNumber';

/** Asks whether to call somebody from a live stream, through a number that stands for his own. */
export async function callPushedCustomer({ pushId = '' }: { pushId?: string }) {
  const number = await Loading.during(pushedCustomerApi.getCustomerVirtualNum({ pushId })).catch(() => undefined);
  // A refusal has been shown.
  if (number === undefined) return;
  if (!number) return Toast.show('未获取到隐私号');
  // A page on show lists the call.
  callNumber(number, { onDial: () => events.emit('refreshCustomerSourceFollowUpInfo') });
}
