import { Platform } from 'react-native';
import { version } from './version.json';

interface DeviceFacts {
  version: string;
  brand: string;
  systemName: string;
  systemVersion: string;
  /** The same as long as the app stays installed. */
  uniqueId: Promise<string> | string;
  model: string;
  readableVersion: string;
  applicationName: string;
  buildNumber: string;
  bundleId: string;
  isTablet: boolean;
  manufacturer: Promise<string> | string;
  apiLevel: Promise<number> | number;
  carrier: Promise<string> | string;
  deviceName: Promise<string> | string;
  firstInstallTime: Promise<number> | number;
  ipAddress: Promise<string> | string;
  instanceID: Promise<string> | string;
  lastUpdateTime: Promise<number> | number;
  serialNumber: Promise<string> | string;
  userAgent: Promise<string> | string;
}

/**
 * The facts of phone and app. What every request names (version, brand, system) is there from the start;
 * `updateDeviceInfo` of the device layer fills in the rest once the user has agreed.
 */
export const DeviceInfo: DeviceFacts = {
  version,
  brand: '',
  systemName: Platform.OS === 'ios' ? 'iOS' : Platform.OS === 'web' ? 'Web' : 'Android',
  systemVersion: String(Platform.Version ?? ''),
  uniqueId: '',
  model: '',
  readableVersion: version,
  applicationName: 'pqzfApp',
  buildNumber: '',
  bundleId: '',
  isTablet: false,
  manufacturer: '',
  apiLevel: -1,
  carrier: '',
  deviceName: '',
  firstInstallTime: -1,
  ipAddress: '',
  instanceID: '',
  lastUpdateTime: -1,
  serialNumber: '',
  userAgent: '',
};
