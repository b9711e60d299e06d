import { useCallback, useEffect, useRef, useState } from 'react';
import { latestOnly } from '@/core/latestOnly';
import { onForeground } from '@/device/foreground';
import { askForSettings, checkMultiplePermission, permissions } from '@/device/permissions';
import { currentPlace } from '@/device/position';
import { baseApi } from '@/services/baseService';

interface Spot {
  longitude: number;
  latitude: number;
  address: string;
}

/** A system's question hides the app, which comes back a little after the answer. */
const RETURN = 1000;

export const askForPosition = () => askForSettings('请前往设置中打开定位权限');

/** Where the phone is; looked up again when the user comes back to the app. */
export function useSpot(isNeeded: boolean) {
  const [spot, setSpot] = useState<Spot>();
  const latest = useRef(latestOnly()).current;
  const question = useRef({ isOpen: false, endedAt: 0 }).current;

  const locate = useCallback(async () => {
    const isWanted = latest.begin();
    const place = await currentPlace().catch(() => undefined);
    if (!isWanted()) return;
    if (!place) return askForPosition();
    const found = await baseApi.getLocationInfoByLocation(place).catch(() => undefined);
    if (found && isWanted()) setSpot({ ...place, address: found.locationBody.formatted_address });
  }, [latest]);

  const check = useCallback(async () => {
    if (question.isOpen || Date.now() - question.endedAt < RETURN) return;
    question.isOpen = true;
    await checkMultiplePermission(permissions.locationInUse, '请开启定位权限', locate, askForPosition);
    question.isOpen = false;
    question.endedAt = Date.now();
  }, [locate, question]);

  useEffect(() => {
    if (!isNeeded) return;
    check();
    const stopListening = onForeground(check);
    return () => {
      stopListening();
      latest.cancel();
    };
  }, [isNeeded, check, latest]);

  return spot;
}
