import { _showToast } from '@/component/shared/overlays/ToastHelper';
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
  _showToast('已全部标为已读');
}
