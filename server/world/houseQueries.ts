/*
 * Answers list and map searches over houses and projects. A request passes through
 * `filtersEntered`, its values are tested against the records by small helpers that let a blank
 * value pass everything, and the matches are sorted by a requested key or a usual order. The map
 * markers run the same searches and then group the rows by district, trade area or single place,
 * so map and list agree on what matches. The asker supplies the region, the follows and, for
 * houses, the user whose rights and roles count.
 */
import { filtersEntered } from '../entered';
import { entryOf } from '../entryOf';
import type { Position } from './city';
import type { Follows } from './follows';
import { featureLabels, houseRoles } from './houseFilters';
import { maySeeProtected } from './houseRights';
import { scoreOf } from './houseScore';
import { DAY, HOUSE_STATUS, type House, type HouseKind } from './houses';
import { isBeside } from './organization';
import type { Account, User } from './people';
import type { Project } from './projects';
import type { World } from './world';

/** A value as a request carries it: null, absent and empty text set no filter. */
type Value = string | number | boolean | null | undefined;
/**
 * Either end may be blank, which leaves the range open on that side.
 */
type Range = { start?: Value; end?: Value };

/**
 * `sourceStatus` differs between the two searches: for houses just the value 1 has an effect and
 * asks for dealt ones, for projects it is compared with the project's own status.
 */
interface CommonQuery {
  searchText?: Value;
  cityAreaId?: Value;
  tradeAreaId?: Value;
  priceStart?: Value;
  priceEnd?: Value;
  sourceStatus?: Value;
  viewOutSide?: Value;
  orderBy?: { type: string; order: string } | null;
}

export interface HouseQuery extends CommonQuery {
  roleType?: Value;
  areaStart?: Value;
  areaEnd?: Value;
  roomStart?: Value;
  roomEnd?: Value;
  floorStart?: Value;
  floorEnd?: Value;
  decorationState?: Value;
  houseStatus?: Value;
  hasSurveyClaim?: Value;
  hasSurvey?: Value;
  followEstate?: Value;
  followHouse?: Value;
  tags?: number[] | null;
  estateId?: Value;
  isUnion?: Value;
  isStoreGroup?: Value;
  isStoreMaintain?: Value;
  tagId?: Value;
  subwayLineName?: Value;
  subwaySiteName?: Value;
  blockId?: Value;
  cellId?: Value;
  floor?: Value;
  doorId?: Value;
  usage?: Value;
  schoolIds?: Value[] | null;
  rentType?: Value;
}

export interface ProjectQuery extends CommonQuery {
  room?: Value;
  tagType?: number[] | null;
  isShowOutSide?: Value;
  /** Only those that customers can be reported to. */
  isAllowReport?: Value;
  attentionStatus?: Value;
  newHouseLevelId?: Value;
  directIssue?: Value;
  houseId?: Value;
  /** The list under the map asks for the same things by other names. */
  attentionType?: Value;
  /**
   * Room counts add up as conditions: a project needs a fitting model for each one in the list,
   * and for `room` too.
   */
  roomList?: Value[] | null;
  /**
   * Ranges are alternatives, and when the list is present `priceStart` and `priceEnd` are not
   * read.
   */
  salePriceRangeList?: Range[] | null;
}

/**
 * 0 and false count as set, so a code such as decoration 0 can be asked for. A plain truth test
 * would lose it.
 */
const isSet = (value: Value) => value !== undefined && value !== null && value !== '';
/**
 * Compares as text, because a request may carry 3 or "3". A record without the value never matches
 * a filter that is set, unless the text "undefined" is asked for.
 */
const same = (asked: Value, value: string | number | undefined) => !isSet(asked) || String(asked) === String(value);
/**
 * Both ends are inclusive: "300" to "500" keeps 300 and 500. An end that is not a number makes its
 * comparison false and so excludes everything.
 */
const within = (value: number, start: Value, end: Value) =>
  (!isSet(start) || value >= Number(start)) && (!isSet(end) || value <= Number(end));

/**
 * Meant for sales, whose price is in 万: 300 万 for 90 square metres gives 33,333 元 a square metre.
 */
const cellPrice = (house: House) => Math.round((house.price * 10_000) / house.area);

/**
 * The keys are the names that `orderBy.type` may carry. Sale and rent price read the same field,
 * as one search holds one kind of house.
 */
const houseOrder: Record<string, (house: House) => number> = {
  room: (house) => house.rooms,
  area: (house) => house.area,
  salePrice: (house) => house.price,
  rentPrice: (house) => house.price,
  cellPrice,
  score: scoreOf,
  createTime: (house) => house.createdAt,
};

