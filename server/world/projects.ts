/*
 * Creates the projects of a region with their house types, prices, dates, tags and pictures. Each
 * project draws from a generator seeded with its own number, so a draw added for one doesn't
 * disturb the next. Only names depend on the projects before, since a taken one is drawn again.
 * Within a project the steps build on each other: status decides price and opening, the price goes
 * into the house types, and the tags are settled last, when the handover date is known.
 */
import { videoIdsOf } from '../pictures/videos';
import type { CityArea, Position, Region, TradeArea } from './city';
import { DAY } from './houses';
import { type Random, seeded } from './random';
import { placeOf } from './regions';
import { brands } from './stores';

/** One house type of a project. */
export interface ProjectModel {
  id: string;
  name: string;
  rooms: number;
  parlors: number;
  bathrooms: number;
  kitchens: number;
  area: number;
  /** 万; projects without a price yet have none. */
  price?: number;
}

export interface Project extends Position {
  id: string;
  name: string;
  area: CityArea;
  tradeArea: TradeArea;
  address: string;
  developer: string;
  levelId: number;
  brand: number;
  housekeeperType: number;
  /** 1 即将开盘, 2 排卡中, 3 在售, 4 售罄 */
  status: number;
  /** 元 a square metre; none before the price is set. */
  cellPrice?: number;
  priceTrend: number;
  models: ProjectModel[];
  tags: number[];
  hasVr: boolean;
  shownOutside: boolean;
  /** The network signs with the developer itself. */
  directSigning: boolean;
  startSaleAt: number;
  handOverAt: number;
  newUntil?: number;
  pictureIds: string[];
  /**
   * The order matters: from the fourth on, `isBeingCompressed` takes them as not ready.
   */
  videoIds: string[];
  /** No longer to be seen; chats and messages still name it. */
  isWithdrawn: boolean;
}

export const projectLevels = [
  { newHouseLevelId: 1, newHouseLevel: 'S级' },
  { newHouseLevelId: 2, newHouseLevel: 'A级' },
  { newHouseLevelId: 3, newHouseLevel: 'B级' },
  { newHouseLevelId: 4, newHouseLevel: 'C级' },
];

export const projectTags = [
  { tag: 1, name: '近地铁' },
  { tag: 2, name: '品牌开发商' },
  { tag: 3, name: '精装交付' },
  { tag: 4, name: '低密社区' },
  { tag: 5, name: '现房' },
  { tag: 6, name: '学校在旁' },
  { tag: 7, name: '湖景' },
  { tag: 8, name: 'VR房' },
];
/** The last `status`. */
export const SOLD_OUT = 4;
const READY_TAG = 5;
const VR_TAG = 8;

/** By their places in the city. */
const WITHDRAWN = 6;
/**
 * A remainder, not a single place: indexes 17, 54, 91 and so on have no pictures, whereas
 * `WITHDRAWN` is met once in each call.
 */
const WITHOUT_PICTURES = 17;

const firstWords = '云溪 江澜 天禾 璟悦 知语 湖上 松间 栖山 明萃 光年 锦上 未来 安澜 朝露 青枫 望潮 嘉禾 星汇'.split(
  ' ',
);
const endings = ['宸院', '雅集', '印月', '云著', '大观', '时代', '春晓', '和鸣', '府', '壹品', '花屿', '新城'];
const developers = ['苏澜置业', '恒禾地产', '江南里置地', '嘉棠建设', '启湖开发', '城屿地产'];
const roads = ['望湖路', '锦溪街', '星港北路', '春申大道', '文景路', '澄湖东路', '映山街'];

function createModels(id: string, cellPrice: number | undefined, random: Random): ProjectModel[] {
  // Repeated values make a result likelier, here and in the other picks.
  const smallest = random.pick([1, 2, 2, 2, 3, 3, 3, 4]);
  return Array.from({ length: random.int(2, 5) }, (_, index) => {
    // The rooms grow slowly along the list: starting from 2, five house types have 2, 2, 3, 4 and
    // 4.
    const rooms = Math.min(6, smallest + Math.floor(index / 1.4));
    const area = rooms * 32 + random.int(0, 14) + index * 3;
    // The price per square metre rises by two points with each type. At 30000 元, 112 square metres
    // and index 2 the factor is 1.01, which gives 339 万. Without a `cellPrice` the price stays
    // undefined.
    return {
      id: `${id}${index + 1}`,
      name: `${String.fromCharCode(65 + index)}户型`,
      rooms,
      parlors: 2,
      bathrooms: rooms > 3 ? 2 : 1,
      kitchens: 1,
      area,
      price: cellPrice && Math.round((cellPrice * area * (0.97 + index * 0.02)) / 10_000),
    };
  });
}

