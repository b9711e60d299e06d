import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { DialogHandle, DialogOptions } from '@/component/PQComponent/Dialog';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import type { Coordinate } from '@/device/map';
import { checkMultiplePermission, permissions } from '@/device/permissions';
import { currentPlace } from '@/device/position';
import { hasAppSettings, openAppSettings } from '@/device/systemPermissions';
import { mapService } from '@/services/mapService';
import { coordinateOf } from './FindHouseOnMap/mapRules';

/** The city's configuration is a text that people write; one that does not parse names no centre. */
function centerIn(text: string | null) {
  try {
    return coordinateOf(JSON.parse(text || '{}') ?? {});
  } catch {
    return undefined;
  }
}

/**
 * The two places a map can begin at: where the phone is, and the middle of the city. One that knows where to begin needs
 * neither.
 */
export function useMapPlaces(isNeeded = true) {
  const { closeScreen } = useScreen();
  const [myPositionCoordinate, setMyPosition] = useState<Coordinate>();
  const question = useRef<DialogHandle>(null);
  const hasCenter = useRef(false);

  const city = useRef<Promise<Coordinate | undefined>>(undefined);
  const getCityCenterCoordinates = useCallback(() => {
    city.current = mapService.sysConfigToJson().then(centerIn);
    return city.current;
  }, []);
  const {
    data: cityCoordinate,
    status,
    reload,
  } = useLoad(getCityCenterCoordinates, [], {
    isWaiting: !isNeeded,
  });

  const locationPermissionsFail = useCallback(async () => {
    hasCenter.current = Boolean(await city.current?.catch(() => undefined));
    question.current?.open();
  }, []);
  /** Without any place to begin at there is no map. */
  const goWithoutPlace = () => {
    if (!hasCenter.current) closeScreen();
  };
  const positionQuestion: DialogOptions & { ref: RefObject<DialogHandle | null> } = {
    ref: question,
    type: hasAppSettings ? 'confirm' : 'alert',
    content: hasAppSettings ? '请前往设置中打开定位权限' : '请在浏览器中允许获取位置',
    onConfirm: hasAppSettings ? openAppSettings : goWithoutPlace,
    onCancel: goWithoutPlace,
  };

  /** Gives the phone's place, or asks the user for the permission to know it. */
  const locate = useCallback(async () => {
    const place = await new Promise<Coordinate | undefined>((resolve) => {
      const refused = () => {
        resolve(undefined);
        locationPermissionsFail();
      };
      const granted = () =>
        currentPlace().then(resolve, () => {
          // a browser asks only now, and a phone without reception has no place either
          checkMultiplePermission(permissions.locationInUse, refused, () => resolve(undefined), refused);
        });
      checkMultiplePermission(permissions.locationInUse, refused, granted, refused);
    });
    if (place) setMyPosition(place);
    return place;
  }, [locationPermissionsFail]);

  useEffect(() => {
    if (isNeeded) locate();
  }, [isNeeded, locate]);

  return { myPositionCoordinate, cityCoordinate, hasFailed: status !== 'loading', reload, locate, positionQuestion };
}
