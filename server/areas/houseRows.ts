/*
 * Shapes houses and new-home projects into the rows that lists show, and supplies the small pieces
 * the page of a single house reuses, such as its facts, unit and films. Each row is made for one
 * asker: his rights decide whether the exact location is included, his visits set a mark, and the
 * origin of his call goes into the file addresses. Nothing here changes the house or the project.
 */
import type { HouseListItem, NewHouseListItem } from '@/services/houseRows';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { type HouseFilm, shownFilms } from '../world/houseFilms';
import { maySeeProtected } from '../world/houseRights';
import { scoreOf } from '../world/houseScore';
import type { House } from '../world/houses';
import { isBeingCompressed, type Project, projectLevels, projectTags } from '../world/projects';

type Asker = Pick<Call, 'origin' | 'world' | 'user'>;

export const filmRow = ({ id, film }: HouseFilm, asker: Pick<Call, 'origin'>) => ({
  id,
  videoThumbUrl: fileAt(asker, film.coverId),
  videoUrl: fileAt(asker, film.fileId),
});

/**
 * Gives undefined when the building has no unit with that id.
 */
export const unitOf = ({ building, unitId }: House) => building.units.find(({ id }) => id === unitId)?.unit;

/** 1 in the lower third of the building, 2 in the middle, 3 above. */
export const floorLevel = ({ floor, building }: House) =>
  Math.min(3, Math.floor((floor / (building.floors + 1)) * 3) + 1);

/**
 * Open to everybody, so it has the height of the building and the rough level but not the floor
 * itself. Floor 15 of 30 gives 15 / 31 * 3 = 1.45, which is level 2; dividing by one more than the
 * height keeps the top floor at 3.
 */
export const factsOf = (house: House) => ({
  roomNum: house.rooms,
  parlorNum: house.parlors,
  bathroomNum: house.bathrooms,
  kitchenNum: house.kitchens,
  area: house.area,
  orientation: house.orientation,
  locationTotalFloor: house.building.floors,
  floorAttributes: floorLevel(house),
});

/**
 * Three days in milliseconds. A house created more recently than that gets examineType 0, an older
 * one 1.
 */
const NEW_FOR = 3 * 86_400_000;

/** A house for sale or for rent as every list of houses shows it. */
export function houseRow(house: House, asker: Asker): HouseListItem {
  const { community, building, price, lastPrice } = house;
  // Sale and rent use different field names, and only a sale has a price per area: 320 for an area
  // of 80 gives 40,000.
  const forSale = house.kind === 'trade';
  return {
    id: house.id,
    houseCode: house.code,
    estateId: community.id,
    name: community.name,
    tags: house.tags,
    status: house.status,
    examineType: Date.now() - house.createdAt < NEW_FOR ? 0 : 1,
    livingRoomImgId: house.pictureIds[0] ?? '',
    imgUrl: fileAt(asker, house.pictureIds[0]),
    houseVideoList: shownFilms(house).map((film) => filmRow(film, asker)),
    ...factsOf(house),
    ...(maySeeProtected(house, asker.user) && {
      floor: house.floor,
      locationBuildingNumber: building.index,
      locationBuildingCell: unitOf(house),
      locationDoorplate: house.door,
    }),
    ...(forSale
      ? { salePrice: price, lastSalePrice: lastPrice, cellPrice: Math.round((price * 10_000) / house.area) }
      : { rentPrice: price, lastRentPrice: lastPrice }),
    score: scoreOf(house),
    houseCharacteristicCore: house.core,
    houseExpirationTime: dateTime(house.proofEndsAt),
    currentTime: dateTime(Date.now()),
    visited: asker.world.follows(asker.user.id).visitedHouses.has(house.id),
  };
}

/** A video that is still being compressed has no address yet. */
export const projectVideos = (project: Project, asker: Asker) =>
  project.videoIds.map((id) => ({
    id,
    videoThumbUrl: fileAt(asker, id),
    videoUrl: isBeingCompressed(project, id) ? '' : fileAt(asker, id),
  }));

/**
 * Keyed by levelId. Only level 4 has a second text, so warningDesc is undefined for the others. A
 * new level needs an entry here, because projectRow takes the pair apart without a fallback.
 */
const LEVELS: Record<number, [meaning: string, warning?: string]> = {
  1: ['重点合作项目，佣金结算快，优先推荐给客户。'],
  2: ['长期合作项目，资料齐全，可放心带看。'],
  3: ['一般合作项目，带看前请与案场确认房源。'],
  4: ['观察项目，结算周期较长。', '近期有客户反映交付延期，请如实告知客户，签约前务必核对合同。'],
};

/** A new-home project as every list of projects shows it. */
export function projectRow(project: Project, asker: Asker): NewHouseListItem {
  // The smallest and largest of these become areaStart and areaEnd, which are meaningful only if
  // the project has at least one model.
  const areas = project.models.map(({ area }) => area);
  const [newHouseLevelDesc, warningDesc] = LEVELS[project.levelId];
  // Tags come out in the order of projectTags, not in that of the project, and a tag unknown there
  // is dropped. Room counts shared by several models are listed once.
  return {
    id: project.id,
    newHouseName: project.name,
    newHouseLevel: projectLevels.find((level) => level.newHouseLevelId === project.levelId)?.newHouseLevel,
    newHouseLevelDesc,
    warningDesc,
    firstImg: project.pictureIds[0],
    isVR: project.hasVr ? 1 : 0,
    houseExpirationTime: project.newUntil === undefined ? undefined : dateTime(project.newUntil),
    currentTime: dateTime(Date.now()),
    houseVideoList: projectVideos(project, asker),
    projectAddressName: project.area.name,
    tradeAreaName: project.tradeArea.name,
    buildingAddress: project.address,
    brand: project.brand,
    housekeeperType: project.housekeeperType,
    tagList: projectTags
      .filter(({ tag }) => project.tags.includes(tag))
      .map(({ tag, name }) => ({ tag, tagName: name })),
    saleStatus: project.status,
    salePrice: project.cellPrice,
    priceTrend: project.priceTrend,
    roomModelTotal1: [...new Set(project.models.map(({ rooms }) => rooms))].sort(),
    areaStart: Math.min(...areas),
    areaEnd: Math.max(...areas),
  };
}
