import { toEngineZoom } from './mapShapes';
import type { CameraRest, Coordinate } from './mapTypes';

const TILE = 512;

/** The whole earth as a square with sides of 1, as web maps have it. */
export function toWorld({ latitude, longitude }: Coordinate) {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
}

export const fromWorld = ({ x, y }: { x: number; y: number }): Coordinate => ({
  latitude: (Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * 180) / Math.PI,
  longitude: (x - 0.5) * 360,
});

/** The side of that square in layout units, at a zoom as the map engines count it. */
export const worldSize = (engineZoom: number) => TILE * 2 ** engineZoom;

/** What a map of that size shows around a place. */
export function restAt(
  target: Coordinate,
  zoom: number,
  { width, height }: { width: number; height: number },
): CameraRest {
  const { x, y } = toWorld(target);
  const side = worldSize(toEngineZoom(zoom));
  const corner = (right: number, down: number) =>
    fromWorld({ x: x + (right * width) / 2 / side, y: y + (down * height) / 2 / side });
  return { target, zoom, northEast: corner(1, -1), southWest: corner(-1, 1) };
}

/**
 * Places whose circles of that size would cover each other give way, as little as it takes; `zoom` is the app's.
 */
export function spread<Place extends Coordinate>(places: readonly Place[], zoom: number, size: number): Place[] {
  const side = worldSize(toEngineZoom(zoom));
  const centres = places.map((place) => {
    const { x, y } = toWorld(place);
    return { x: x * side, y: y * side };
  });
  let isCrowded = true;
  for (let round = 0; isCrowded && round < 60; round += 1) {
    isCrowded = false;
    centres.forEach((one, index) => {
      for (const other of centres.slice(index + 1)) {
        const [right, down] = [other.x - one.x || 0.1, other.y - one.y];
        const distance = Math.hypot(right, down);
        if (distance >= size) continue;
        isCrowded = true;
        const push = (size - distance) / 2 / distance;
        one.x -= right * push;
        one.y -= down * push;
        other.x += right * push;
        other.y += down * push;
      }
    });
  }
  return places.map((place, index) => ({
    ...place,
    ...fromWorld({ x: centres[index].x / side, y: centres[index].y / side }),
  }));
}
