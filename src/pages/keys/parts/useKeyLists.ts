import { usePagedList } from '@/component/shared/lists/usePagedList';
import { isLoading } from '@/core/paging/RefreshState';
import type { KeyListRequest, KeyOwner, KeyRecord } from '@/services/keyService';
import { keyKinds } from './keyKinds';

export type KeyQuery = Pick<KeyListRequest, 'keyword' | 'keyStatus'> & KeyOwner;

/** The keys of both tabs. Those for rent load after those for sale, or when they are shown. */
export function useKeyLists(tabIndex: number, [forSale, forRent]: readonly KeyQuery[], isQR: boolean) {
  const sale = usePagedList<KeyRecord>(
    (page) => keyKinds[0].load({ page, size: 10, isQR, ...forSale }),
    [forSale.keyword, forSale.keyStatus],
  );
  const rent = usePagedList<KeyRecord>(
    (page) => keyKinds[1].load({ page, size: 10, isQR, ...forRent }),
    [forRent.keyword, forRent.keyStatus],
    { isWaiting: tabIndex === 0 && isLoading(sale.refreshState) },
  );
  return [sale, rent];
}
