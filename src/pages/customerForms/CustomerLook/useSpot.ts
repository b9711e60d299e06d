/*
 * Finds the phone's coordinates and then their address, and gives both as one spot. While a spot
 * is needed, `useRunOnReturn` has the permission checked before each lookup. Until both steps have
 * succeeded the spot stays undefined.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useRunOnReturn } from '@/component/shared/page/useRunOnReturn';
import { latestOnly } from '@/core/latestOnly';
import { askForSettings, checkMultiplePermission, permissions } from '@/device/permissions';
import { currentPlace } from '@/device/position';
import { baseApi } from '@/services/baseService';

interface Spot {
  longitude: number;
  latitude: number;
  address: string;
}

export const askForPosition = () => askForSettings('请前往设置中打开定位权限');

/** Where the phone is; looked up again when the user comes back to the app. */
export function useSpot(isNeeded: boolean) {
  const [spot, setSpot] = useState<Spot>();
  const latest = useRef(latestOnly()).current;

  const locate = useCallback(async () => {
    // Asked again after each wait, so that a superseded or cancelled lookup can neither set the
    // spot nor prompt for settings.
    const isWanted = latest.begin();
    const place = await currentPlace().catch(() => undefined);
    if (!isWanted()) return;
    if (!place) return askForPosition();
    const found = await baseApi.getLocationInfoByLocation(place).catch(() => undefined);
    if (found && isWanted()) setSpot({ ...place, address: found.locationBody.formatted_address });
  }, [latest]);

  useRunOnReturn(isNeeded, () =>
    checkMultiplePermission(permissions.locationInUse, '请开启定位权限', locate, askForPosition),
  );
  // Cancels a running lookup on unmount, or once the spot is no longer needed.
  useEffect(() => (isNeeded ? latest.cancel : undefined), [isNeeded, latest]);

  return spot;
}
