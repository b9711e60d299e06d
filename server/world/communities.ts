/*
 * Builds the communities of the two regions, with their buildings, prices, stations and schools.
 * Plots come first: each fixes an id, a trade area and a style, and the id then seeds the draws
 * for everything that varies. createCommunities goes through the plots in one fixed order, because
 * names already given out are shared between them. Units and buildings carry ids that extend the
 * community's, and doorsOf extends these once more for single doors.
 */
import { type CityArea, distance, type Position, type Region, type TradeArea } from './city';
import { type Random, seeded } from './random';
import { placeOf, regionOf, regions } from './regions';
import { type Store, stores } from './stores';

interface Unit {
  id: string;
  unit: string;
}

export interface Building {
  id: string;
  /** The name on its wall, such as 3幢. */
  index: string;
  floors: number;
  /** Doors on each floor of a unit. */
  doors: number;
  units: Unit[];
}

interface NearStation {
  subwayLineName: string;
  subwaySiteName: string;
  distance: number;
}

export interface School {
  id: string;
  schoolName: string;
  schoolPeriodTextList: string[];
  region: string;
  tradeAreaId: string;
  districtName: string;
  tradeName: string;
}

export interface Community extends Position {
  id: string;
  name: string;
  area: CityArea;
  tradeArea: TradeArea;
  address: string;
  style: 'walkUp' | 'tower' | 'villa' | 'office';
  builtYear: number;
  developer: string;
  housekeeper: string;
  /** 元 a square metre and month. */
  housekeeperPrice: number;
  plotRatio: number;
  afforestationRate: number;
  parkingSpaces: number;
  buildings: Building[];
  /** What a square metre costs on average, in 元. */
  tradeAveragePrice: number;
  /** What a home costs a month on average, in 元. */
  rentAveragePrice: number;
  stations: NearStation[];
  /**
   * Picked from the schools of its own trade area, and possibly empty; the objects are those of
   * the full list, not copies.
   */
  schools: School[];
  /** The store that looks after the community's houses. */
  storeId: string;
  pictureId: string;
}

const firstWords =
  '湖滨 星湖 水巷 云栖 听枫 沁兰 望湖 枕河 兰亭 棠梨 桂语 荷塘 杏林 梧桐 银杏 香樟 白鹭 翠屏 清漪 晓月 映山 揽月 拾光 和悦 观澜 金桂 春晓 安泰 嘉和 康乐 锦绣 芳草 蓝湾 逸景 明珠 紫藤 青石 丹枫 玉兰 朗月 长乐 百合 秋水 采薇 石榴 临溪 南塘 书香 织锦 雨花'.split(
    ' ',
  );

/**
 * The pairs under built and floors are the bounds for draws, and age is a factor on the trade
 * area's price. styleOrder refers to these entries by position, so moving one changes the style of
 * existing plots.
 */
const styles = [
  { style: 'walkUp', endings: ['新村', '花园', '苑', '小区', '家园'], built: [1992, 2008], floors: [5, 6], age: 0.82 },
  { style: 'tower', endings: ['花园', '雅苑', '华庭', '国际', '名邸'], built: [2006, 2016], floors: [11, 18], age: 1 },
  {
    style: 'tower',
    endings: ['府', '四季花园', '云庭', '邻里', '公馆'],
    built: [2015, 2023],
    floors: [18, 33],
    age: 1.17,
  },
  { style: 'villa', endings: ['别院', '墅', '山庄'], built: [2005, 2020], floors: [3, 3], age: 1.38 },
  { style: 'office', endings: ['中心', '广场', '商务楼'], built: [2010, 2021], floors: [16, 28], age: 0.72 },
] as const;

/**
 * In ten places, each of the two towers comes three times, walkUp twice, villa and office once.
 */
const styleOrder = [1, 0, 2, 1, 2, 0, 1, 3, 2, 4];
const developers = ['苏澜置业', '恒禾地产', '江南里置地', '嘉棠建设', '启湖开发', '城屿地产'];
const housekeepers = ['安和物业', '邻里汇物业', '清禾服务', '锦家物业', '润苑物业'];
const streets = [
  '兰溪路',
  '星塘西街',
  '桂花路',
  '河沿街',
  '长虹北路',
  '文景路',
  '枫林街',
  '望山路',
  '春申街',
  '荷香路',
];

