import type { SharedRoom } from '@/services/houseEntryRecords';
import { homeFilms } from '../pictures/videos';
import { stationNamed } from './city';
import type { Community } from './communities';
import type { Banked } from './dataBank';
import { type Door, type Doors, doorAt } from './doors';
import type { HouseFilm } from './houseFilms';
import type { PortalOffer } from './housePortals';
import type { PriceChange } from './housePrices';
import type { HouseProof } from './houseProofs';
import type { KeyInformation } from './keyInformation';
import type { LinkagePartner } from './linkagePartners';
import type { Account } from './people';
import { type Random, seeded } from './random';
import type { ShownRoom } from './surveyRooms';

export const HOUSE_STATUS = { onMarket: 0, dealt: 1, suspended: 2, signing: 3 } as const;

export const HOUSE_TAG = {
  unique: 1,
  fiveYears: 2,
  twoYears: 3,
  school: 4,
  fresh: 5,
  parking: 6,
  anytime: 7,
  key: 8,
  recommended: 9,
  vr: 10,
  linkage: 12,
  metro: 13,
  video: 14,
  saleAndRent: 15,
} as const;

export type HouseKind = 'trade' | 'rent';

/** Who did what for a house; each part earns a share of the deal. */
export type HouseRole = 'discoverer' | 'maintainer' | 'entrust' | 'vip' | 'key' | 'survey' | 'certificate' | 'video';

export interface House extends Door {
  id: string;
  kind: HouseKind;
  /** The number people quote, such as SZ1204817. */
  code: string;
  community: Community;
  rooms: number;
  parlors: number;
  bathrooms: number;
  kitchens: number;
  area: number;
  orientation: number[];
  /** 0 简装, 1 毛坯, 2 精装; of a new house for sale nobody has said it yet. */
  decoration?: number;
  /** 1 住宅, 5 商用; the others of the maintenance form are rare. */
  usage: number;
  /** 1 整租, 2 合租; houses for sale have none. */
  rentType?: number;
  /** 万 for a sale, 元 a month for a rent. */
  price: number;
  lastPrice?: number;
  /** The newest first. */
  priceChanges?: PriceChange[];
  /** What the owner would take at least, if he has said so. */
  floorPrice?: number;
  status: number;
  /** Off the market. */
  bank?: Banked;
  tags: number[];
  /** What its score owes to price and demand, from 0 to 60; the rest follows from the work done for it. */
  appeal: number;
  core: string;
  createdAt: number;
  /** The end of the time in which the house must be proven. */
  proofEndsAt?: number;
  proof?: HouseProof;
  roles: Partial<Record<HouseRole, string>>;
  /** Who outside the network has brought it. */
  linkagePartner?: LinkagePartner;
  /** For which its maintainer has taken it on, whatever post he works in today. */
  storeId?: string;
  /** Everybody who has taken it on, the first one with its entry; absent while he looks after it. */
  takenOn?: { by: string; at: number }[];
  ownerName: string;
  ownerPhone: string;
  ownerWeChat?: string;
  ownerTelephone?: string;
  /** In the certificate, where that is somebody else. */
  propertyOwnerName?: string;
  /** Who speaks for the owner when he cannot be reached. */
  otherContact?: { name: string; phone: string; relation?: number };
  /** When it can be seen, as the maintenance forms code it. */
  inspectType?: number;
  keyInformation?: KeyInformation;
  /** The one that is let of a shared home. */
  room?: SharedRoom;
  /** With the city's register of offers: the code it gave, and where the house is listed if somebody has named that. */
  registration?: { code: string; link?: string };
  /** On outside portals. */
  offers?: PortalOffer[];
  /** Address, floor and owner are for those alone who found it and look after it. */
  isProtected: boolean;
  shownOutside: boolean;
  union: boolean;
  /** The survey's pictures, the living room first; none while they are being taken. */
  pictureIds: string[];
  /** Which rooms they show, where they were not drawn here. */
  shownRooms?: Map<string, ShownRoom>;
  /** What the tour goes through once the pictures have been replaced. */
  tourIds?: string[];
  floorPlanId?: string;
  /** Those that wait or were refused are among them, the newest first. */
  films: HouseFilm[];
}

