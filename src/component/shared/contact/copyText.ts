/*
 * Writes a value to the clipboard, null as empty text, and toasts the outcome.
 */
import { Toast } from '@/component/PQComponent';
import { writeToClipboard } from '@/device/clipboard';

export async function copyText(text?: string | number | null) {
  try {
    await writeToClipboard(String(text ?? ''));
    Toast.success('复制成功');
  } catch {
    Toast.fail('复制失败');
  }
}
