/*
 * Puts metro stations, trade areas, stores and communities into one list of named points, which is
 * built afresh for each search and then filtered by text. Turning a position into a written
 * address goes another way: it looks at the communities alone, in whatever region they lie.
 */
import { distance, type Position, type Region } from './city';
import { regionOf } from './regions';
import { stores } from './stores';
import type { World } from './world';

interface Place extends Position {
  district: string;
  name: string;
  address: string;
}

/** Everything in the city that has a name and a place on the map. */
function placesOf(world: World, { region, areas: districts, metroLines }: Region): Place[] {
  const areas = districts.flatMap((area) => area.tradeAreas.map((tradeArea) => ({ area, tradeArea })));
  return [
    ...metroLines.flatMap(({ name: line, stations }) =>
      stations.map((station) => ({ ...station, name: `${station.name}（地铁站）`, district: '', address: line })),
    ),
    ...areas.map(({ area, tradeArea }) => ({ ...tradeArea, district: area.name, address: area.name })),
    ...stores.flatMap(({ name, address, districtName, tradeAreaId }) => {
      // A store is put where its trade area is. One whose trade area lies outside the region finds
      // none and drops out, which is what limits the shared list of stores to this region.
      const place = areas.find(({ tradeArea }) => tradeArea.id === tradeAreaId)?.tradeArea;
      return place ? [{ ...place, name, district: districtName, address }] : [];
    }),
    ...[...world.communities.values()]
      .filter(({ area }) => area.region === region)
      .map((community) => ({ ...community, district: community.area.name })),
  ];
}

/** Places whose name or address holds the text, the nearest first when it is known where from. */
export function findPlaces(world: World, region: Region, text: string, from?: Position) {
  const found = placesOf(world, region)
    .filter(({ name, address }) => name.includes(text) || address.includes(text))
    .map((place) => ({ ...place, distance: from && distance(from, place) }));
  // Without a starting point the order stays that of `placesOf`: stations, trade areas, stores,
  // communities.
  return from ? found.sort((one, other) => Number(one.distance) - Number(other.distance)) : found;
}

export function addressAt(world: World, position: Position) {
  // Sorts a copy, and needs at least one community in the world.
  const [nearest] = [...world.communities.values()].sort(
    (one, other) => distance(position, one) - distance(position, other),
  );
  const { provinceName, cityName } = regionOf(nearest.area.region);
  return `${provinceName}${cityName}市${nearest.area.name}${nearest.address}`;
}
