import { AppStorage } from '@/core/AppStorage';
import { urlEncode } from '@/core/utils/query';
import { webAppFolder } from '@/device/webApp';

/** The packaged page, told who is signed in and where. The page relies on the "&" at the end. */
export function webAppAddress() {
  const read = (key: 'Token' | 'region' | 'regionCode') => (AppStorage.get('Token') ? AppStorage.get(key) : '');
  const session = { token: read('Token'), city: read('region'), cityCode: read('regionCode') };
  return `${webAppFolder}index.html?${urlEncode(session)}&`;
}

export const isPackaged = (address: string) => address.startsWith(webAppFolder) && !address.includes('..');
