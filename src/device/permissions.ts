import { Device } from '@/core/metrics';
import { surroundings } from '@/core/surroundings';
import {
  checkPermission,
  openAppSettings,
  type PermissionStatus,
  requestPermission,
  type SystemPermission,
} from './systemPermissions';

interface PermissionSet {
  ios: readonly SystemPermission[];
  android: readonly SystemPermission[];
}

/** What the app's actions need, by system. */
export const permissions = {
  savePhotos: { ios: ['photos'], android: ['photos'] },
  useCamera: { ios: ['camera', 'photos'], android: ['camera', 'photos'] },
  scanCodes: { ios: ['scanner'], android: ['scanner'] },
  useCameraSplit: { ios: ['camera'], android: ['camera', 'photos'] },
  locationInUse: { ios: ['location'], android: ['preciseLocation'] },
  locationAlways: { ios: ['locationAlways'], android: ['preciseLocation', 'locationAlways'] },
  storage: { ios: [], android: ['photos'] },
} satisfies Record<string, PermissionSet>;

type Action = () => void;

const namesOf = (set: PermissionSet) => (Device.isiOS ? set.ios : set.android);

const statusesOf = (names: readonly SystemPermission[]) =>
  Promise.all(names.map(checkPermission)).catch((): PermissionStatus[] => ['denied']);

/** Whether the user has given them; asks nothing. */
export const hasPermissions = async (set: PermissionSet) => (await statusesOf(namesOf(set))).every(isGranted);

/** Leads to one of the three answers; asks the user when the system still lets it. */
export async function checkMultiplePermission(
  set: PermissionSet,
  denied: string | Action,
  granted?: Action,
  blocked?: Action,
) {
  const names = namesOf(set);
  const statuses = await statusesOf(names);
  if (statuses.some((status) => status === 'blocked' || status === 'approximate')) return blocked?.();
  const answer = statuses.every(isGranted) ? 'granted' : await requestAll(names);
  if (isGranted(answer)) granted?.();
  else if (answer === 'approximate') blocked?.();
  else if (typeof denied === 'string') surroundings.showMessage(denied);
  else denied();
}

/** One after the other: a system shows one question at a time, and some permissions need an earlier one. */
async function requestAll(names: readonly SystemPermission[]): Promise<PermissionStatus> {
  try {
    for (const name of names) {
      const status = await requestPermission(name);
      if (!isGranted(status)) return status;
    }
    return 'granted';
  } catch {
    return 'denied';
  }
}

const isGranted = (status: PermissionStatus) => status === 'granted';

/** For a permission that is blocked: leads to the app's page in the system settings. */
export function askForSettings(text: string) {
  surroundings.ask(text, () => setTimeout(openAppSettings, 300));
}