/** In signing, sold or let: nobody else can buy it, and it cannot leave the market in another way. */
export const isUnderContract = ({ status, bank }: Pick<House, 'status' | 'bank'>) =>
  !bank && (status === HOUSE_STATUS.signing || status === HOUSE_STATUS.dealt);

/** On offer: it can be taken over, booked and sold. */
export const isOnMarket = ({ status, bank }: Pick<House, 'status' | 'bank'>) =>
  !bank && status === HOUSE_STATUS.onMarket;

/** Sold, let, or in the data bank: nobody shows it or works on it any more. */
export const isOffMarket = ({ status, bank }: Pick<House, 'status' | 'bank'>) =>
  bank !== undefined || status === HOUSE_STATUS.dealt;

/** Who has taken it on, and when, whoever looks after it today. */
export const takenOnOf = ({ takenOn, roles, createdAt }: House) =>
  takenOn ?? (roles.maintainer ? [{ by: roles.maintainer, at: createdAt }] : []);

/** Whoever has not asked for it has taken on nothing; where no one is named, nobody looks after it. */
export function changeMaintainer(house: House, to?: Account, hasAsked = false) {
  if (house.roles.maintainer === to?.id) return;
  house.takenOn = [...takenOnOf(house), ...(to && hasAsked ? [{ by: to.id, at: Date.now() }] : [])];
  house.roles.maintainer = to?.id;
}

export const DAY = 86_400_000;

/** A house that is new on the market, or back there, must be proven in this time. */
export const PROVEN_WITHIN = 3 * DAY;

const surnames = [...'王李张刘陈杨黄赵吴周徐孙马朱胡郭何高林罗郑梁谢宋唐许韩冯邓曹'];
const givenNames = '先生 女士 先生 女士 阿姨'.split(' ');

const givenContact = (number: number) => surnames[number % surnames.length] + givenNames[number % givenNames.length];

/** Rooms with the usual parlours, bathrooms and areas. */
const layouts = [
  { rooms: 1, parlors: 1, bathrooms: 1, area: [38, 58], share: 1 },
  { rooms: 2, parlors: 1, bathrooms: 1, area: [62, 88], share: 3 },
  { rooms: 2, parlors: 2, bathrooms: 1, area: [78, 98], share: 2 },
  { rooms: 3, parlors: 2, bathrooms: 1, area: [89, 112], share: 4 },
  { rooms: 3, parlors: 2, bathrooms: 2, area: [108, 139], share: 4 },
  { rooms: 4, parlors: 2, bathrooms: 2, area: [128, 178], share: 3 },
  { rooms: 5, parlors: 2, bathrooms: 3, area: [180, 260], share: 1 },
].flatMap((layout) => Array.from({ length: layout.share }, () => layout));

/** Codes: 0 东, 1 南, 2 西, 3 北, 4 东南, 5 西南 */
const orientations = [[1], [1, 3], [1, 3], [1, 3], [1], [4], [5], [0], [0, 2]];

/** What a survey brings home. */
export const roomPictures = (house: number | string, count: number) =>
  Array.from({ length: count }, (_, room) => `room-${house}-${room}`);

/** The floor plan that is drawn for a home, with its rooms. */
export const planOf = ({ id, rooms }: Pick<House, 'id' | 'rooms'>) => `plan-${id}-${rooms}`;

/** No two numbers give the same code. */
export const houseCode = (kind: HouseKind, { area }: Community, number: number) =>
  `${kind === 'trade' ? area.region.toUpperCase() : 'ZL'}${1_000_000 + ((number * 7919) % 9_000_000)}`;

const oneOf = (random: Random, candidates: Account[]) => random.pick(candidates).id;

/** Customers see a house from its first photos on. */
export function showPhotos(house: House, pictureIds: string[]) {
  if (!house.pictureIds.length) house.shownOutside = true;
  house.pictureIds = pictureIds;
}

