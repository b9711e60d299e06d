import { Toast } from '@/component/PQComponent';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import type { KeyQRPayload } from '@/services/keyService';

function payloadOf(text: string): Partial<KeyQRPayload> {
  if (!text.includes('QRCodeType')) return {};
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** Goes on to what a scanned code stands for; `closeScanner` leaves the scanner. */
export function openCode(text: string, closeScanner: () => void) {
  const payload = payloadOf(text);
  const mayTakeKeys = AppStorage.get('Authenticate')?.homeModulesfunctionButtonListkeyManagement;

  if (mayTakeKeys && payload.QRCodeType === 'borrowStoreKey' && payload.storeId) {
    return NavigationService.replacePage({ storeId: payload.storeId }, 'KeyManagementLendding');
  }
  if (mayTakeKeys && payload.QRCodeType === 'borrowUserKey' && payload.userId) {
    const { userId } = payload;
    if (String(userId) !== String(AppStorage.get('Id'))) {
      return NavigationService.replacePage({ userId }, 'KeyManagementLendding');
    }
    closeScanner();
    return Toast.show('不允许借自己名下的钥匙！');
  }
  Toast.show('二维码不能识别，请重新选择图片');
}
