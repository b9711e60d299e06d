import { useRef } from 'react';
import type { Neighbours } from '@/core/utils/movedRow';
import { type CountedKind, onlineShopApi, type ShopHouseKind } from '@/services/onlineShopService';

/** Stores where houses are put, one after the other: the next row can be lifted while the one before is on its way. */
export function useHouseMoves(kind: ShopHouseKind) {
  const stored = useRef<Promise<unknown>>(Promise.resolve());

  return {
    /** Whatever is loaded meanwhile would bring the old order back. */
    afterMoves: <Answer>(load: () => Promise<Answer>) => stored.current.then(load),
    move(houseId: string, { above = null, below = null }: Neighbours) {
      const houseType = (kind + 1) as CountedKind;
      const move = stored.current.then(() =>
        onlineShopApi.houseSort({ houseId, prevHouseId: above, nextHouseId: below, houseType }),
      );
      stored.current = move.catch(() => undefined);
      return move;
    },
  };
}