/** Of many videos the last ones have only just been uploaded: they cannot be played yet. */
export const isBeingCompressed = ({ videoIds }: Project, id: string) => videoIds.indexOf(id) > 2;

/** The projects of a region, numbered from `first` on. */
export function createProjects({ areas }: Region, count: number, first: number, today: number): Project[] {
  const names = new Set<string>();
  const tradeAreas = areas.flatMap((area) => area.tradeAreas);
  return Array.from({ length: count }, (_, index): Project => {
    const id = String(first + index);
    const random = seeded(Number(id) * 31);
    // Steps of 11 scatter neighbouring numbers over the trade areas, and the remainder wraps round
    // at the end of the list.
    const { area, tradeArea } = placeOf(tradeAreas[(index * 11) % tradeAreas.length].id)!;
    let name = '';
    // Eighteen first words and twelve endings give 216 names, so `count` must not go beyond that,
    // or the loop finds no free one.
    do name = random.pick(firstWords) + random.pick(endings);
    while (names.has(name));
    names.add(name);

    const status = random.pick([1, 2, 3, 3, 3, 3, 4]);
    // Only projects with status 1 can be without a price.
    const priced = status > 1 || random.chance(0.4);
    // Between 1.05 and 1.35 times the rate of the trade area, rounded to hundreds: 28000 with a
    // factor of 1.2 becomes 33600.
    const cellPrice = priced ? Math.round((tradeArea.cellPrice * (1.05 + random.next() * 0.3)) / 100) * 100 : undefined;
    // Days from today, negative once the sale has begun, so that the date agrees with the status.
    const toOpening = status === 1 ? random.int(10, 150) : status === 2 ? random.int(2, 30) : -random.int(5, 700);
    const startSaleAt = today + toOpening * DAY + 9 * 3_600_000;
    const hasVr = random.chance(0.4);
    // A first draw only; what it says of `READY_TAG` is replaced below.
    const tags = projectTags.filter(({ tag }) => (tag === VR_TAG ? hasVr : random.chance(0.32))).map(({ tag }) => tag);
    const project: Project = {
      id,
      name,
      area,
      tradeArea,
      latitude: Number((tradeArea.latitude + (random.next() - 0.5) * 0.03).toFixed(6)),
      longitude: Number((tradeArea.longitude + (random.next() - 0.5) * 0.034).toFixed(6)),
      address: `${random.pick(roads)}${random.int(18, 888)}号`,
      developer: random.pick(developers),
      levelId: random.pick([1, 2, 2, 3, 3, 4]),
      brand: Number(random.pick(brands).id),
      housekeeperType: random.pick([1, 1, 1, 1, 1, 1, 2, 8]),
      status,
      cellPrice,
      priceTrend: cellPrice ? random.pick([0, 0, 0, 1, -1]) : 0,
      models: createModels(id, cellPrice, random),
      tags,
      hasVr,
      shownOutside: random.chance(0.9),
      directSigning: random.chance(0.45),
      startSaleAt,
      handOverAt: startSaleAt + random.int(300, 900) * DAY,
      newUntil: random.chance(0.15) ? today + random.int(2, 14) * DAY : undefined,
      pictureIds: Array.from({ length: random.int(4, 8) }, (_picture, view) => `project-${id}-${view}`).filter(
        () => index % 37 !== WITHOUT_PICTURES,
      ),
      videoIds: random.chance(0.25) ? videoIdsOf(index, random.int(1, 5), 'project') : [],
      isWithdrawn: index === WITHDRAWN,
    };
    // Whether a project is ready follows from its handover date: a sale begun 700 days ago with
    // handover 300 days later counts as ready.
    const isTrue = (tag: number) => (tag === READY_TAG ? project.handOverAt <= today : tags.includes(tag));
    // Goes through the table again, which keeps the tags in its order.
    project.tags = projectTags.map(({ tag }) => tag).filter(isTrue);
    return project;
  });
}
