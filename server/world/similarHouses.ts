import type { House } from './houses';
import type { World } from './world';

const MOST = 6;

/** How far two houses are apart for somebody who looks for one; prices and areas count by their share. */
const difference = (one: House, other: House) =>
  Math.abs(one.price - other.price) / one.price +
  Math.abs(one.area - other.area) / one.area +
  (one.rooms === other.rooms ? 0 : 0.3) +
  (one.community === other.community ? 0 : 0.1);

/** The nearest ones of the same trade area; one that was taken meanwhile still says what such a house is worth. */
export const similarHouses = (world: World, house: House) =>
  world
    .housesOf(house.kind)
    .filter(
      (other) =>
        other !== house && other.usage === house.usage && other.community.tradeArea === house.community.tradeArea,
    )
    .sort((one, other) => difference(house, one) - difference(house, other))
    .slice(0, MOST);
