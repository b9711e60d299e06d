import { AppStorage } from '@/core/AppStorage';
import { path } from '@/core/api';
import { mayKnowUser } from '@/core/ownAddress';

/** The bill tells its reader's own year: the platform's page learns who that is, and no other. */
export function billAddress(url: string) {
  const token = mayKnowUser(url) && AppStorage.get('Token');
  if (!token) return url;
  return path(url, { token, city: AppStorage.get('region') ?? '', cityCode: AppStorage.get('regionCode') ?? '' });
}
