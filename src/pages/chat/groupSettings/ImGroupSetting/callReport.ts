import { Dialog } from '@/component/PQComponent';
import { canDial, dial } from '@/device/dialler';

/** Opens the dialler; a phone without one shows the number. */
export async function callReport(number: string) {
  try {
    if (await canDial(number)) return await dial(number);
  } catch {
    // The user is told below, as when the phone cannot dial at all.
  }
  Dialog.show({ title: '提示', content: `您的设备不支持该功能，请手动拨打 ${number}` });
}