/**
 * A project without a cell price counts as 0, so it stands first when ascending and last when
 * descending.
 */
const projectOrder: Record<string, (project: Project) => number> = {
  startSaleTime: (project) => project.startSaleAt,
  newCellPrice: (project) => project.cellPrice ?? 0,
};

/**
 * Sorts the array it is given in place, so callers must pass one of their own; both pass the fresh
 * result of a filter.
 */
function sorted<T>(
  rows: T[],
  orderBy: CommonQuery['orderBy'],
  keys: Record<string, (row: T) => number>,
  usual: (row: T) => number,
) {
  const key = entryOf(keys, orderBy?.type) ?? usual;
  // The usual order runs from high to low whatever the request says: an unknown type with "asc"
  // still gets the usual order, descending.
  const direction = orderBy?.order === 'asc' && key !== usual ? 1 : -1;
  return rows.sort((one, other) => (key(one) - key(other)) * direction);
}

/**
 * Upper and lower case are ignored for the code alone; the names of the community and of the
 * maintainer must hold the text as typed.
 */
function fitsText(house: House, text: string, world: World) {
  const { community, code, roles } = house;
  return (
    community.name.includes(text) ||
    code.toLowerCase().includes(text.toLowerCase()) ||
    Boolean(world.accountById(roles.maintainer ?? '')?.name.includes(text))
  );
}

/** 可预约 0, 不可预约 1; a survey that exists is asked for apart. */
const fitsSurvey = (house: House, { hasSurveyClaim, hasSurvey }: HouseQuery, { surveys }: World) =>
  same(hasSurveyClaim, surveys.isBookable(house) ? 0 : 1) &&
  (!isSet(hasSurvey) || Boolean(hasSurvey) === house.pictureIds.length > 0);

/** Whoever may not see where a protected house stands must not find it by asking for its door either. */
const fitsDoor = (house: House, query: HouseQuery, user: User) =>
  maySeeProtected(house, user) ||
  ![query.blockId, query.cellId, query.floor, query.doorId, query.floorStart, query.floorEnd].some(isSet);

/**
 * Line and station must match on the same entry of the community. A line alone accepts any of its
 * stations, and a station name is looked at only when a line is set.
 */
function fitsPlace(house: House, query: HouseQuery) {
  const { community } = house;
  const { subwayLineName, subwaySiteName } = query;
  return (
    same(query.cityAreaId, community.area.id) &&
    same(query.tradeAreaId, community.tradeArea.id) &&
    same(query.estateId, community.id) &&
    same(query.blockId, house.building.id) &&
    same(query.cellId, house.unitId) &&
    same(query.floor, house.floor) &&
    same(query.doorId, house.doorId) &&
    (!isSet(subwayLineName) ||
      community.stations.some(
        (station) => station.subwayLineName === subwayLineName && same(subwaySiteName, station.subwaySiteName),
      ))
  );
}

interface Asker {
  user: User;
  follows: Follows;
  region: string;
}

function fitsPeople(house: House, query: HouseQuery, world: World, { user, follows }: Asker) {
  // The same `roleType` is looked up in the table of the house's own kind. A code that is set but
  // not in that table leaves the role undefined, and then no house fits.
  const role = houseRoles[house.kind].find(({ roleType }) => String(roleType) === String(query.roleType))?.role;
  const isColleague = (person?: Account) => person !== undefined && isBeside(user, person);
  return (
    (!isSet(query.roleType) || (role !== undefined && house.roles[role] === user.id)) &&
    (!query.followEstate || follows.communities.has(house.community.id)) &&
    (!query.followHouse || follows.houses.has(house.id)) &&
    (!query.isUnion || house.union) &&
    (!query.isStoreGroup || Object.values(house.roles).some((id) => isColleague(world.accountById(id ?? '')))) &&
    (!query.isStoreMaintain || house.community.storeId === user.storeId)
  );
}

/** 4 stands for a house on the market, whose own code 0 would set no filter. */
const askedStatus = (status: Value) => (String(status) === '4' ? HOUSE_STATUS.onMarket : status || null);

