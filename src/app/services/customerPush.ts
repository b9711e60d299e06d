import { DeviceInfo } from '@/core/DeviceInfo';
import { Device } from '@/core/metrics';
import { RNManager } from '@/device/RNManager';
import { baseApi } from '@/services/baseService';

const PAUSE = 30_000;

interface Poll {
  timer?: ReturnType<typeof setTimeout>;
}

let poll: Poll | undefined;

/** On these phones the system itself announces new customers. */
const isAnnouncedBySystem = () => Device.isiOS || DeviceInfo.brand === 'Xiaomi';

/** Asks now and then for customers from live streams, and tells the agent aloud. */
export function startKwcCustomerPush() {
  if (poll || isAnnouncedBySystem()) return;
  const mine: Poll = {};
  poll = mine;
  const getKwcCustomerPush = () => {
    mine.timer = setTimeout(async () => {
      const customers = await baseApi.getKwcCustomerPush().catch(() => []);
      // Stopped meanwhile, and perhaps started again: then another round is on its way.
      if (poll !== mine) return;
      if (customers?.length) RNManager.playKwcCustomerPushVoice?.();
      getKwcCustomerPush();
    }, PAUSE);
  };
  getKwcCustomerPush();
}

export function stopKwcCustomerPush() {
  clearTimeout(poll?.timer);
  poll = undefined;
}
