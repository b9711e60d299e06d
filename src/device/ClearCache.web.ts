import type { ClearCache as PhoneCache } from './ClearCache';

/** A browser keeps and empties its cache by itself; the app has none of its own there. */
export const ClearCache: typeof PhoneCache = {
  getCacheDirSize: async () => 0,
  clearCacheDir: async () => {},
};
