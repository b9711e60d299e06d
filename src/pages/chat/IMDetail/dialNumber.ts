/*
 * Dials a number where the device can, and otherwise shows it in a dialog.
 */
import { Dialog, Toast } from '@/component/PQComponent';
import { canDial, dial } from '@/device/dialler';

/** A number that a chat shows. */
export async function dialNumber(number: string) {
  try {
    // Awaited here, so that a failing dial also ends in the toast below.
    if (await canDial(number)) return await dial(number);
    Dialog.show({
      title: '提示',
      content: `您的设备不支持该功能，请手动拨打 ${number}`,
      rightText: '确定',
    });
  } catch (error) {
    Toast.show(`出错了：${error instanceof Error ? error.message : error}`);
  }
}
