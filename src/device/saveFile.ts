import { Directory, File } from 'expo-file-system';
import { androidDownloadAction } from './downloads';
import { getFileMime } from './fileNames';

/** Puts a file where the user's other apps find it. False when the user chose no folder. */
export async function saveFile(address: string, name: string) {
  const copy = new File(await androidDownloadAction(address, name));
  try {
    const folder = await Directory.pickDirectoryAsync().catch(() => undefined);
    if (!folder) return false;
    // Android adds the ending of the type it is told, and takes no type for plain text.
    const type = getFileMime(name) || 'application/octet-stream';
    folder.createFile(freeName(folder, name), type).write(await copy.bytes());
    return true;
  } finally {
    copy.delete();
  }
}

function freeName(folder: Directory, name: string) {
  const taken = new Set(folder.list().map((entry) => entry.name));
  let free = name;
  for (let number = 1; taken.has(free); number += 1) free = name.replace(/(\.\w+)?$/, `(${number})$1`);
  return free;
}
