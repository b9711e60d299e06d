import { AppStorage } from '@/core/AppStorage';
import { DeviceInfo } from '@/core/DeviceInfo';
import { RNManager } from '@/device/RNManager';
import { registerPushNotification } from '@/store/actions/loginActions';
import { appStore } from '@/store/appStore';

/** The push channel of each phone maker, by the brand that the system reports. */
const channels: Record<string, { register(userId: string): void; tokenKey?: string } | undefined> = {
  Xiaomi: { register: (userId) => RNManager.registerXiaoMi?.(userId) },
  HUAWEI: { register: () => RNManager.registerHUAWEI?.(), tokenKey: 'HWToken' },
  HONOR: { register: () => RNManager.registerHUAWEI?.(), tokenKey: 'HWToken' },
  OPPO: { register: () => RNManager.registerOPPO?.(), tokenKey: 'OPPORegID' },
  vivo: { register: (userId) => RNManager.registerVIVO?.(userId) },
};

const channel = () => channels[DeviceInfo.brand];

export const registerDevice = () => appStore.dispatch(registerPushNotification());

/** At a start: a maker that hands out tokens does so now, and the registration follows the token. */
export function registerPhone() {
  if (channel()?.tokenKey) channel()?.register('');
  else registerDevice();
}

export function androidNotification({ userId }: { userId: string }) {
  if (channel()) RNManager.pushSwitch?.(true);
  channel()?.register(userId);
}

export function keepPushToken(token: string) {
  const key = channel()?.tokenKey;
  if (key) AppStorage.save(key, token);
  registerDevice();
}
