import { Directory, File } from 'expo-file-system';
import { androidDownloadAction } from './downloads';
import { getFileMime } from './fileNames';

/** Puts a file where the user's other apps find it. False when the user chose no folder. */
export async function saveFile(address: string, name: string) {
  const copy = new File(await androidDownloadAction(address, name));
  try {
    const folder = await Directory.pickDirectoryAsync().catch(() => undefined);
    if (!folder) return false;
    folder.createFile(name, getFileMime(name) || null).write(await copy.bytes());
    return true;
  } finally {
    copy.delete();
  }
}
