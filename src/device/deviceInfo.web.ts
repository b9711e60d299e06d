import { DeviceInfo } from '@/core/DeviceInfo';
import type * as phone from './deviceInfo';

/** A browser tells no brand. */
export const readBrand: typeof phone.readBrand = () => {};

/** Its system stands in its name: the library that reads it from there is too large for the start. */
export const updateDeviceInfo: typeof phone.updateDeviceInfo = () => {
  DeviceInfo.userAgent = navigator.userAgent;
};
