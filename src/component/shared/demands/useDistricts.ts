/*
 * Fetches the areas with their trade areas once per mounted component and turns rows of ids into
 * named places. Mounting starts the request, and later calls to load share its promise. findPlaces
 * works on the list held in state, so it finds nothing until the answer is in, while loadPlaces
 * waits for the promise and uses the list it delivers.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppStorage } from '@/core/AppStorage';
import { isSameId } from '@/core/utils/isSameId';
import { type AreaWithTrades, baseApi } from '@/services/baseService';
import type { FindPlaces } from './demandForms';

/**
 * Each id is looked up once, in order of first appearance: rows with ids a, b, a give the places
 * of a, then those of b. Empty or unknown ids give none.
 */
const findIn =
  (districts: AreaWithTrades[]): FindPlaces =>
  (rows) =>
    [...new Set(rows.map(({ id }) => id))].flatMap((id) =>
      districts.flatMap(({ areaName, tradeAreaList }) =>
        tradeAreaList
          .filter((tradeArea) => id && isSameId(tradeArea.id, id))
          .map(({ name }) => ({ id, name, districtName: areaName })),
      ),
    );

export type Districts = ReturnType<typeof useDistricts>;

/** The districts of the user's city with their trade areas. */
export function useDistricts() {
  const [districts, setDistricts] = useState<AreaWithTrades[]>([]);
  // Held in a ref so that calls made while the request is still running get the same promise.
  const asked = useRef<Promise<AreaWithTrades[]>>(undefined);

  const load = useCallback(() => {
    const ask = async () => {
      try {
        const found = (await baseApi.getAreaAndTrade(AppStorage.get('regionCode') ?? '320500')) ?? [];
        setDistricts(found);
        return found;
      } catch (error) {
        // Forgets the failed promise; otherwise each later call would get the same rejection back.
        asked.current = undefined;
        throw error;
      }
    };
    asked.current ??= ask();
    return asked.current;
  }, []);

  useEffect(() => {
    // Keeps a failure at mounting from becoming an unhandled rejection; callers of load still
    // receive theirs.
    load().catch(() => {});
  }, [load]);

  return {
    /** Waits for them, and asks again after a failure. */
    load,
    findPlaces: findIn(districts),
    /** For saving: nothing goes out before the places are known. */
    loadPlaces: async () => findIn(await load()),
  };
}
