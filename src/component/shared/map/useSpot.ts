import { useCallback, useEffect, useRef, useState } from 'react';
import { useRunOnReturn } from '@/component/shared/page/useRunOnReturn';
import { useEvent } from '@/core/events';
import { latestOnly } from '@/core/latestOnly';
import { askForSettings, checkMultiplePermission, hasPermissions, permissions } from '@/device/permissions';
import { currentPlace } from '@/device/position';
import { baseApi } from '@/services/baseService';

interface Spot {
  longitude: number;
  latitude: number;
  address: string;
}

interface Options {
  /** Said when the user refuses the permission. */
  refusal?: string;
  /**
   * The page can do without it: the permission is asked for once, and nothing is said when the phone doesn't know where
   * it is. An address that cannot be found is empty then.
   */
  isQuiet?: boolean;
}

export const askForPosition = () => askForSettings('请前往设置中打开定位权限');

/** Where the phone is; looked up again when the user comes back to the app. */
export function useSpot(isNeeded: boolean, { refusal = '请开启定位权限', isQuiet = false }: Options = {}) {
  const [spot, setSpot] = useState<Spot>();
  const latest = useRef(latestOnly()).current;
  const hasAsked = useRef(false);
  /** The phone knows where it is, but nobody could say what that place is called. */
  const lacksAddress = useRef(false);

  const locate = useCallback(async () => {
    const isWanted = latest.begin();
    const place = await currentPlace().catch(() => undefined);
    if (!isWanted()) return;
    if (!place) return isQuiet ? undefined : askForPosition();
    const found = await baseApi.getLocationInfoByLocation(place).catch(() => undefined);
    const address = found?.locationBody.formatted_address;
    if (!isWanted()) return;
    lacksAddress.current = !found;
    if (found || isQuiet) setSpot({ ...place, address: address ?? '' });
  }, [latest, isQuiet]);
  useEvent('NetworkReturned', () => {
    if (lacksAddress.current) locate();
  });

  useRunOnReturn(isNeeded, async () => {
    if (isQuiet && hasAsked.current) return (await hasPermissions(permissions.locationInUse)) ? locate() : undefined;
    hasAsked.current = true;
    return checkMultiplePermission(permissions.locationInUse, refusal, locate, askForPosition);
  });
  useEffect(() => (isNeeded ? latest.cancel : undefined), [isNeeded, latest]);

  return spot;
}
