import { Directory, File, Paths } from 'expo-file-system';
import { Device } from '@/core/metrics';
import { randomString } from '@/core/utils/text';
import { getFileName } from './fileNames';

/** The folder of downloaded files; its path ends in "/". */
export async function getDownloadFilePath(folderName = 'VUva') {
  const folder = Device.isAndroid ? new Directory(Paths.document, folderName) : new Directory(Paths.document);
  if (!folder.exists) folder.create({ intermediates: true });
  return folder.uri.replace(/\/*$/, '/');
}

/** Downloads a file into that folder and gives its local path. */
export async function androidDownloadAction(address: string, name = getFileName(address)) {
  const folder = await getDownloadFilePath();
  const file = newFile(folder, name);
  try {
    await File.downloadFileAsync(address, file, { idempotent: true });
    return file.uri;
  } catch (error) {
    file.delete();
    throw error;
  }
}

/**
 * Creates an empty file to download into. The folder also holds what the user saved, so a taken name is left alone,
 * and so is one that an address made up to lead elsewhere.
 */
function newFile(folder: string, name: string) {
  const isPlain = /^[\w\u4e00-\u9fff][\w\u4e00-\u9fff .()-]*$/.test(name);
  const wanted = new File(folder, isPlain ? name : randomName(name));
  const file = wanted.exists ? new File(folder, randomName(name)) : wanted;
  file.create();
  return file;
}

const randomName = (name: string) => randomString(16) + (name.match(/\.\w{1,8}$/)?.[0] ?? '');
