import type { Feature, Geometry } from 'geojson';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import type { Coordinate } from './mapTypes';

/** The map engines count zoom on tiles of 512 points, one level below the app. */
export const toEngineZoom = (zoom: number) => zoom - 1;
export const toAppZoom = (zoom: number) => zoom + 1;

export const toLngLat = ({ longitude, latitude }: Coordinate): [number, number] => [longitude, latitude];

/** The ground where no style can be had. */
export const plainStyle = {
  version: 8 as const,
  sources: {},
  layers: [
    {
      id: 'land',
      type: 'background' as const,
      paint: { 'background-color': BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
    },
  ],
};

const METRES_A_DEGREE = 111_320;
const CORNERS = 72;

const shape = (geometry: Geometry): Feature => ({ type: 'Feature', properties: {}, geometry });

export const lineShape = (points: Coordinate[]) => shape({ type: 'LineString', coordinates: points.map(toLngLat) });

/** A circle of so many metres, whatever the zoom. */
export function circleShape({ latitude, longitude }: Coordinate, radius: number) {
  const high = radius / METRES_A_DEGREE;
  const wide = high / Math.cos((latitude * Math.PI) / 180);
  const ring = Array.from({ length: CORNERS + 1 }, (_, corner) => {
    const angle = ((corner % CORNERS) / CORNERS) * 2 * Math.PI;
    return [longitude + wide * Math.cos(angle), latitude + high * Math.sin(angle)];
  });
  return shape({ type: 'Polygon', coordinates: [ring] });
}
