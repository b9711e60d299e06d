/*
 * Keeps the record of houses that agents showed to customers: it lists take-looks by customer and
 * by house, offers houses to choose from, and adds, changes or invalidates a record. A sent form
 * goes through lookOf, which checks times, conclusion, houses and companion before anything is
 * stored. Changes first pass ownLook, which finds the live record and checks who may touch it.
 * Records stay in world.takeLooks; invalidating sets a flag that the customer's list filters out
 * and the house's list shows.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { PagedListRequest } from '@/core/paging/pageLoader';
import { newTakeLookResult } from '@/core/takeLookFeedback';
import type {
  TakeLookHouse,
  TakeLookHouseQuery,
  TakeLookInput,
  TakeLookRecord,
  TakeLookResult,
} from '@/services/customerRecords';
import type { FilterCode } from '@/services/customerRows';
import { type Area, type Call, fail, pageOf } from '../area';
import { type FieldsOf, fieldsEntered, picturesEntered, textRequired } from '../entered';
import { fileAt } from '../fileAddress';
import { findCustomer, ownCustomer, type ShownHouse, type TakeLook } from '../world/customers';
import { HOUSE_STATUS, type House, type HouseKind } from '../world/houses';
import { isOfStore } from '../world/organization';
import { employmentCodes } from '../world/people';

/** The stores of this brand prove each take-look by a photo from the spot. */
const LOCATED_BRAND = '13';

/**
 * Says for each result field whether it holds one code, several codes or text; fieldsEntered reads
 * a sent result by this table. The houseId is left out because the house is stored under id
 * instead.
 */
const resultFields: FieldsOf<Omit<TakeLookResult, 'houseId'>> = {
  isMaintenanceJoin: 'code',
  isShowMaintenance: 'code',
  houseModel: 'code',
  feedback: 'code',
  discontentType: 'code',
  discontentPrice: 'codes',
  discontentFloor: 'codes',
  discontentHousing: 'codes',
  discontentEnvironment: 'codes',
  discontentOther: 'codes',
  takeLookImg: 'text',
  longitude: 'code',
  latitude: 'code',
  takeLookImgAddress: 'text',
};

/**
 * Type 0 means a sale and everything else a rental. An empty string or null also becomes 0 through
 * Number, while undefined becomes NaN and so gives a rental.
 */
const kindOf = (takeLookType: unknown): HouseKind => (Number(takeLookType) === 0 ? 'trade' : 'rent');

const minute = (moment: number) => dayjs(moment).format('YYYY-MM-DD HH:mm');

/**
 * Both ends are included. An empty, zero or non-numeric bound is no limit: from '' to '3' lets 2
 * and 3 through and stops 4, while from '2' to '' lets 2 and everything above it through.
 */
const isWithin = (value: number, from: FilterCode, to: FilterCode) =>
  value >= (Number(from) || 0) && value <= (Number(to) || Number.POSITIVE_INFINITY);