/** Three are the most; a house that had more ideas kept the first. */
const filmsOf = (house: number, ideas: number, uploaderId: string, createdAt: number) =>
  homeFilms(house, Math.min(ideas, 3)).map(
    (film, index, { length }): HouseFilm => ({
      id: `house-film-${house}-${length - index}`,
      film,
      uploaderId,
      at: createdAt + (length - index) * 3_600_000,
      state: 'passed',
    }),
  );

interface Surroundings {
  communities: Community[];
  staff: Account[];
  doors: Doors;
  /** Midnight before the platform started: the listings are always of these days. */
  today: number;
}

/** Houses with the numbers from `first` on; each number always gives the same house. */
export function createHouses(
  kind: HouseKind,
  count: number,
  first: number,
  { communities, staff, doors, today }: Surroundings,
): House[] {
  const storeIds = new Set(communities.map(({ storeId }) => storeId));
  const agents = staff.filter((person) => storeIds.has(person.posts[0].storeId) && person.hasApp);
  const photographers = staff.filter((person) => person.posts[0].role === 'SK');
  const agentsOfStore = new Map<string, Account[]>();
  for (const agent of agents)
    agentsOfStore.set(agent.posts[0].storeId, [...(agentsOfStore.get(agent.posts[0].storeId) ?? []), agent]);

  return Array.from({ length: count }, (_, index): House => {
    const forSale = kind === 'trade';
    const number = first + index;
    const random = seeded(number);
    const community = communities[Math.floor(random.next() ** 1.25 * communities.length)];
    const commercial = community.style === 'office';
    const villa = community.style === 'villa';

    const layout = commercial ? layouts[0] : villa ? layouts[layouts.length - 1] : random.pick(layouts);
    const sharing = !forSale && !commercial && !villa && layout.rooms > 2 && random.chance(0.35);
    const size = Math.round(layout.area[0] + random.next() * (layout.area[1] - layout.area[0])) + random.int(0, 9) / 10;
    const building = random.pick(community.buildings);
    const unit = random.pick(building.units);
    const floor = random.int(1, building.floors);
    const wantedDoor = doorAt(building, unit.id, floor, random.int(1, building.doors));
    const finish = random.pick(forSale ? [0, 0, 1, 2, 2, 2] : [0, 2, 2, 2]);
    const luck = 0.93 + random.next() * 0.14;
    const change = random.pick([0, 0, 0, -0.03, -0.05, 0.02]);

    const age = Math.floor(random.next() ** 1.3 * 240);
    const createdAt = today - age * DAY + random.int(9 * 60, 20 * 60) * 60_000 - DAY;
    const status = random.pick([0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 2, 0, 3]);
    const surveyed = random.chance(age < 2 ? 0.75 : 0.93);
    const hasVr = surveyed && random.chance(0.3);
    const years = random.int(0, 4);
    const hasVideo = surveyed && random.chance(0.18);
    const hasKey = random.chance(0.4);

    const colleagues = agentsOfStore.get(community.storeId) ?? agents;
    const agent = oneOf(random, colleagues);
    const maintainer = number % 31 === 4 ? undefined : agent;
    const view = random.pick(orientations);

    const door = doors.free(kind, community, wantedDoor);
    const known = doors.known(door);
    const { rooms, parlors, bathrooms } = known ?? layout;
    const { area, orientation } = known ?? { area: size, orientation: view };
    const decoration = known?.decoration ?? finish;
    const shared = sharing && rooms > 2;
    const worth = community.tradeAveragePrice * area * [0.98, 0.93, 1.05][decoration] * luck;
    const rent = Math.max(700, Math.round((worth * (shared ? 0.0006 : 0.00145)) / 100) * 100);
    const price = forSale ? Math.round(worth / 10_000) : rent;

    const tags = [
      hasVideo && HOUSE_TAG.video,
      hasVr && HOUSE_TAG.vr,
      random.chance(0.06) && HOUSE_TAG.recommended,
      forSale && !commercial && years > 3 && HOUSE_TAG.fiveYears,
      forSale && !commercial && years === 2 && HOUSE_TAG.twoYears,
      forSale && !commercial && years > 3 && random.chance(0.5) && HOUSE_TAG.unique,
      forSale && !commercial && community.schools.length > 1 && rooms < 4 && HOUSE_TAG.school,
      (community.stations[0]?.distance ?? Number.POSITIVE_INFINITY) < 800 && HOUSE_TAG.metro,
      random.chance(0.12) && HOUSE_TAG.linkage,
      age < 4 && HOUSE_TAG.fresh,
      hasKey && HOUSE_TAG.key,
      random.chance(0.2) && HOUSE_TAG.parking,
      hasKey && random.chance(0.5) && HOUSE_TAG.anytime,
      random.chance(0.04) && HOUSE_TAG.saleAndRent,
    ].filter((tag) => tag !== false);

    const points = [
      tags.includes(HOUSE_TAG.fiveYears) && (tags.includes(HOUSE_TAG.unique) ? '满五唯一' : '满五年'),
      tags.includes(HOUSE_TAG.metro) &&
        `距${stationNamed(community.stations[0].subwaySiteName)}${community.stations[0].distance}米`,
      tags.includes(HOUSE_TAG.school) && '学区名额未用',
      orientation.length > 1 && orientation[0] === 1 && '南北通透',
      decoration === 2 && (forSale ? '精装修' : '拎包入住'),
      tags.includes(HOUSE_TAG.key) && '看房方便',
      change < 0 && '业主诚心，可谈',
    ].filter(Boolean);

    const house: House = {
      id: String(number),
      kind,
      code: houseCode(kind, community, number),
      community,
      ...door,
      rooms,
      parlors,
      bathrooms,
      kitchens: commercial ? 0 : 1,
      area,
      orientation,
      decoration,
      usage: commercial ? 5 : 1,
      rentType: forSale ? undefined : shared ? 2 : 1,
      price,
      lastPrice: change ? Math.round(price * (1 - change)) : undefined,
      floorPrice: number % 3 ? Math.round(price * 0.95) : undefined,
      status,
      bank: status === HOUSE_STATUS.suspended ? { status: 1, droppedAt: (createdAt + today) / 2 } : undefined,
      tags,
      appeal: random.int(0, 60),
      core: random.chance(0.55) ? points.slice(0, 3).join('，') : '',
      createdAt,
      proofEndsAt:
        age < 2 && status === 0 && random.chance(0.3)
          ? today + random.int(20, 90) * 3_600_000 + random.int(0, 3599) * 1000
          : undefined,
      roles: {
        discoverer: random.chance(0.5) ? agent : oneOf(random, agents),
        maintainer,
        entrust: random.chance(0.3) ? agent : undefined,
        vip: forSale && random.chance(0.08) ? agent : undefined,
        key: hasKey ? oneOf(random, colleagues) : undefined,
        survey: surveyed ? oneOf(random, random.chance(0.6) ? photographers : colleagues) : undefined,
        certificate: number % 3 === 0 ? agent : undefined,
        video: hasVideo ? agent : undefined,
      },
      storeId: agents.find(({ id }) => id === maintainer)?.posts[0].storeId,
      ownerName: random.pick(surnames) + random.pick(givenNames),
      ownerPhone: `1390000${random.int(1000, 9999)}`,
      inspectType: tags.includes(HOUSE_TAG.anytime) ? 4 : number % 4,
      otherContact:
        number % 3
          ? undefined
          : { name: givenContact(number), phone: `1380000${1000 + (number % 9000)}`, relation: number % 8 },
      registration: number % 4 ? undefined : { code: `SF${320_500_000 + number}` },
      isProtected: number % 23 === 7,
      shownOutside: surveyed && random.chance(0.85),
      union: random.chance(0.3),
      pictureIds: surveyed ? roomPictures(number, random.int(5, 8)) : [],
      floorPlanId: surveyed ? planOf({ id: String(number), rooms }) : undefined,
      films: hasVideo ? filmsOf(number, random.int(1, 5), agent, createdAt) : [],
    };
    if (known) Object.assign(house, { ownerName: known.ownerName, ownerPhone: known.ownerPhone });
    doors.add(house);
    return house;
  });
}