const NEAR_STATION = 1500;

/**
 * A station that stands under two lines comes twice, once for each; exactly 1500 metres still
 * counts.
 */
function nearStations({ metroLines }: Region, position: Position): NearStation[] {
  const near = metroLines.flatMap((line) =>
    line.stations.map((station) => ({
      subwayLineName: line.name,
      subwaySiteName: station.name,
      distance: distance(position, station),
    })),
  );
  return near.filter((station) => station.distance <= NEAR_STATION).sort((one, other) => one.distance - other.distance);
}

/** The communities that no young store has brought along go to the nearest of the others. */
function nearestStore({ region }: Region, position: Position) {
  const near = stores.flatMap(({ id, isYoung, tradeAreaId, ...store }) => {
    // A store is measured from the position of its trade area; one whose trade area isn't found
    // drops out.
    const place = placeOf(tradeAreaId);
    return place && store.region === region && !isYoung ? [{ id, metres: distance(position, place.tradeArea) }] : [];
  });
  // On a tie the earlier store stays. There is no initial value, so a region without such a store
  // throws here.
  return near.reduce((one, other) => (other.metres < one.metres ? other : one)).id;
}

function createSchools(): School[] {
  const kinds = [
    { ending: '实验小学', periods: ['小学'] },
    { ending: '中学', periods: ['初中', '高中'] },
    { ending: '外国语学校', periods: ['小学', '初中'] },
  ];
  const areas = regions.flatMap((region) => region.areas);
  // A district with more than four trade areas gets all three kinds of school in each of them, a
  // smaller one only the first two.
  return areas.flatMap((area) =>
    area.tradeAreas.flatMap((tradeArea) =>
      kinds.slice(0, area.tradeAreas.length > 4 ? 3 : 2).map(({ ending, periods }, index) => ({
        id: `${tradeArea.id}${index + 1}`,
        schoolName: `${tradeArea.name}${ending}`,
        schoolPeriodTextList: periods,
        region: area.region,
        tradeAreaId: tradeArea.id,
        districtName: area.name,
        tradeName: tradeArea.name,
      })),
    ),
  );
}

function createBuildings(communityId: string, { style, floors }: (typeof styles)[number], random: Random): Building[] {
  // Drawn once, so all buildings of a community have equally many doors on a floor. Villas and
  // offices take no draw here, which shifts the draws that follow.
  const doors = style === 'villa' ? 1 : style === 'office' ? 8 : random.pick([2, 2, 4]);
  return Array.from({ length: random.int(style === 'office' ? 1 : 5, style === 'office' ? 2 : 16) }, (_, index) => {
    const id = `${communityId}-${index + 1}`;
    const units = style === 'walkUp' ? random.int(2, 4) : random.int(1, 2);
    return {
      id,
      index: `${index + 1}幢`,
      floors: random.int(floors[0], floors[1]),
      doors,
      units: Array.from({ length: units }, (_unit, unit) => ({ id: `${id}-${unit + 1}`, unit: `${unit + 1}单元` })),
    };
  });
}

interface Plot {
  id: string;
  area: CityArea;
  tradeArea: TradeArea;
  style: (typeof styles)[number];
  /** The store that brought the community along. */
  store?: Store;
}

const styleAt = (index: number) => styles[styleOrder[index % styleOrder.length]];

/** The communities of a region, numbered from `first` on. */
const plotsOf = ({ areas }: Region, first: number): Plot[] =>
  areas.flatMap((area, areaIndex) =>
    area.tradeAreas.flatMap((tradeArea, tradeIndex) =>
      Array.from({ length: areaIndex < 5 ? 7 : 4 }, (_, index) => ({
        id: String(first + areaIndex * 100 + tradeIndex * 10 + index),
        area,
        tradeArea,
        style: styleAt(index + tradeIndex * 3),
      })),
    ),
  );

