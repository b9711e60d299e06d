import type { CameraRest, Coordinate } from '@/device/map';
import type { MapMarker } from '@/services/mapService';

/** A marker that has its place on the map. */
export interface PlacedMarker extends Coordinate {
  id: string | number;
  name: string;
  num: number;
  price?: number | string;
  /** The label of a community or project. */
  showName: string;
}

export const SEARCH = { districts: 1, tradeAreas: 2, communities: 3 } as const;

/** What the markers stand for at a zoom. */
export function returnSearchType(zoom: number) {
  if (zoom < 12.8) return SEARCH.districts;
  return zoom > 14.6 ? SEARCH.communities : SEARCH.tradeAreas;
}

/** The corners of what the map shows, from the south-east on clockwise. */
export const getRegionPoint = ({ northEast, southWest }: Pick<CameraRest, 'northEast' | 'southWest'>): Coordinate[] => [
  { latitude: southWest.latitude, longitude: northEast.longitude },
  { latitude: southWest.latitude, longitude: southWest.longitude },
  { latitude: northEast.latitude, longitude: southWest.longitude },
  { latitude: northEast.latitude, longitude: northEast.longitude },
];

const OFFSETS = [
  [18.5, 0.00008],
  [17.5, 0.0001],
  [16.5, 0.0003],
  [15.5, 0.001],
  [14.5, 0.003],
  [14, 0.005],
  [13.5, 0.008],
  [12.5, 0.01],
  [11.5, 0.02],
  [10.5, 0.05],
  [10, 0.09],
  [7, 0.15],
  [5, 0.3],
];

/** How far south of a spot the camera looks, so that the spot stands free above the open sheet. */
export const getCenterLatOffsetY = (zoom: number) => OFFSETS.find(([from]) => zoom >= from)?.[1] ?? 6;

type Price = MapMarker['price'];

export function returnMarkTextRound(kind: number, num: number, price: Price) {
  if (kind === 0) return num && price ? `${price}万` : '暂无';
  if (kind === 1) return `${num}套`;
  return kind === 2 ? `${num}个` : '';
}

export function returnMarkTextRectangle(kind: number, num: number, price: Price) {
  if (kind === 0) return `${price ? `${price}元` : '暂无'} (${num}套)`;
  if (kind === 1) return ` (${num}套）`;
  return price ? `${price}万起` : '暂无';
}

const cut = (text: string, length: number) => (text.length > length ? `${text.slice(0, length)}...` : text);

/** Places come as numbers or as texts; what is missing must not end up at 0. */
export function coordinateOf({ latitude, longitude }: { latitude?: unknown; longitude?: unknown }) {
  if (!latitude || !longitude) return undefined;
  const place = { latitude: Number(latitude), longitude: Number(longitude) };
  return Number.isNaN(place.latitude + place.longitude) ? undefined : place;
}

/** The count holds every marker, also those that nobody has located yet. */
export function readMarkers(found: MapMarker[], kind: number, searchType: number) {
  const markArray = found.flatMap((marker): PlacedMarker[] => {
    const place = coordinateOf(marker);
    if (!place) return [];
    const num = marker.num ?? 0;
    const name = searchType === SEARCH.tradeAreas ? cut(marker.name, 7) : marker.name;
    const showName = `${cut(marker.name, 10)}  ${returnMarkTextRectangle(kind, num, marker.price)}`;
    return [{ id: marker.id, price: marker.price, ...place, num, name, showName }];
  });
  return { markArray, houseCountNum: found.reduce((sum, { num }) => sum + (num ?? 0), 0) };
}

/** Cameras come to rest a hair beside where they were sent. */
export const isNear = (one: Coordinate, other: Coordinate) =>
  Math.abs(one.latitude - other.latitude) < 1e-6 && Math.abs(one.longitude - other.longitude) < 1e-6;
