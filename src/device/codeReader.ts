import { scanFromURLAsync } from 'expo-camera';

/** The text of the first QR code in a picture on this device. */
export async function readCode(url: string): Promise<string | undefined> {
  const [code] = await scanFromURLAsync(url, ['qr']);
  return code?.data;
}