const OWN_COMMUNITIES = 2;

/**
 * Ids start at 5001, ten apart for each young store, so the second has 5011 and 5012. Its trade
 * area must exist: the spread would otherwise leave the plot without an area, and
 * createCommunities would fail on it.
 */
const youngPlots = stores
  .filter(({ isYoung }) => isYoung)
  .flatMap((store, place): Plot[] =>
    Array.from({ length: OWN_COMMUNITIES }, (_, index) => ({
      id: String(5001 + place * 10 + index),
      ...placeOf(store.tradeAreaId)!,
      style: styleAt(place + index * 2),
      store,
    })),
  );

export function createCommunities(): { communities: Community[]; schools: School[] } {
  const schools = createSchools();
  const names = new Set<string>();
  const [suzhou, wuxi] = regions;
  // The order decides who gets a name first. A plot put in earlier can take a later one's name,
  // which costs that one further draws and so changes its other values, too.
  const plots = [...plotsOf(suzhou, 1001), ...youngPlots, ...plotsOf(wuxi, 3001)];
  const communities = plots.map(({ id, area, tradeArea, style, store }): Community => {
    // All draws of a community come from this one sequence, so adding, removing or moving a draw
    // changes every value drawn after it.
    const random = seeded(Number(id));
    let name = '';
    // Draws again until the name is free among all communities, since 花园 belongs to two styles. It
    // ends only while the style has an unused pair of word and ending.
    do name = random.pick(firstWords) + random.pick(style.endings);
    while (names.has(name));
    names.add(name);

    const region = regionOf(area.region);
    // A draw of 0.75 moves the latitude by 0.25 * 0.022 = 0.0055 degrees, some 610 metres as
    // distance counts them.
    const position = {
      latitude: Number((tradeArea.latitude + (random.next() - 0.5) * 0.022).toFixed(6)),
      longitude: Number((tradeArea.longitude + (random.next() - 0.5) * 0.026).toFixed(6)),
    };
    // At a cellPrice of 30000, a walkUp with a draw of 0.5 comes to 30000 * 0.82 * 1.01 = 24846.
    // The rent follows from this result, rounded to steps of 50: 3229.98 becomes 3250.
    const tradeAveragePrice = Math.round(tradeArea.cellPrice * style.age * (0.9 + random.next() * 0.22));
    return {
      id,
      name,
      area,
      tradeArea,
      ...position,
      address: `${random.pick(streets)}${random.int(6, 388)}号`,
      style: style.style,
      builtYear: random.int(style.built[0], style.built[1]),
      developer: random.pick(developers),
      housekeeper: random.pick(housekeepers),
      housekeeperPrice: random.int(style.style === 'walkUp' ? 4 : 14, style.style === 'walkUp' ? 12 : 42) / 10,
      plotRatio: random.int(8, 32) / 10,
      afforestationRate: random.int(28, 45),
      parkingSpaces: random.int(120, 1600),
      buildings: createBuildings(id, style, random),
      tradeAveragePrice,
      rentAveragePrice: Math.round((tradeAveragePrice * 0.13) / 50) * 50,
      stations: nearStations(region, position),
      schools: schools.filter((school) => school.tradeAreaId === tradeArea.id && random.chance(0.45)),
      storeId: store?.id ?? nearestStore(region, position),
      pictureId: `aerial-${id}`,
    };
  });
  return { communities, schools };
}

/** Numbers as painted on the doors: 1102 is the second door of the eleventh floor. */
export const doorNumber = (floor: number, door: number) => `${floor}${String(door).padStart(2, '0')}`;

/**
 * The building only gives the number of doors; unit and floor are taken as passed, without a check
 * that they belong to it. Unit 1001-3-1 on floor 11 has the doors 1001-3-1-1101, 1001-3-1-1102 and
 * so on.
 */
export const doorsOf = (building: Building, unitId: string, floor: number) =>
  Array.from({ length: building.doors }, (_, index) => {
    const number = doorNumber(floor, index + 1);
    return { id: `${unitId}-${number}`, number };
  });
