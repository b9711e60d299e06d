import { Dialog, Toast } from '@/component/PQComponent';
import { canDial, dial } from '@/device/dialler';
import { showNumber } from './dialOrShow';

export interface CallQuestion {
  /** Stands before the number. */
  text?: string;
  confirmText?: string;
  /** A phone that says it cannot dial only shows the number; else the dialler is tried all the same. */
  needsDialler?: boolean;
  /** It shows the number until that has been read, for who has to dial it by hand. */
  isReadOff?: boolean;
  /** Told before the dialler opens, for calls that count. */
  onDial?: () => unknown;
}

const NO_NUMBER = '号码为空无法拨打';

/** Asks, then opens the phone's dialler. `dialOrShow` opens it without a question. */
export function callNumber(number?: string | null, { text = '是否拨打:', confirmText, ...call }: CallQuestion = {}) {
  if (!number) return Toast.show(NO_NUMBER);
  Dialog.show({
    type: 'confirm',
    title: '提示',
    content: text + number,
    rightText: confirmText,
    confirmAfterClose: true,
    canCloseOutside: true,
    onConfirm: () => dialNumber(number, call),
  });
}

/** What follows the question, for screens that ask it themselves. */
export async function dialNumber(number: string, { needsDialler, isReadOff, onDial }: CallQuestion = {}) {
  if (!number) return Toast.show(NO_NUMBER);
  try {
    if (!(await canDial(number))) {
      if (isReadOff) return showNumber(number);
      Toast.show(`您的设备不支持该功能，请手动拨打 ${number}`);
      if (needsDialler) return;
    }
    onDial?.();
    await dial(number);
  } catch (error) {
    Toast.show(`出错了：${error instanceof Error ? error.message : error}`);
  }
}