/** The houses for sale or for rent that a list request asks for, in its order. */
export function findHouses(world: World, kind: HouseKind, sent: HouseQuery, asker: Asker): House[] {
  const query = filtersEntered(sent);
  const text = String(query.searchText ?? '').trim();
  // An unknown `tagId` finds no label and so filters nothing.
  const label = featureLabels[kind].find(({ id }) => id === String(query.tagId));
  const schools = query.schoolIds?.map(String);
  // Taken once, so that labels and ranking measure age from the same moment for all houses.
  const now = Date.now();

  // Tags must all be present, whereas one matching school is enough. The conditions stop at the
  // first that fails.
  const houses = world
    .housesOf(kind, asker.region)
    .filter(
      (house) =>
        (String(query.sourceStatus) !== '1' || house.status === HOUSE_STATUS.dealt) &&
        same(askedStatus(query.houseStatus), house.status) &&
        within(house.price, query.priceStart, query.priceEnd) &&
        within(house.area, query.areaStart, query.areaEnd) &&
        within(house.rooms, query.roomStart, query.roomEnd) &&
        within(house.floor, query.floorStart, query.floorEnd) &&
        same(query.decorationState, house.decoration) &&
        same(query.usage, house.usage) &&
        same(query.rentType || null, house.rentType) &&
        (!isSet(query.viewOutSide) || Boolean(Number(query.viewOutSide)) === house.shownOutside) &&
        (query.tags ?? []).every((tag) => house.tags.includes(Number(tag))) &&
        (!label || label.fits(house, now)) &&
        (!schools || house.community.schools.some((school) => schools.includes(school.id))) &&
        fitsSurvey(house, query, world) &&
        fitsPlace(house, query) &&
        fitsDoor(house, query, asker.user) &&
        fitsPeople(house, query, world, asker) &&
        (!text || fitsText(house, text, world)),
    );
  // what was entered today stands on top, then what is good and not too old; what is gone stands last
  const usual = (house: House) => {
    const { createdAt, status } = house;
    // Negative for a house created in the past, which puts dealt houses below the rest, the latest
    // created first among them.
    if (status === HOUSE_STATUS.dealt) return createdAt - now;
    // Today's houses rank by their timestamp, far above the scores. An older one with score 80 and
    // an age of ten days gets 1000 + 80 - 7 = 1073. The 1000 keeps such values above zero, and so
    // above dealt houses, for about 1,428 days even with a score of 0.
    return createdAt >= world.today ? createdAt : 1000 + scoreOf(house) - ((now - createdAt) / DAY) * 0.7;
  };
  return sorted(houses, query.orderBy, houseOrder, usual);
}

/** From five rooms on, "5室" and "6室" mean at least so many. */
const fitsRooms = (project: Project, room: Value) =>
  !isSet(room) ||
  project.models.some(({ rooms }) => (Number(room) < 5 ? rooms === Number(room) : rooms >= Number(room)));

export function findProjects(world: World, sent: ProjectQuery, { follows, region }: Asker): Project[] {
  const query = filtersEntered(sent);
  const text = String(query.searchText ?? '').trim();
  const prices = query.salePriceRangeList ?? [{ start: query.priceStart, end: query.priceEnd }];
  // With all ends blank the price test is skipped, which keeps projects whose models have no
  // price; once a range is set, they drop out.
  const priced = prices.some(({ start, end }) => isSet(start) || isSet(end));
  // `isShowOutSide` wins when both are sent; `viewOutSide` counts only if the other is null or
  // absent.
  const shownOutside = query.isShowOutSide ?? query.viewOutSide;

  // `projectDetails` is asked last, so it runs just for projects that have passed all the other
  // filters.
  const projects = [...world.projects.values()].filter(
    (project) =>
      !project.isWithdrawn &&
      project.area.region === region &&
      same(query.houseId, project.id) &&
      same(query.cityAreaId, project.area.id) &&
      same(query.tradeAreaId, project.tradeArea.id) &&
      same(query.sourceStatus || null, project.status) &&
      same(query.newHouseLevelId, project.levelId) &&
      same(query.directIssue, project.directSigning ? 1 : 0) &&
      (!isSet(shownOutside) || Boolean(shownOutside) === project.shownOutside) &&
      (!(query.attentionStatus || query.attentionType) || follows.projects.has(project.id)) &&
      (query.tagType ?? []).every((tag) => project.tags.includes(Number(tag))) &&
      [query.room, ...(query.roomList ?? [])].every((room) => fitsRooms(project, room)) &&
      (!priced ||
        project.models.some(({ price }) => price && prices.some(({ start, end }) => within(price, start, end)))) &&
      (!text || [project.name, project.area.name, project.tradeArea.name].some((name) => name.includes(text))) &&
      (!query.isAllowReport || world.projectDetails(project).rules.allowsReport),
  );
  // those on sale stand first, the latest to open on top; those sold out stand last
  const usual = (project: Project) => [0, 1, 2, 3, 0][project.status] * 1e13 + project.startSaleAt;
  // The factor 1e13 exceeds present timestamps in milliseconds, about 1.7e12, so the status rank
  // decides first and the opening date only within a rank. Status 3 ranks highest, while 0 and 4
  // share the lowest rank.
  return sorted(projects, query.orderBy, projectOrder, usual);
}

