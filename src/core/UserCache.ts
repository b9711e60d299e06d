import { AppStorage } from './AppStorage';

const cacheKey = 'vaveUserCache';
const readAll = () => AppStorage.get(cacheKey) ?? {};
const userId = () => String(AppStorage.get('Id'));

/** Values kept per user: they survive a sign-out and are there again when the same user returns. */
export const UserCache = {
  cacheKey,

  get<T>(key: string): T | null {
    return (readAll()[userId()]?.[key] as T | undefined) ?? null;
  },

  save(key: string, value: unknown) {
    const all = readAll();
    AppStorage.save(cacheKey, { ...all, [userId()]: { ...all[userId()], [key]: value } });
  },

  delete(key: string) {
    const all = readAll();
    if (!all[userId()]?.[key]) return;
    const { [key]: _removed, ...rest } = all[userId()];
    AppStorage.save(cacheKey, { ...all, [userId()]: rest });
  },

  clear: () => AppStorage.delete(cacheKey),
};
