import type { Position } from '../world/city';

/** Longitude first, as GeoJSON has it. */
export type Point = [longitude: number, latitude: number];

export const pointOf = ({ longitude, latitude }: Position): Point => [longitude, latitude];

/** At this latitude a degree of longitude is that much shorter than one of latitude. */
const NARROW = 0.854;

const rounded = ([longitude, latitude]: Point): Point => [Number(longitude.toFixed(5)), Number(latitude.toFixed(5))];
const between = ([x, y]: Point, [toX, toY]: Point, part: number): Point => [x + (toX - x) * part, y + (toY - y) * part];

/** A point so many metres east and north of another. */
export const moved = ([longitude, latitude]: Point, east: number, north: number): Point =>
  rounded([longitude + east / (111_000 * NARROW), latitude + north / 111_000]);

/** Cuts the corners of a shore drawn with few points, twice. */
export function smoothRing(corners: Point[]): Point[] {
  const cut = (ring: Point[]) =>
    ring.flatMap((corner, index) => {
      const next = ring[(index + 1) % ring.length];
      return [between(corner, next, 0.25), between(corner, next, 0.75)];
    });
  const ring = cut(cut(corners)).map(rounded);
  return [...ring, ring[0]];
}

/** A bent way between two points, for roads and rivers that were never ruled. */
export function smoothLine(points: Point[]): Point[] {
  const cut = (line: Point[]) => [
    line[0],
    ...line.slice(1).flatMap((point, index) => [between(line[index], point, 0.25), between(line[index], point, 0.75)]),
    line[line.length - 1],
  ];
  return cut(cut(points)).map(rounded);
}

interface Corner {
  point: Point;
  /** The site beyond the edge that begins here; none at the frame. */
  beyond?: number;
}

/** Keeps what is nearer to one site than to another. */
function nearer(cell: Corner[], site: Point, other: Point, beyond: number): Corner[] {
  const [x, y] = [(other[0] - site[0]) * NARROW ** 2, other[1] - site[1]];
  const middle = between(site, other, 0.5);
  const past = ({ point }: Corner) => (point[0] - middle[0]) * x + (point[1] - middle[1]) * y;

  return cell.flatMap((corner, index) => {
    const next = cell[(index + 1) % cell.length];
    const [here, there] = [past(corner), past(next)];
    const crossing = () => between(corner.point, next.point, here / (here - there));
    if (here <= 0) return there <= 0 ? [corner] : [corner, { point: crossing(), beyond }];
    return there <= 0 ? [{ point: crossing(), beyond: corner.beyond }] : [];
  });
}

export interface Border {
  between: [number, number];
  line: [Point, Point];
}

/** Divides a frame among places, each getting what is nearest to it; gives the borders between them. */
export function bordersOf(sites: Point[], frame: Point[]): Border[] {
  return sites.flatMap((site, index) => {
    let cell: Corner[] = frame.map((point) => ({ point }));
    sites.forEach((other, beyond) => {
      if (beyond !== index) cell = nearer(cell, site, other, beyond);
    });
    return cell.flatMap(({ point, beyond }, corner): Border[] => {
      if (beyond === undefined || beyond < index) return [];
      const next = cell[(corner + 1) % cell.length].point;
      return [{ between: [index, beyond], line: [rounded(point), rounded(next)] }];
    });
  });
}
