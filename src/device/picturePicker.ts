import { type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { askForSettings, checkMultiplePermission, permissions } from './permissions';

export interface LocalPicture {
  uri: string;
  width: number;
  height: number;
  /** In a browser. */
  file?: File;
}

/** At most so many are chosen at once. */
const CHOICE_LIMIT = 9;

/** Resolves with no picture when the permission is refused; the user has then been led to the settings. */
const allowed = (set: (typeof permissions)['useCamera' | 'savePhotos'], refused: string) =>
  new Promise<boolean>((resolve) => {
    const refuse = () => {
      askForSettings(refused);
      resolve(false);
    };
    checkMultiplePermission(set, refuse, () => resolve(true), refuse);
  });

const picturesOf = ({ assets }: ImagePickerResult): LocalPicture[] =>
  (assets ?? []).map(({ uri, width, height, file }) => ({ uri, width, height, file }));

export async function takePicture() {
  if (!(await allowed(permissions.useCamera, '请开启相机和照片权限'))) return [];
  return picturesOf(await launchCameraAsync({ mediaTypes: ['images'], quality: 0.8 }));
}

export async function choosePictures() {
  if (!(await allowed(permissions.savePhotos, '请开启照片权限'))) return [];
  const choice = { allowsMultipleSelection: true, orderedSelection: true, selectionLimit: CHOICE_LIMIT };
  return picturesOf(await launchImageLibraryAsync({ mediaTypes: ['images'], quality: 0.8, ...choice }));
}
