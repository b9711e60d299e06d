import { Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** What the phone holds only to save time: pictures and files that can be fetched or made again. */
export const ClearCache = {
  /** In bytes. */
  getCacheDirSize: async () => Paths.cache.size ?? 0,

  async clearCacheDir() {
    // The pictures' own cache keeps a list of its files.
    await Image.clearDiskCache();
    for (const entry of Paths.cache.list()) entry.delete();
  },
};
