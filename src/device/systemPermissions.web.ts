import type { PermissionStatus, SystemPermission } from './systemPermissions';

const browserNames: Partial<Record<SystemPermission, string>> = {
  camera: 'camera',
  scanner: 'camera',
  location: 'geolocation',
  preciseLocation: 'geolocation',
  locationAlways: 'geolocation',
};

/**
 * A browser asks by itself when the camera or the position is first used, and picking or saving a file needs no
 * permission. A refusal stands until the user changes it there; there is no settings page to lead to.
 */
export async function checkPermission(name: SystemPermission): Promise<PermissionStatus> {
  const browserName = browserNames[name];
  if (!browserName) return 'granted';
  const answer = await navigator.permissions.query({ name: browserName as PermissionName }).catch(() => undefined);
  return answer?.state === 'denied' ? 'denied' : 'granted';
}

export const requestPermission = checkPermission;

export const hasAppSettings: boolean = false;
export const openAppSettings = async () => {};
