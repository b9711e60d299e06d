/*
 * Both functions write into the one shared DeviceInfo object and return at once. The iOS id and
 * the two install times go in as promises that settle later.
 */
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { DeviceInfo } from '@/core/DeviceInfo';

/** Every request names the phone's brand, which tells nothing about the user. */
export function readBrand() {
  DeviceInfo.brand = Device.brand ?? '';
}

/**
 * iOS gives a promise and Android a plain string; a missing or failed iOS id becomes an empty
 * string.
 */
const readUniqueId = () =>
  Platform.OS === 'ios'
    ? Application.getIosIdForVendorAsync().then(
        (id) => id ?? '',
        () => '',
      )
    : Application.getAndroidId();

/**
 * A failed lookup resolves to -1, so the stored promise never rejects.
 */
const timeOf = (moment: Promise<Date>) =>
  moment.then(
    (date) => date.getTime(),
    () => -1,
  );

/** Fills in the facts that may be read only once the user has agreed. */
export function updateDeviceInfo() {
  // Where the phone tells nothing, system name, version and application name keep their earlier
  // value.
  Object.assign(DeviceInfo, {
    systemName: Device.osName ?? DeviceInfo.systemName,
    systemVersion: Device.osVersion ?? DeviceInfo.systemVersion,
    model: Device.modelName ?? '',
    buildNumber: Application.nativeBuildVersion ?? '',
    bundleId: Application.applicationId ?? '',
    applicationName: Application.applicationName ?? DeviceInfo.applicationName,
    isTablet: Device.deviceType === Device.DeviceType.TABLET,
    manufacturer: Device.manufacturer ?? '',
    apiLevel: Device.platformApiLevel ?? -1,
    deviceName: Device.deviceName ?? '',
    uniqueId: readUniqueId(),
    firstInstallTime: timeOf(Application.getInstallationTimeAsync()),
    lastUpdateTime: timeOf(Application.getLastUpdateTimeAsync()),
  });
}
