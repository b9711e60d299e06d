import { PermissionsAndroid } from 'react-native';
import type { requestScanner as request } from './scannerPermission';

/** Whoever has refused once is told first what the camera is for. */
export const requestScanner: typeof request = async () => {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, {
    title: '相机使用权限',
    message: '需要授权才能使用相机设备扫码',
    buttonPositive: '确认',
    buttonNegative: '取消',
  });
  const { GRANTED, NEVER_ASK_AGAIN } = PermissionsAndroid.RESULTS;
  return { granted: answer === GRANTED, canAskAgain: answer !== NEVER_ASK_AGAIN };
};
