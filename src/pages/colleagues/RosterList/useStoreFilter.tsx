/*
 * Builds the store filter for the roster's filter bar from a loaded list of stores. The chosen id
 * stays with the caller, and onPick reports a new one.
 */
import type { Filter } from '@/component/shared/filters/FilterBar';
import { PickPanel } from '@/component/shared/filters/PickPanel';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { isSameId } from '@/core/utils/isSameId';
import { entrustApi } from '@/services/entrustService';

/**
 * The stores are fetched as a single page of this size.
 */
const MOST_STORES = 500;

/** One store of the city, for who looks after all of them. */
export function useStoreFilter(storeId: string | undefined, onPick: (storeId: string | undefined) => void): Filter {
  // isWaiting is set for every role but SA, the one RosterList offers this filter to.
  const stores = useLoad(
    () => entrustApi.getAddKeyStoreList({ page: 1, size: MOST_STORES, isClosed: false, name: '' }),
    [],
    { isWaiting: AppStorage.get('Role') !== 'SA' },
  );
  const options = (stores.data?.data ?? []).map(({ id, name = '' }) => ({ label: name, value: id }));
  return {
    label: '门店',
    text: options.find(({ value }) => isSameId(value, storeId))?.label,
    // The first entry has the value undefined, so picking it takes the store out of the query.
    panel: (panel) => (
      <PickPanel
        {...panel}
        options={[{ label: '全部门店', value: undefined }, ...options]}
        value={storeId}
        onPick={onPick}
        mostRows={7.5}
      />
    ),
  };
}
