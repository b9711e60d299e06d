/*
 * Builds what the page of a single house shows, and holds the lookups with which handlers of other
 * areas begin. houseNamed finds the house, and ownHouse builds on it to admit only the maintainer
 * of a house still on offer. houseRecord gathers the facts from the house, the world and the
 * rights of the user asking, leaving out what he may not see. surveyOf does the same for pictures
 * and films, in a different shape for each kind of house.
 */
import type { EstateBasisInfo, HouseDetailRecord, SurveyCell, TradeHouseSurvey } from '@/services/houseRecords';
import { type Call, fail } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { positionOf } from '../world/city';
import { shownFilms } from '../world/houseFilms';
import { uploadRulesOf } from '../world/housePapers';
import { hasFound, isMaintainer, maySeeProtected } from '../world/houseRights';
import { scoreOf } from '../world/houseScore';
import { HOUSE_TAG, type House, isOffMarket } from '../world/houses';
import { loanOf } from '../world/keys';
import type { User } from '../world/people';
import { sellingPointsOf } from '../world/sellingPoints';
import { storeOf } from '../world/stores';
import { type SurveyUpload, shownSurvey, surveyStatusOf } from '../world/surveyUploads';
import { isShownIn } from '../world/webShops';
import type { World } from '../world/world';
import { factsOf, filmRow, unitOf } from './houseRows';

/** The house that an address names by its kind, and by its id there or in the body. */
export function houseNamed({ world, ids: [kind, id] }: Pick<Call, 'world' | 'ids'>, bodyId: unknown = id): House {
  // The kind must match as well as the id: a house for rent asked for under 'trade' fails just
  // like an unknown id. The id in the address is used only when the body gives none.
  const house = world.houses.get(String(bodyId));
  return house?.kind === kind ? house : fail('房源不存在');
}

export function needOffered(house: House) {
  // Handlers rely on this to stop them before they change anything. The message tells a house
  // lying in the data bank from one that was sold or let.
  if (isOffMarket(house)) fail(`该房源已${house.bank ? '在资料盘' : '成交'}，不可修改`);
}

/** What its maintainer alone may change. */
export function ownHouse(call: Pick<Call, 'world' | 'ids' | 'user'>, id?: unknown) {
  const house = houseNamed(call, id);
  // The right is checked before the state of the house, so somebody who is not the maintainer gets
  // the same answer whether or not the house is still on offer.
  if (!isMaintainer(house, call.user)) fail('仅维护人可操作');
  needOffered(house);
  return house;
}

const LINKAGE = 101;

/** Where a house can be seen by everybody. */
const listingOf = ({ registration }: House, { origin }: Call) =>
  registration && (registration.link ?? `${origin}/h5/listing?code=${registration.code}`);

/** -1 cannot be put there, 0 stands there already. */
function shopButton(house: House, user: User, world: World) {
  const shop = world.webShop(user);
  if (!shop.isOpen || !house.shownOutside) return -1;
  // What is left is a house that could be put there: 1 means it is not in the shop yet.
  return isShownIn(shop, house) ? 0 : 1;
}

function keyFacts(house: House, { keys, housePapers }: World): Partial<HouseDetailRecord> {
  // A house without a key gives an empty object, so the record gets none of these fields. The key
  // and its paper are separate: keyType stays undefined when there is a key but no voucher on
  // file.
  const key = keys.of(house);
  if (!key) return {};
  return {
    keyId: key.id,
    keyType: housePapers.of(house, 'key')?.content.keyType,
    keyStoreName: storeOf(key.storeId)?.name,
    keyStatus: loanOf(key) ? '已借出' : '在店',
  };
}

