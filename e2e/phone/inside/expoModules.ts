/*
 * Builds the `expo` object through which the app's script reaches native Expo modules. A module is
 * made when it is first asked for: a `NativeModule` with its listener methods, then the permission
 * answers, then its own answers from `modulesOf`, and around them `withTheRest`, which turns any
 * other name into a function that does nothing. Modules without an entry therefore work as well,
 * except for those in `ABSENT`.
 */
import type { Outside } from '../outside';
import { type Answers, withTheRest } from './answers';
import { databaseClasses } from './database';
import { FileSystemDirectory, FileSystemFile } from './files';
import { EventEmitter, NativeModule, Player, SharedObject, SharedRef } from './sharedObjects';

const granted = { status: 'granted', granted: true, canAskAgain: true, expires: 'never', accessPrivileges: 'all' };
/**
 * Asking for the current position ends in a rejection although the permission is granted, so the
 * app has to get by without this source.
 */
const nothingGoogle = async () => {
  throw new Error('Google Play services are missing.');
};

const modulesOf = (outside: Outside): Record<string, Answers> => ({
  ExponentConstants: { manifest: '{"name":"app","slug":"app"}', executionEnvironment: 'bare', systemFonts: [] },
  ExpoApplication: {
    applicationId: 'app',
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
    androidId: '9774d56d682e549c',
    getInstallationTimeAsync: async () => Date.now(),
    getLastUpdateTimeAsync: async () => Date.now(),
  },
  ExpoDevice: { isDevice: true, brand: 'Phone', modelName: 'Phone', osName: 'Android', osVersion: '15' },
  ExpoScreenOrientation: { getOrientationAsync: async () => 1, getOrientationLockAsync: async () => 1 },
  FileSystem: {
    documentDirectory: 'file:///data/documents/',
    cacheDirectory: 'file:///data/cache/',
    bundleDirectory: 'file:///app/',
    FileSystemFile,
    FileSystemDirectory,
  },
  ExpoVideo: { VideoPlayer: Player },
  ExpoAudio: { AudioPlayer: Player, AudioRecorder: SharedObject },
  ExpoSQLite: { ...databaseClasses(outside), defaultDatabaseDirectory: 'databases', bundledExtensions: {} },
  ExpoLocation: {
    getCurrentPositionAsync: nothingGoogle,
    getForegroundPermissionsAsync: async () => ({ ...granted, android: { accuracy: 'fine' } }),
    hasServicesEnabledAsync: async () => true,
  },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  ExpoPushTokenManager: {},
});

/** Not every build has them, and the app's own does not. */
const ABSENT = /^(ExpoGo|ExpoUpdates|NativeModulesProxy|ExpoModulesCoreJSLogger|ExponentFileSystem)$/;

export function createExpo(outside: Outside) {
  const known = modulesOf(outside);
  // Each name keeps its one module, because listeners are stored in the object: with a new one per
  // access, a listener added earlier would be lost.
  const made = new Map<string, Answers>();
  const moduleNamed = (name: string | symbol) => {
    // Undefined makes the `has` trap below answer false, so both ways of looking for a module
    // agree.
    if (typeof name !== 'string' || ABSENT.test(name)) return undefined;
    const module = made.get(name) ?? withTheRest(Object.assign(new NativeModule(), withPermissions(known[name])));
    made.set(name, module);
    return module;
  };
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: new Proxy({}, { get: (_, name) => moduleNamed(name), has: (_, name) => Boolean(moduleNamed(name)) }),
    uuidv4: outside.uuid,
    uuidv5: outside.uuid,
    // The same empty configuration serves every view, whatever its name.
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}

/** The user allows whatever he is asked for. */
const withPermissions = (answers: Answers = {}): Answers => ({
  ViewPrototypes: {},
  // A module's own answers are spread after these and win where the names are equal. A module
  // without any entry still grants its permissions.
  getPermissionsAsync: async () => granted,
  requestPermissionsAsync: async () => granted,
  getCameraPermissionsAsync: async () => granted,
  requestCameraPermissionsAsync: async () => granted,
  ...answers,
});
