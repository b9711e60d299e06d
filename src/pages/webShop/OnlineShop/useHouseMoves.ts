import { useRef } from 'react';
import type { Neighbours } from '@/core/utils/movedRow';
import { type CountedKind, onlineShopApi, type ShopHouseKind } from '@/services/onlineShopService';

/** Stores where houses are put, one after the other: the next row can be lifted while the one before is on its way. */
export function useHouseMoves(kind: ShopHouseKind) {
  const underWay = useRef<Promise<unknown>>(undefined);

  return {
    /** Whatever is loaded meanwhile would bring the old order back. */
    afterMoves: <Answer>(load: () => Promise<Answer>) => underWay.current?.then(load) ?? load(),

    async move(houseId: string, { above = null, below = null }: Neighbours) {
      const houseType = (kind + 1) as CountedKind;
      const store = () => onlineShopApi.houseSort({ houseId, prevHouseId: above, nextHouseId: below, houseType });
      const move = underWay.current?.then(store) ?? store();
      const ended = move.catch(() => undefined);
      underWay.current = ended;
      try {
        await move;
      } finally {
        if (underWay.current === ended) underWay.current = undefined;
      }
    },
  };
}