/** What an agent has shown to his customers. */
export const takeLooksArea: Area = ({ get, post, world }) => {
  const nameOf = (id = '') => world.accountById(id)?.name ?? '';

  const houseRow = (house: House, call: Pick<Call, 'origin'>): TakeLookHouse => ({
    houseId: house.id,
    houseImgId: house.pictureIds[0] ?? '',
    houseImgUrl: fileAt(call, house.pictureIds[0]),
    houseName: house.community.name,
    rooms: house.rooms,
    parlor: house.parlors,
    bathroom: house.bathrooms,
    kitchen: house.kitchens,
    houseArea: house.area,
    housePrice: house.price,
    coreinfoMaintainerName: nameOf(house.roles.maintainer),
  });

  /** A house in signing can still be looked at. */
  const shownStatus = ({ status }: House) => (status === HOUSE_STATUS.signing ? HOUSE_STATUS.onMarket : status);

  function takeLookRow(look: TakeLook, call: Pick<Call, 'origin' | 'user'>): TakeLookRecord {
    // A house that the world no longer holds drops out of the row instead of breaking it. If none
    // is left, the take-look is shown with type 0.
    const shown = look.houses.flatMap(({ id, ...result }) => {
      const house = world.houses.get(id);
      return house ? [{ house, result }] : [];
    });
    // The kind of the first house decides the type of the whole take-look, which holds because
    // shownHouses accepts houses of one kind only. In each house the stored result is spread over
    // the blank one, so fields that were not stored keep their defaults. ledBy is set only when
    // somebody other than the caller led the visit.
    return {
      id: look.id,
      takeLookType: shown[0]?.house.kind === 'rent' ? 1 : 0,
      takeLookStart: minute(look.from),
      takeLookEnd: minute(look.to),
      conclusion: look.conclusion,
      accompanyBy: nameOf(look.companionId),
      accompanyId: look.companionId ?? '',
      ledBy: look.agentId === call.user.id ? undefined : nameOf(look.agentId),
      houseResourceVOList: shown.map(({ house, result }) => ({
        ...houseRow(house, call),
        ...newTakeLookResult(house.id),
        ...result,
        takeLookImg: result.takeLookImg && fileAt(call, result.takeLookImg),
        houseStatus: shownStatus(house),
      })),
    };
  }

  const isLocated = ({ user }: Pick<Call, 'user'>) => user.brandId === LOCATED_BRAND;
  get(DEFAULT_API.CUSTOMER_TAKE_LOOK_LOCATED, isLocated);

  post<PagedListRequest & { cid: string }>(DEFAULT_API.CUSTOMER_TAKE_LOOK_LIST, (call) => {
    const customer = findCustomer(world, call.body.cid, call.user);
    // filter makes a new array, so sorting does not reorder world.takeLooks. An unknown customer
    // gives an empty page, not an error.
    const looks = world.takeLooks
      .filter(({ customerId, isInvalid }) => customerId === customer?.id && !isInvalid)
      .sort((one, other) => other.from - one.from);
    return pageOf(looks, call.body, (look) => takeLookRow(look, call));
  });

  /** On the house's page the invalid ones stay, marked as such. */
  post<PagedListRequest & { houseId: string }>(DEFAULT_API.HOUSE_TAKE_LOOK_LIST, ({ body }) => {
    const looks = world.takeLooks
      .flatMap((look) => {
        // The stored ids are strings while the request may carry a number, hence the String. The
        // entry found is kept beside its look because the feedback belongs to this one house.
        const shown = look.houses.find(({ id }) => id === String(body.houseId));
        return shown ? [{ look, shown }] : [];
      })
      .sort((one, other) => other.look.from - one.look.from);
    return pageOf(looks, body, ({ look, shown }) => ({
      id: look.id,
      name: nameOf(look.agentId),
      onePhotoId: world.accountById(look.agentId)?.photoId,
      createTime: minute(look.to),
      takeLookUserStatus: employmentCodes[world.accountById(look.agentId)?.employment ?? 'gone'],
      isValid: !look.isInvalid,
      feedback: shown.feedback,
    }));
  });

  post<PagedListRequest & TakeLookHouseQuery>(DEFAULT_API.CUSTOMER_TAKE_LOOK_HOUSES, (call) => {
    const { body: query, region } = call;
    // The search text matches the community's name or the house's code, in either case and without
    // outer blanks; an empty text matches every house. Each remaining filter is skipped when left
    // blank.
    const found = world
      .housesOf(kindOf(query.businessType), region)
      .filter(
        ({ status, community, code, price, area, rooms }) =>
          status === HOUSE_STATUS.onMarket &&
          [community.name, code].some((text) => text.toUpperCase().includes(query.houseInfo.trim().toUpperCase())) &&
          (!query.tradeId || community.tradeArea.id === query.tradeId) &&
          isWithin(price, query.housePriceStart, query.housePriceEnd) &&
          isWithin(area, query.houseAreaStart, query.houseAreaEnd) &&
          isWithin(rooms, query.houseRoomStart, query.houseRoomEnd),
      )
      .sort((one, other) => other.createdAt - one.createdAt);
    return pageOf(found, query, (house) => houseRow(house, call));
  });

  // Turns the sent houses and their results into what is stored. On a change, stored holds the
  // houses of the take-look as it was.
  function shownHouses(sent: TakeLookInput, stored: readonly ShownHouse[] = []): ShownHouse[] {
    const { houseResource, takeLookResultInput, takeLookType } = sent;
    const before = stored.map(({ takeLookImg }) => takeLookImg);
    if (!houseResource?.length) fail('请选择带看房源');
    // Ids are made strings before the Set removes repeats, so 5 and '5' count as one house.
    return [...new Set(houseResource.map(String))].map((id) => {
      // An unknown id gives undefined here, which differs from both kinds, so this one comparison
      // also refuses houses that do not exist.
      if (world.houses.get(id)?.kind !== kindOf(takeLookType)) fail('房源不存在');
      // A house sent without a result gets a blank one. The houseId is taken out because the id
      // from the list is what gets stored.
      const { houseId: _house, ...result } =
        takeLookResultInput?.find((sent) => String(sent.houseId) === id) ?? newTakeLookResult(id);
      // The photos stored earlier go along as before, so that a change can keep its picture. At
      // most one is allowed per house.
      const [takeLookImg] = picturesEntered(world, result.takeLookImg, { before, most: 1 });
      // The checked picture comes after the entered fields and so replaces the raw text sent under
      // the same name.
      return { ...fieldsEntered(resultFields, result), takeLookImg, id };
    });
  }

  /** Who keeps a photo need not say again where it was taken. */
  function withPlaces(houses: ShownHouse[], stored: readonly ShownHouse[] = []) {
    return houses.map((house) => {
      // Places are matched by photo, not by house. A house without a photo matches nothing, so all
      // three values start out undefined.
      const { longitude, latitude, takeLookImgAddress } =
        stored.find(({ takeLookImg }) => takeLookImg && takeLookImg === house.takeLookImg) ?? {};
      // The sent house is spread last, so its own place wins over the stored one.
      return { longitude, latitude, takeLookImgAddress, ...house };
    });
  }

  /** A take-look as it was sent, without what says which one it is. */
  function lookOf({ body, user }: Pick<Call<TakeLookInput>, 'body' | 'user'>, stored?: TakeLook) {
    // Both times become milliseconds, which makes them comparable with each other and with
    // Date.now().
    const [from, to] = [body.takeLookStart, body.takeLookEnd].map((time) => dayjs(time).valueOf());
    // Written as a negation because a date that cannot be parsed gives NaN: from >= to would be
    // false for it and let it pass, while !(from < to) refuses it. Equal times are refused too.
    if (!(from < to)) fail('带看截止时间须晚于开始时间');
    if (from > Date.now()) fail('带看尚未开始，请带看后再录入');
    const conclusion = textRequired(body.conclusion, '请输入带看总结');
    // Places are filled in before the check below, so a change that keeps its photo can pass
    // without sending the coordinates again.
    const houses = withPlaces(shownHouses(body, stored?.houses), stored?.houses);
    if (isLocated({ user })) {
      if (houses.length > 1) fail('只能选择一套带看房源');
      // shownHouses has already refused an empty list, so there is a first house to take apart.
      const [{ takeLookImg, longitude, latitude }] = houses;
      if (!takeLookImg || !longitude || !latitude) fail('请上传带看图');
    }
    const companion = body.accompanyId ? world.accountById(body.accompanyId) : undefined;
    // A companion who was already on the record may stay even if he has since moved to another
    // store. A newly named one has to belong to the user's store, and an unknown id is refused.
    const isKept = companion && companion.id === stored?.companionId;
    if (body.accompanyId && !isKept && !(companion && isOfStore(companion, user))) fail('陪看人不在本门店');
    return { from, to, conclusion, companionId: companion?.id, houses };
  }

  const add = ({ body, user }: Call<TakeLookInput>) => {
    const customer = ownCustomer(world, body.cid, user);
    // The number is the count of records so far: with 12 stored, the id ends in -12. This relies
    // on records not being removed, which is why deleting only sets isInvalid.
    const id = `look-${customer.id}-${world.takeLooks.length}`;
    world.takeLooks.push({ ...lookOf({ body, user }), id, customerId: customer.id, agentId: user.id });
  };

  // Returns the stored object itself, so callers change the record by writing to it. An invalid
  // record counts as missing, which also stops a second deletion. ownCustomer is called for its
  // check alone; after that, only the agent who led the visit gets through.
  function ownLook(id: unknown, { user }: Pick<Call, 'user'>) {
    const look = world.takeLooks.find((held) => held.id === id && !held.isInvalid) ?? fail('带看已无效');
    ownCustomer(world, look.customerId, user);
    return look.agentId === user.id ? look : fail(`仅带看人${nameOf(look.agentId)}可以修改`);
  }
  const update = ({ body, user }: Call<TakeLookInput>) => {
    const look = ownLook(body.id, { user });
    // lookOf finishes all its checks before Object.assign runs, so a refused change leaves the
    // record as it was. Its result has no id, customerId or agentId, and these therefore survive.
    // An omitted companion arrives as undefined and clears the old one.
    Object.assign(look, lookOf({ body, user }, look));
  };
  const invalidate = ({ body, user }: Call<{ id: string }>) => {
    ownLook(body.id, { user }).isInvalid = true;
  };

  // Each action answers on two paths with the same handler, so a change to one applies to both.
  post(DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD, add);
  post(DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD_LINKAGE, add);
  post(DEFAULT_API.CUSTOMER_TAKE_LOOK_UPDATE, update);
  post(DEFAULT_API.CUSTOMER_TAKE_LOOK_UPDATE_LINKAGE, update);
  post(DEFAULT_API.CUSTOMER_TAKE_LOOK_DELETE, invalidate);
  post(DEFAULT_API.CUSTOMER_TAKE_LOOK_DELETE_LINKAGE, invalidate);
};
