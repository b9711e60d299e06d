import type { Coordinate } from '@/device/map';
import type { PlaceNearby } from '@/services/houseEstateService';

export function coordinateOf({ location }: PlaceNearby): Coordinate {
  const [longitude, latitude] = location.split(',').map(Number);
  return { latitude, longitude };
}

/** About where a house stands whose own position is not known. */
export function nearestOf(places: PlaceNearby[]) {
  const [nearest] = [...places].sort((one, other) => one.distance - other.distance);
  return nearest && coordinateOf(nearest);
}
