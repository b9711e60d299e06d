import { keyService } from '@/services/keyService';

/** The tabs of every list of keys: houses for sale, houses for rent. */
export const keyKinds = [
  { title: '买卖钥匙', unit: '万', load: keyService.getPreOwnedKeyList },
  { title: '租赁钥匙', unit: '元/月', load: keyService.getRentKeyList },
] as const;
