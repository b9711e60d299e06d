import { useState } from 'react';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useLoad } from '@/core/hooks/useLoad';
import { type MaintainedEstate, type MaintenanceStore, maintainerApi } from '@/services/maintainerService';
import { coordinateOf } from '../FindHouseOnMap/mapRules';

export type DiskType = 'pre' | 'rent';

const CODES = { pre: 0, rent: 1 } as const;
/** More than any store maintains: the map shows them all at once. */
const ALL = 500;

/** The stores that maintain communities with houses of the type, and the one chosen for it. */
export function useStores(houseType: DiskType) {
  const [stores, setStores] = useState<Record<DiskType, MaintenanceStore[]>>({ pre: [], rent: [] });
  const [chosen, choose] = useState<Partial<Record<DiskType, MaintenanceStore>>>({});

  const { status, reload } = useLoad(async () => {
    const offered = await maintainerApi.getMaintainEstateList({ type: CODES[houseType] });
    if (offered?.length) setStores((held) => ({ ...held, [houseType]: offered }));
  }, [houseType]);

  return {
    storeData: stores[houseType],
    selectStoreData: chosen[houseType] ?? stores[houseType][0],
    status,
    reload,
    chooseStore: (store: MaintenanceStore) => choose((held) => ({ ...held, [houseType]: store })),
  };
}

const ask = (houseType: DiskType, storeId: string, page: number, size: number) =>
  maintainerApi.postMaintemanceMaplist({ page, size, storeId, type: CODES[houseType] });

const nothing = { markArray: [] as MaintainedEstate[], houseCountNum: 0 };

/** Everything the store maintains, for the map. */
export function useMarkers(houseType: DiskType, storeId?: string) {
  const of = `${houseType} ${storeId}`;
  const { data, reload } = useLoad(async () => {
    if (!storeId) return undefined;
    const reply = await ask(houseType, storeId, 1, ALL);
    const estates = reply?.data ?? [];
    // the count holds those too that nobody has located yet
    return { of, markArray: estates.filter(coordinateOf), houseCountNum: reply?.totalRecords ?? estates.length };
  }, [of]);
  // until this store's answer is there, the communities of the last one must not stand under its name
  return { ...(data?.of === of ? data : nothing), reload };
}

export const useEstateList = (houseType: DiskType, storeId: string) =>
  usePagedList((page) => ask(houseType, storeId, page, 20), [houseType, storeId]);