export interface MapQuery {
  /** 1 districts, 2 trade areas, 3 communities or projects */
  searchType: number;
  /** The corners of what the map shows. */
  geoPointDTOList?: Position[];
}

/**
 * The unit of `price` depends on the kind of search and its level; null means that no model in the
 * group has a price.
 */
interface MapMarker extends Position {
  id: string;
  name: string;
  num: number;
  price: number | null;
}

type Place = Position & { id: string; name: string };

const inSight = ({ latitude, longitude }: Position, corners: Position[] = []) => {
  // Without corners everything is in sight. The minimum of an empty list is Infinity, so the test
  // below would otherwise reject all places.
  if (!corners.length) return true;
  const latitudes = corners.map((corner) => Number(corner.latitude));
  const longitudes = corners.map((corner) => Number(corner.longitude));
  // The corners may come in any order, as just the rectangle around them counts, edges included.
  return (
    within(latitude, Math.min(...latitudes), Math.max(...latitudes)) &&
    within(longitude, Math.min(...longitudes), Math.max(...longitudes))
  );
};

/**
 * Groups keep the order in which their places first appear, so markers follow the order of the
 * search.
 */
function grouped<T>(rows: T[], placeOf: (row: T) => Place, corners?: Position[]) {
  const groups = new Map<string, { place: Place; rows: T[] }>();
  for (const row of rows) {
    const place = placeOf(row);
    const group = groups.get(place.id);
    // Sight is tested on the place, not on the row, and an existing group has already passed. Rows
    // of a place out of sight open no group and are dropped.
    if (group) group.rows.push(row);
    else if (inSight(place, corners)) groups.set(place.id, { place, rows: [row] });
  }
  return [...groups.values()];
}

/**
 * Needs at least one value, since an empty list gives NaN; a group is created with its first row,
 * so it meets this.
 */
const average = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** What the map shows of the houses that the list of the same filter holds: how many there are, and what they cost. */
export function houseMarkers(world: World, kind: HouseKind, query: HouseQuery & MapQuery, asker: Asker): MapMarker[] {
  const houses = findHouses(world, kind, query, asker);
  // `searchType` 1 to 3 picks from the list by position, and any other value falls back to the
  // community.
  const placeOf = ({ community }: House): Place =>
    [community.area, community.tradeArea, community][query.searchType - 1] ?? community;
  return grouped(houses, placeOf, query.geoPointDTOList).map(({ place: { id, name, latitude, longitude }, rows }) => {
    // circles show 万 a square metre, the labels of communities 元
    const price = average(rows.map(kind === 'trade' ? cellPrice : (house) => house.price));
    // A district averaging 25,340 元 a square metre shows 2.53, while a community shows 25340.
    // Rents are rounded to whole 元 at all levels.
    const inTenThousands = kind === 'trade' && query.searchType < 3;
    return {
      id,
      name,
      latitude,
      longitude,
      num: rows.length,
      price: inTenThousands ? Number((price / 10_000).toFixed(2)) : Math.round(price),
    };
  });
}

export function projectMarkers(world: World, query: ProjectQuery & MapQuery, asker: Asker): MapMarker[] {
  const placeOf = (project: Project): Place =>
    [project.area, project.tradeArea, project][query.searchType - 1] ?? project;
  return grouped(findProjects(world, query, asker), placeOf, query.geoPointDTOList).map(({ place, rows }) => {
    // Models without a price are left out. The lowest is taken from all the other models of the
    // group, even those outside a price filter that the project passed by another model.
    const prices = rows.flatMap((project) => project.models.flatMap(({ price }) => price ?? []));
    const { id, name, latitude, longitude } = place;
    return { id, name, latitude, longitude, num: rows.length, price: prices.length ? Math.min(...prices) : null };
  });
}

/** Communities of the region whose name holds the text, those with most houses first, each with how many can be had. */
export function findCommunities(world: World, region: string, text: string) {
  // Counted once for all communities; one that is missing from a count has 0 houses of that kind.
  const [forSale, forRent] = [world.houseCounts('trade'), world.houseCounts('rent')];
  // Blank text matches all names, so it lists the whole region.
  return [...world.communities.values()]
    .filter(({ area, name }) => area.region === region && name.includes(text.trim()))
    .map((community) => ({
      community,
      tradeHouseNum: forSale.get(community.id) ?? 0,
      rentHouseNum: forRent.get(community.id) ?? 0,
    }))
    .sort((one, other) => other.tradeHouseNum + other.rentHouseNum - one.tradeHouseNum - one.rentHouseNum);
}
