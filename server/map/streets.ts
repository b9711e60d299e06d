/*
 * Lays out the roads and streets of the map as lists of points. Main roads follow the borders
 * between trade areas, since two areas that share a border are neighbours, while side streets form
 * a grid around each area's centre.
 */
import { distance, type Position, type TradeArea } from '../world/city';
import { seeded } from '../world/random';
import { type Border, moved, type Point, pointOf, smoothLine } from './shapes';

const NEIGHBOUR = 16_000;
const BLOCK = { wide: 420, high: 340 };
const BLOCKS = 4;

/** Roads from each trade area to those next to it. */
export function mainRoads(places: TradeArea[], borders: Border[]): Point[][] {
  return borders
    .map(({ between: [from, to] }) => [places[from], places[to]])
    .filter(([from, to]) => distance(from, to) < NEIGHBOUR)
    .map(([from, to]) => {
      // The seed comes from both ids, so a road keeps its bend however often it is drawn.
      const random = seeded(Number(from.id) + Number(to.id));
      const bend = () => (random.next() - 0.5) * 0.2 * distance(from, to);
      const middle: Position = {
        latitude: (from.latitude + to.latitude) / 2,
        longitude: (from.longitude + to.longitude) / 2,
      };
      return smoothLine([pointOf(from), moved(pointOf(middle), bend(), bend()), pointOf(to)]);
    });
}

/** The blocks around the middle of a trade area, a little askew, as they grew. */
export function streetsOf(place: TradeArea): Point[][] {
  const askew = (seeded(Number(place.id)).next() - 0.5) * 0.5;
  // The turn is made in metres, before `moved` converts to degrees; turning degrees would skew the
  // right angles.
  const corner = (column: number, row: number) => {
    const [east, north] = [column * BLOCK.wide, row * BLOCK.high];
    return moved(
      pointOf(place),
      east * Math.cos(askew) - north * Math.sin(askew),
      east * Math.sin(askew) + north * Math.cos(askew),
    );
  };
  // Offsets run from -4 to 4, giving nine streets each way.
  return Array.from({ length: 2 * BLOCKS + 1 }, (_, index) => index - BLOCKS).flatMap((at) => [
    [corner(at, -BLOCKS), corner(at, BLOCKS)],
    [corner(-BLOCKS, at), corner(BLOCKS, at)],
  ]);
}
