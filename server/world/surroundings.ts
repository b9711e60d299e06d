/*
 * Works out what lies around a spot in a region, grouped by type code and then by kind. Metro
 * stations bring their own positions from the region's lines, whereas schools and everyday places
 * get a spot near their trade area, drawn from a seed made of the area's id and the name. Each
 * kind then passes through the same selection by distance. Nothing is kept between calls.
 */
import type { PlaceGroup, PlaceNearby } from '@/services/houseEstateService';
import { distance, type Position, stationNamed, type TradeArea } from './city';
import { seeded } from './random';
import { regionOf } from './regions';
import type { World } from './world';

/** What is looked for around a home, by the codes of the map service. */
export const placeTypes = [
  { typeCode: '150000', typeName: '交通' },
  { typeCode: '141200', typeName: '学校' },
  { typeCode: '090000', typeName: '医院' },
  { typeCode: '070000', typeName: '生活' },
  { typeCode: '080000', typeName: '休闲' },
];

const streets = ['兰溪路', '文景路', '春申街', '荷香路', '望山路', '桂花路', '枫林街', '河沿街'];
const onEachStreet = (name: string) => streets.map((street) => street + name);

/** Every trade area has these, named after it. */
const local: Record<string, Record<string, string[]>> = {
  '090000': {
    综合医院: ['人民医院'],
    社区医院: ['社区卫生服务中心', '第二卫生服务站'],
    药店: onEachStreet('便民药房'),
  },
  '070000': {
    超市: ['生活超市', ...onEachStreet('便利店')],
    菜市场: ['农贸市场', '第二农贸市场'],
    银行: ['银行营业厅', ...onEachStreet('储蓄所')],
  },
  '080000': {
    公园: ['中央公园', '滨河公园', ...onEachStreet('口袋公园')],
    商场: ['购物中心'],
    影院: ['影城'],
    健身: ['游泳馆', ...onEachStreet('健身房')],
  },
};

interface Place extends Position {
  name: string;
  address: string;
}

const REACH = 3000;
/**
 * The limit holds for each kind by itself: 超市 and 银行 may both show eight.
 */
const MOST = 8;
/** Degrees; some hundred metres. */
const SPREAD = 0.012;

/** Each name has its own spot in a trade area, always the same one. */
function placeIn(area: TradeArea, name: string): Place {
  // The area's id starts the sum, so it has to be numeric, and one name gets different seeds in
  // different areas. Latitude takes the first draw and longitude the second; swapping them would
  // move the places. A draw of 0.75 shifts the spot by 0.25 * 2 * 0.012 = 0.006 degrees.
  const random = seeded(
    [...name].reduce((sum, character) => sum * 31 + character.charCodeAt(0), Number(area.id)) % 1e9,
  );
  return {
    name,
    address: `${area.name}商圈`,
    latitude: area.latitude + (random.next() - 0.5) * 2 * SPREAD,
    longitude: area.longitude + (random.next() - 0.5) * 2 * SPREAD,
  };
}

/**
 * Sorting has to come before the cut, or nearer places could be lost to farther ones. The location
 * is written longitude first. With nothing in reach the list is empty, but its group still
 * appears.
 */
const toNearby = (from: Position, places: Place[]): PlaceNearby[] =>
  places
    .map(({ name, address, latitude, longitude }) => ({
      name,
      address,
      distance: distance(from, { latitude, longitude }),
      location: `${longitude.toFixed(6)},${latitude.toFixed(6)}`,
    }))
    .filter((place) => place.distance <= REACH)
    .sort((one, other) => one.distance - other.distance)
    .slice(0, MOST);

/** The places around a spot of a region, by type and kind. */
export function placesAround(world: World, region: string, from: Position): Record<string, PlaceGroup[]> {
  const { areas, metroLines } = regionOf(region);
  const tradeAreas = areas.flatMap((area) => area.tradeAreas);
  const group = (typeName: string, places: Place[]): PlaceGroup => ({ typeName, roundList: toNearby(from, places) });

  // Keyed by the bare station name, so a station on several lines appears once and its address
  // collects them, joined by 、 in the order of the lines.
  const stations = new Map<string, Place>();
  for (const { name: line, stations: own } of metroLines) {
    for (const station of own) {
      const known = stations.get(station.name);
      const address = known ? `${known.address}、${line}` : line;
      stations.set(station.name, { ...station, name: stationNamed(station.name), address });
    }
  }
  // A school that has 小学 among its periods counts as primary only, even if it teaches older pupils
  // too; the rest go under 中学. Schools whose trade area lies in another region drop out through
  // the empty array.
  const schools = (isPrimary: boolean) =>
    world.schools
      .filter(({ schoolPeriodTextList }) => schoolPeriodTextList.includes('小学') === isPrimary)
      .flatMap(({ schoolName, tradeAreaId }) => {
        const area = tradeAreas.find(({ id }) => id === tradeAreaId);
        return area ? [placeIn(area, schoolName)] : [];
      });
  // The area's name goes in front, so that equal entries of neighbouring areas can be told apart.
  const localGroups = Object.entries(local).map(([code, kinds]) => [
    code,
    Object.entries(kinds).map(([typeName, names]) =>
      group(
        typeName,
        tradeAreas.flatMap((area) => names.map((name) => placeIn(area, area.name + name))),
      ),
    ),
  ]);

  // Read this by code, not by position: JavaScript lists the integer-like keys 141200 and 150000
  // first, in ascending order, and those with a leading zero after them.
  return {
    '150000': [group('地铁站', [...stations.values()])],
    '141200': [group('小学', schools(true)), group('中学', schools(false))],
    ...Object.fromEntries(localGroups),
  };
}
