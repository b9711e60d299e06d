import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { messageCenterApi } from '@/services/messageService';

/** Marks every system message read; each place that counts them follows. */
export async function allRead() {
  try {
    await messageCenterApi.setAllMessageRead();
  } catch {
    return;
  }
  events.emit('ChangeUnreadNum', 0);
  events.emit('refreshSystemNotificationUnreadNum');
  Toast.show('已全部标为已读');
}
