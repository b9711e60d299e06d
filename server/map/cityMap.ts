/*
 * Builds a map style, version 8 of the format, with its data written into it as GeoJSON. Outlines,
 * waters, regions and communities become named sources, and the imported layers refer to these by
 * name, so a renamed source needs the same change there. Borders between trade areas are computed
 * first, because both the district borders and the main roads are drawn from them.
 */
import type { Community } from '../world/communities';
import { regions } from '../world/regions';
import { cityOutlines, lakeShores, riverLines } from './geography';
import { layers } from './layers';
import { bordersOf, moved, type Point, pointOf } from './shapes';
import { mainRoads, streetsOf } from './streets';

/**
 * The nesting of the coordinates is not checked here and has to fit the type: a list of points for
 * a line, a list of rings for a polygon.
 */
const feature = (type: string, coordinates: unknown, properties: object = {}) => ({
  type: 'Feature',
  geometry: { type, coordinates },
  properties,
});

const source = (features: object[]) => ({ type: 'geojson', data: { type: 'FeatureCollection', features } });

/**
 * Longitude comes before latitude. The ring is left open here and closed where it is drawn.
 */
const FRAME: Point[] = [
  [119.5, 30.3],
  [121.9, 30.3],
  [121.9, 32.5],
  [119.5, 32.5],
];

/**
 * Width and depth of one house for each style of building.
 */
const HOUSE = { walkUp: [52, 12], tower: [30, 16], villa: [13, 11], office: [36, 30] };
const ROWS = 3;

/** The houses of a community, in rows around its middle. */
function housesOf({ buildings, style, ...position }: Community) {
  const [wide, deep] = HOUSE[style];
  // At most nine houses are drawn, however many buildings there are. They fill the rows from west
  // to east, beginning with the northern one.
  return buildings.slice(0, ROWS * ROWS).map((_, index) => {
    // Takes -1 or 1 for each direction. For a tower with index 5, the column is 2 and the row 1,
    // so its middle lies 1 × (30 + 18) = 48 to the east and 0 to the north. Its corners are then
    // at 33 and 63 east, and at -8 and 8 north.
    const corner = (east: number, north: number) =>
      moved(
        pointOf(position),
        ((index % ROWS) - 1) * (wide + 18) + (east * wide) / 2,
        (1 - Math.floor(index / ROWS)) * (deep + 26) + (north * deep) / 2,
      );
    // The first corner is repeated at the end, since a GeoJSON ring must be closed.
    return [[corner(-1, -1), corner(1, -1), corner(1, 1), corner(-1, 1), corner(-1, -1)]];
  });
}

const cityAreas = regions.flatMap(({ areas }) => areas);
const tradeAreas = cityAreas.flatMap((area) => area.tradeAreas);

/** A drawing of the cities for the app's map, complete in itself: no tiles, fonts or pictures are fetched for it. */
export function cityMap(communities: Iterable<Community>) {
  const borders = bordersOf(tradeAreas.map(pointOf), FRAME);
  // A border names its two sides by their index in the trade areas, so that list must keep the
  // order in which it was given to bordersOf. Sides with different area ids make it a district
  // border.
  const isBetweenDistricts = ({ between: [one, other] }: (typeof borders)[number]) =>
    tradeAreas[one].areaId !== tradeAreas[other].areaId;

  // In the outside polygon the city outlines follow the frame as further rings and so become
  // holes: the fill covers what lies around the cities and leaves them open.
  return {
    version: 8,
    name: '苏州',
    sources: {
      outside: source([feature('Polygon', [[...FRAME, FRAME[0]], ...cityOutlines])]),
      border: source([feature('MultiLineString', cityOutlines)]),
      districtBorders: source([
        feature(
          'MultiLineString',
          borders.filter(isBetweenDistricts).map(({ line }) => line),
        ),
      ]),
      lakes: source(lakeShores.map(({ name, ring }) => feature('Polygon', [ring], { name }))),
      rivers: source(riverLines.map(({ name, line }) => feature('LineString', line, { name }))),
      roads: source([feature('MultiLineString', mainRoads(tradeAreas, borders))]),
      streets: source([feature('MultiLineString', tradeAreas.flatMap(streetsOf))]),
      houses: source([...communities].map((community) => feature('MultiPolygon', housesOf(community)))),
      metro: source(
        regions.flatMap(({ metroLines }) =>
          metroLines.map(({ name, stations }, line) => feature('LineString', stations.map(pointOf), { name, line })),
        ),
      ),
      stations: source(
        regions
          .flatMap(({ metroLines }) => metroLines)
          .flatMap(({ stations }) =>
            stations.map((station) => feature('Point', pointOf(station), { name: station.name })),
          ),
      ),
      places: source([
        ...cityAreas.map((area) => feature('Point', pointOf(area), { name: area.name, kind: 'district' })),
        ...tradeAreas.map((place) => feature('Point', pointOf(place), { name: place.name, kind: 'tradeArea' })),
        ...[...communities].map((community) =>
          feature('Point', pointOf(community), { name: community.name, kind: 'community' }),
        ),
      ]),
    },
    layers,
  };
}
