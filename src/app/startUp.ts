import { updateDeviceInfo } from '@/device/deviceInfo';

/** Runs at a start that finds a stored session. */
export function onStoredSession() {}

let hasRun = false;

/** What needs the user's consent; runs once a run, at the start or when the consent is given. */
export function onAppInIt() {
  if (hasRun) return;
  hasRun = true;
  updateDeviceInfo();
}
