import { requestCameraPermissionsAsync } from 'expo-image-picker';

/** Asks for the camera to read codes with. */
export const requestScanner = async (): Promise<{ granted: boolean; canAskAgain: boolean }> =>
  requestCameraPermissionsAsync();
