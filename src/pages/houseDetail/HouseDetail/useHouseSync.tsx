/*
 * Opens a sheet for offering the house on outside portals. The portals wait until the sheet is
 * open, and the sheet gets the whole load, not just its data.
 */
import { useState } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { baseApi } from '@/services/baseService';
import { HouseSynchModal } from '../parts/HouseSynchModal';
import type { House } from './useHouse';

/** Offers the house on outside portals. */
export function useHouseSync({ id, codes: { isForSale } }: House) {
  const [isOpen, setOpen] = useState(false);
  const portals = useLoad(
    async () =>
      (await baseApi.getConfigByKeys(['third_platform_select'])).third_platform_select.configThirdPlatformSelectList ??
      [],
    [],
    { isWaiting: !isOpen },
  );

  const open = () => {
    setOpen(true);
    // A list that failed at an earlier opening is asked for again here, so closing and opening is
    // a way to retry.
    if (portals.status === 'failed') void portals.reload();
  };

  const sheet = (
    <HouseSynchModal
      isOpen={isOpen}
      portals={portals}
      houseId={id}
      houseType={isForSale}
      onClose={() => setOpen(false)}
    />
  );
  return { open, sheet };
}
