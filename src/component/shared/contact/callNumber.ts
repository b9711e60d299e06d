import { Dialog, Toast } from '@/component/PQComponent';
import { canDial, dial } from '@/device/dialler';

interface Question {
  /** Stands before the number. */
  text?: string;
  confirmText?: string;
}

/** Asks, then opens the phone's dialler. `dialOrShow` opens it without a question. */
export function callNumber(number?: string | null, { text = '是否拨打:', confirmText }: Question = {}) {
  if (!number) return Toast.show('号码为空无法拨打');
  Dialog.show({
    type: 'confirm',
    title: '提示',
    content: text + number,
    rightText: confirmText,
    confirmAfterClose: true,
    onConfirm: () => dialNumber(number),
  });
}

async function dialNumber(number: string) {
  try {
    if (!(await canDial(number))) Toast.show(`您的设备不支持该功能，请手动拨打 ${number}`);
    await dial(number);
  } catch (error) {
    Toast.show(`出错了：${error instanceof Error ? error.message : error}`);
  }
}
