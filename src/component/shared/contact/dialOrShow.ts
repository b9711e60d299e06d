/*
 * Dials without asking first, and shows the number in a dialog where the phone cannot dial.
 */
import { Dialog, Toast } from '@/component/PQComponent';
import { canDial, dial } from '@/device/dialler';

export const showNumber = (number: string) =>
  Dialog.show({ title: '提示', content: `您的设备不支持该功能，请手动拨打 ${number}` });

const tellWhy = (_number: string, error: unknown) =>
  Toast.show(`出错了：${error instanceof Error ? error.message : error}`);

/** Opens the dialler; a phone without one shows the number. */
export async function dialOrShow(number: string, onFailure: (number: string, error: unknown) => void = tellWhy) {
  // Both calls are awaited inside the `try`; a rejection from a bare `dial(number)` would never
  // reach `onFailure`.
  try {
    if (await canDial(number)) await dial(number);
    else showNumber(number);
  } catch (error) {
    onFailure(number, error);
  }
}