/** A house as its own page shows it. */
export function houseRecord(house: House, call: Call): HouseDetailRecord {
  const { user, world } = call;
  const { community, building, roles, price, tags } = house;
  // Decides which price fields exist. Sale prices count in units of 10,000, so a price of 500 for
  // an area of 100 gives a cellPrice of 50,000; a rent is passed on as it is.
  const forSale = house.kind === 'trade';
  const follows = world.follows(user.id);
  // Building, unit, floor and door are spread in only when this holds. Otherwise their keys are
  // absent altogether, and protectPermissionTag tells the page why.
  const isOpen = maySeeProtected(house, user);
  // The level falls as the score rises, in steps of 25: a score of 0 gives 4, 25 gives 3 and 75
  // gives 1.
  const score = scoreOf(house);
  return {
    number: house.code,
    name: community.name,
    ...(isOpen && { buildNum: building.index, cell: unitOf(house), floor: house.floor, doorplate: house.door }),
    address: community.address,
    location: positionOf(community),
    addressLink: listingOf(house, call),
    sufangCode: house.registration?.code,
    refId: tags.includes(HOUSE_TAG.linkage) ? LINKAGE : undefined,
    createTime: dateTime(house.createdAt),
    currentTime: dateTime(Date.now()),
    // The app offers entries by it, which would be refused to him.
    discovererId: roles.discoverer === user.id && !hasFound(house, user) ? undefined : roles.discoverer,
    maintainerId: roles.maintainer === user.id && !isMaintainer(house, user) ? undefined : roles.maintainer,
    hasFollowHouse: follows.houses.has(house.id),
    hasFollowEstate: follows.communities.has(community.id),
    ...(forSale ? { totalPrice: price, cellPrice: Math.round((price * 10_000) / house.area) } : { rentPrice: price }),
    tradeAveragePrice: community.tradeAveragePrice,
    ...factsOf(house),
    decoration: house.decoration,
    level: Math.min(4, 5 - Math.ceil((score + 1) / 25)),
    backUpInfo: roles.certificate ? '产证、身份证已备' : '',
    subwaySiteOutDTOS: community.stations,
    score,
    houseCharacteristic: sellingPointsOf(house),
    tags,
    tagNameList: (house.lastPrice ?? 0) > price ? ['降价'] : [],
    isRecommend: tags.includes(HOUSE_TAG.recommended),
    showStatus: house.shownOutside,
    isUnion: house.union,
    protectPermissionTag: isOpen,
    shopButtonStatus: shopButton(house, user, world),
    houseExpirationTime: dateTime(house.proofEndsAt),
    surveyStatus: surveyStatusOf(world, house),
    houseTypeImgUrl: fileAt(call, house.floorPlanId),
    ...keyFacts(house, world),
    ...uploadRulesOf(house, user),
  };
}

/** Photos with their rooms, and the floor plan. */
export function surveyCells({ photos, titleId, planId }: SurveyUpload, call: Pick<Call, 'origin'>): SurveyCell[] {
  // A photo not assigned to a room still carries the three room fields, as null, so the cells keep
  // one shape.
  const noRoom = { roomType: null, roomName: null, roomDescribe: null };
  const pictureOf = (id: string) => ({
    cellImgUrl: fileAt(call, id),
    cellImgId: id,
    cellImgUrlOriginal: fileAt(call, id),
  });
  const cells: SurveyCell[] = photos.map(({ id, room }) => ({
    ...pictureOf(id),
    ...(room ?? noRoom),
    isTitle: id === titleId,
  }));
  // The plan comes last and has roomName 0, which tells it from a photo without a room, where the
  // name is null. It can never be the title picture.
  return planId ? [...cells, { ...pictureOf(planId), roomName: 0, isTitle: false }] : cells;
}

/** The way through the rooms of a house that has one. */
export function tourOf({ tags, tourIds, pictureIds }: House, call: Pick<Call, 'origin'>) {
  // Rooms chosen for the tour take precedence over the ordinary pictures. Without the VR tag the
  // list is empty even if tour pictures are stored, and vrUrl is then blank.
  const rooms = tags.includes(HOUSE_TAG.vr) ? (tourIds ?? pictureIds) : [];
  return {
    vrUrl: rooms.length ? `${call.origin}/h5/tour?rooms=${rooms.join(',')}` : '',
    vrShowUrl: fileAt(call, rooms[0]),
  };
}

/** The pictures and films of a house; one for sale has its tour as well. */
export function surveyOf(house: House, call: Call): TradeHouseSurvey | SurveyCell[] {
  const cells = surveyCells(shownSurvey(house), call);
  const films = shownFilms(house).map((film) => filmRow(film, call));
  // A rented house is answered with one flat list in which films are cells marked isVideo, while a
  // house for sale gets an object with separate lists. Callers have to know the kind before they
  // read the answer.
  if (house.kind === 'rent') {
    return [...cells, ...films.map(({ videoThumbUrl, videoUrl }) => ({ isVideo: true, videoThumbUrl, videoUrl }))];
  }
  return {
    tradeHouseSurveyCellVOS: cells,
    houseVideoList: films,
    ...tourOf(house, call),
    surveyStatus: surveyStatusOf(call.world, house),
    surveyType: house.tags.includes(HOUSE_TAG.vr) ? 1 : 0,
    isHasHouseTypeUrl: house.floorPlanId !== undefined,
  };
}

export const basisOf = ({ community: { id, name, area, tradeArea } }: House): EstateBasisInfo => ({
  estateId: id,
  estate: { estateName: name, countryArea: area.name, tradeArea: tradeArea.name },
});
