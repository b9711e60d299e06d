/*
 * Once the photo permission is granted, puts a picture in the phone's album, with a loading sign
 * up while the work lasts. An address that starts with "http" is first downloaded to a copy; any
 * other is handed to the album as a file address. The outcome appears as a message, and a failure
 * also rejects the caller's promise.
 */
import { File } from 'expo-file-system';
import { saveToLibraryAsync } from 'expo-media-library';
import { surroundings } from '@/core/surroundings';
import { androidDownloadAction } from './downloads';
import { getPictureName, toFileAddress } from './fileNames';
import { askForSettings, checkMultiplePermission, permissions } from './permissions';

const REFUSED = '请开启文件存储权限';

/** Stores a picture in the phone's album. Without the permission the promise stays open: the user has been told. */
export function save(address: string) {
  return new Promise<void>((resolve, reject) => {
    checkMultiplePermission(
      permissions.savePhotos,
      REFUSED,
      () => store(address).then(resolve, reject),
      () => askForSettings(REFUSED),
    );
  });
}

async function store(address: string) {
  const endLoading = surroundings.showLoading('下载中...');
  try {
    await (address.startsWith('http') ? storeDownloaded(address) : saveToLibraryAsync(toFileAddress(address)));
  } catch (error) {
    endLoading();
    surroundings.showMessage('下载失败');
    throw error;
  }
  endLoading();
  surroundings.showMessage('下载成功,请打开相册查看');
}

async function storeDownloaded(address: string) {
  const copy = await androidDownloadAction(address, getPictureName(address));
  try {
    await saveToLibraryAsync(copy);
  } finally {
    // The copy goes whether or not the album took it.
    new File(copy).delete();
  }
}
