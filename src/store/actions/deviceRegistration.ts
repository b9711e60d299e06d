/*
 * Builds the payload that registers this phone for push messages, out of device facts from
 * `DeviceInfo` and tokens kept in `AppStorage`. Nothing is sent or saved here; the caller gets a
 * promise of a plain object. The awaited facts are read one after another as the literal is
 * evaluated, so one that rejects makes the whole call reject.
 */
import { AppStorage } from '@/core/AppStorage';
import { DeviceInfo } from '@/core/DeviceInfo';

/**
 * A key with nothing stored gives '' instead of the text "undefined", because `??` is applied
 * before `String`; a stored 0 still comes out as "0".
 */
const stored = (key: string) => String(AppStorage.get(key) ?? '');

/** What the push service is told about this phone, by the names it knows. */
export async function deviceRegistration(isFirstAfterSignIn: boolean) {
  return {
    source: 1,
    isLogin: isFirstAfterSignIn ? 1 : 0,
    deviceInfo: {
      deviceSn: await DeviceInfo.uniqueId,
      manufactor: await DeviceInfo.manufacturer,
      brand: DeviceInfo.brand,
      iosToken: stored('IOSDeviceToken'),
      hwToken: stored('HWToken'),
      oppoRegistId: stored('OPPORegID'),
      apiLevel: await DeviceInfo.apiLevel,
      applicationName: DeviceInfo.applicationName,
      buildNumber: DeviceInfo.buildNumber,
      bundleId: DeviceInfo.bundleId,
      carrier: await DeviceInfo.carrier,
      deviceLocale: null,
      deviceName: await DeviceInfo.deviceName,
      firstInstallTime: await DeviceInfo.firstInstallTime,
      ipAddress: await DeviceInfo.ipAddress,
      instanceID: await DeviceInfo.instanceID,
      lastUpdateTime: await DeviceInfo.lastUpdateTime,
      macAddress: null,
      model: DeviceInfo.model,
      readableVersion: DeviceInfo.readableVersion,
      serialNumber: await DeviceInfo.serialNumber,
      systemName: DeviceInfo.systemName,
      systemVersion: DeviceInfo.systemVersion,
      timezone: null,
      uniqueID: await DeviceInfo.uniqueId,
      userAgent: await DeviceInfo.userAgent,
      isTablet: DeviceInfo.isTablet,
      version: DeviceInfo.version || '',
      userRandomSign: stored('userRandomSign'),
    },
  };
}
