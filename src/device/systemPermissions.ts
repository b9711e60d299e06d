import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import {
  getBackgroundPermissionsAsync,
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  requestBackgroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Linking, Platform } from 'react-native';
import { requestScanner } from './scannerPermission';

/**
 * "blocked": the user refused and the system no longer asks. "limited": only some photos. "approximate": only a rough
 * place, which only the settings change.
 */
export type PermissionStatus = 'granted' | 'limited' | 'approximate' | 'denied' | 'blocked';

/**
 * `photos` is the photo library on iOS, reading and writing the shared storage on Android. `scanner` is the
 * camera, to read codes with.
 */
export type SystemPermission = 'camera' | 'scanner' | 'photos' | 'location' | 'preciseLocation' | 'locationAlways';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: 'all' | 'limited' | 'none';
  isApproximate?: boolean;
}

type Question = () => Promise<Answer>;

/** Since version 13 Android has no storage permissions; asked for all the same, they are never granted. */
const hasNoStoragePermissions = Platform.OS === 'android' && Platform.Version >= 33;
const granted: Question = async () => ({ granted: true, canAskAgain: true });

const precise = (ask: () => Promise<LocationPermissionResponse>): Question => {
  return async () => {
    const answer = await ask();
    return { ...answer, isApproximate: answer.android?.accuracy === 'coarse' };
  };
};

const questions: Record<SystemPermission, { check: Question; request: Question }> = {
  camera: { check: getCameraPermissionsAsync, request: requestCameraPermissionsAsync },
  scanner: { check: getCameraPermissionsAsync, request: requestScanner },
  photos: hasNoStoragePermissions
    ? { check: granted, request: granted }
    : { check: getMediaLibraryPermissionsAsync, request: requestMediaLibraryPermissionsAsync },
  location: { check: getForegroundPermissionsAsync, request: requestForegroundPermissionsAsync },
  preciseLocation: {
    check: precise(getForegroundPermissionsAsync),
    request: precise(requestForegroundPermissionsAsync),
  },
  locationAlways: { check: getBackgroundPermissionsAsync, request: requestBackgroundPermissionsAsync },
};

function toStatus({ granted, canAskAgain, accessPrivileges, isApproximate }: Answer): PermissionStatus {
  if (isApproximate) return 'approximate';
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const checkPermission = async (name: SystemPermission) => toStatus(await questions[name].check());
export const requestPermission = async (name: SystemPermission) => toStatus(await questions[name].request());

/** Whether the app's own page in the system's settings can be opened, where a refused permission can be given. */
export const hasAppSettings = true;
export const openAppSettings = () => Linking.openSettings();
