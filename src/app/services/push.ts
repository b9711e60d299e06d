import { AppStorage } from '@/core/AppStorage';
import { DeviceInfo } from '@/core/DeviceInfo';
import { RNManager } from '@/device/RNManager';
import { registerPushNotification } from '@/store/actions/loginActions';
import { appStore } from '@/store/appStore';

interface Channel {
  register(userId: string): void;
  /** Of a maker that hands out tokens: where they are stored, and what asks for one. */
  token?: { key: 'HWToken' | 'OPPORegID'; asker: 'registerHUAWEI' | 'registerOPPO' };
}

const huawei: Channel = {
  register: () => RNManager.registerHUAWEI?.(),
  token: { key: 'HWToken', asker: 'registerHUAWEI' },
};

/** The push channel of each phone maker, by the brand that the system reports. */
const channels: Record<string, Channel | undefined> = {
  Xiaomi: { register: (userId) => RNManager.registerXiaoMi?.(userId) },
  HUAWEI: huawei,
  HONOR: huawei,
  OPPO: { register: () => RNManager.registerOPPO?.(), token: { key: 'OPPORegID', asker: 'registerOPPO' } },
  vivo: { register: (userId) => RNManager.registerVIVO?.(userId) },
};

const channel = () => channels[DeviceInfo.brand];

/** A build without the maker's channel never gets its token. */
function waitsForToken() {
  const token = channel()?.token;
  return token !== undefined && RNManager[token.asker] !== undefined;
}

export const registerDevice = () => appStore.dispatch(registerPushNotification());

/** At a start: a maker that hands out tokens does so now, and the registration follows the token. */
export function registerPhone() {
  if (waitsForToken()) channel()?.register('');
  else registerDevice();
}

/** After a sign-in, which itself has the phone registered where no token is to be expected of its maker. */
export function androidNotification({ userId }: { userId: string }) {
  if (channel()) RNManager.pushSwitch?.(true);
  channel()?.register(userId);
  if (channel()?.token && !waitsForToken()) registerDevice();
}

export function keepPushToken(token: string) {
  const key = channel()?.token?.key;
  if (key) AppStorage.save(key, token);
  registerDevice();
}
