import { launchCamera, toPhoto } from '@/device/photos';

/** One photo from the phone's camera; nothing when the user has thought better of it. */
export async function takePhoto() {
  const taken = await launchCamera();
  return taken && toPhoto(taken);
}
