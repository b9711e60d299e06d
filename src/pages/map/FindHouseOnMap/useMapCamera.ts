import { useRef, useState } from 'react';
import type { CameraRest, Coordinate, MapHandle } from '@/device/map';
import { isNear } from './mapRules';

const TRAVEL = 800;

/** Where the map rests, and whether it has been sent elsewhere. */
export function useMapCamera() {
  const map = useRef<MapHandle>(null);
  const [rest, setRest] = useState<CameraRest>();
  const [isTravelling, setTravelling] = useState(false);

  return {
    map,
    rest,
    isTravelling,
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
