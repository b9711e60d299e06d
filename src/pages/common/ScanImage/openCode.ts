/*
 * Sorts the text of a scanned code into a destination and opens it. A login code is tried first,
 * then the JSON payloads for keys and courses. A text that fits none of them ends in the last
 * toast, while an empty one does nothing.
 */
import { Toast } from '@/component/PQComponent';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { isScanLogin } from '@/core/ownAddress';
import { isSameId } from '@/core/utils/isSameId';
import type { KeyQRPayload } from '@/services/keyService';

type Payload = KeyQRPayload | { QRCodeType: 'courseQRCode'; courseId: string };

function payloadOf(text: string): Partial<Payload> {
  // Spares plain texts the parse. A text that has the word but is no JSON ends in the `catch`,
  // with the same empty payload.
  if (!text.includes('QRCodeType')) return {};
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** Goes on to what a scanned code stands for; `closeScanner` leaves the scanner. */
export function openCode(text: string, closeScanner: () => void) {
  if (!text) return;
  // The scanner stays below: who is refused there comes back to it.
  if (isScanLogin(text)) return NavigationService.goPage({ scanData: text }, 'ScanLogin');
  const payload = payloadOf(text);
  const mayTakeKeys = AppStorage.get('Authenticate')?.homeModulesfunctionButtonListkeyManagement;

  // Without the right to manage keys, or without its id, a key code falls through to the last
  // toast.
  if (mayTakeKeys && payload.QRCodeType === 'borrowStoreKey' && payload.storeId) {
    return NavigationService.replacePage({ storeId: payload.storeId }, 'KeyManagementLendding');
  }
  if (mayTakeKeys && payload.QRCodeType === 'borrowUserKey' && payload.userId) {
    const { userId } = payload;
    if (!isSameId(userId, AppStorage.get('Id'))) {
      return NavigationService.replacePage({ userId }, 'KeyManagementLendding');
    }
    closeScanner();
    return Toast.show('不允许借自己名下的钥匙！');
  }
  if (payload.QRCodeType === 'courseQRCode' && payload.courseId) {
    return NavigationService.replacePage({ id: payload.courseId }, 'CourseDetail');
  }
  Toast.show('二维码不能识别，请重新选择图片');
}
