/*
 * Turns a "longitude,latitude" text into a coordinate; the longitude comes first in it.
 */
import type { Coordinate } from '@/device/map';
import type { PlaceNearby } from '@/services/houseEstateService';

export function coordinateOf({ location }: PlaceNearby): Coordinate {
  const [longitude, latitude] = location.split(',').map(Number);
  return { latitude, longitude };
}
