import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { CameraRest, Coordinate, MapHandle } from '@/device/map';
import { restAt } from '@/device/mercator';
import { isNear } from './mapRules';

const TRAVEL = 800;

/**
 * Where the map rests, and whether it has been sent elsewhere. What it will show at its start is known before it is drawn,
 * as soon as it has a size.
 */
export function useMapCamera(start: Coordinate | undefined, startZoom: number) {
  const map = useRef<MapHandle>(null);
  const [rest, setRest] = useState<CameraRest>();
  const [isTravelling, setTravelling] = useState(false);
  const [size, setSize] = useState<{ width: number; height: number }>();
  if (!rest && start && size) setRest(restAt(start, startZoom, size));

  return {
    map,
    rest,
    isTravelling,
    measure: ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout),
    /** Gives false when the map has not moved since it last rested. */
    settle(next: CameraRest) {
      setTravelling(false);
      if (rest && isNear(rest.target, next.target) && rest.zoom === next.zoom) return false;
      setRest(next);
      return true;
    },
    travel(target: Coordinate, zoom: number) {
      const isThere = !isTravelling && rest && isNear(rest.target, target) && Math.abs(rest.zoom - zoom) < 0.001;
      if (!rest || isThere) return;
      setTravelling(true);
      map.current?.moveCamera({ target, zoom, duration: TRAVEL });
    },
  };
}
