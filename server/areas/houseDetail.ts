/*
 * Serves a house's page and what can be done from it: reading its record, reaching the owner,
 * changing the price, withdrawing it and taking it over. Reads go through houseNamed or the map of
 * houses, and changes that belong to the maintainer go through ownHouse. Two gates are shared:
 * isSentAway decides whether the owner can be reached, and needOnOffer stops houses that are in
 * the bank or under contract. Looks at addresses and calls to owners are kept in world.ownerLooks,
 * whose counts go back to the page.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { PriceChange } from '@/services/houseDetailService';
import type { HouseStatusCode, MaintainerContact, OwnerAddress, OwnerContact } from '@/services/houseRecords';
import { type Area, type Call, fail, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { textRequired } from '../entered';
import { askedBy, waitingStep } from '../world/approvals';
import { carriesOut, hasFailed } from '../world/contracts';
import { type BankStatus, dropIntoBank } from '../world/dataBank';
import { withdrawals } from '../world/houseApprovals';
import { handOver } from '../world/houseDeals';
import { changePrice } from '../world/housePrices';
import {
  isFreeFor,
  isMaintainer,
  mayReachOwner,
  maySeeProtected,
  mayTakeHouses,
  needCityOf,
  PROTECTED,
} from '../world/houseRights';
import { type House, type HouseKind, isUnderContract } from '../world/houses';
import type { User } from '../world/people';
import { privacyNumber } from '../world/privacyNumbers';
import { storeOf } from '../world/stores';
import { basisOf, houseNamed, houseRecord, ownHouse, surveyOf } from './houseRecord';
import { unitOf } from './houseRows';
import { keepMarkLogs } from './markLogs';

/**
 * Lists the withdrawals that can be asked for, by kind of house, with the words used in the task.
 * Status 3 is absent, so a request for it fails here; a house gets it through HOUSE_STATUS_INVALID
 * instead.
 */
const withdrawalNames: Record<HouseKind, Partial<Record<BankStatus, string>>> = {
  trade: { 1: '暂缓出售', 2: '他售' },
  rent: { 1: '暂缓出租', 2: '他租' },
};

/** What has left the market, or is about to by a contract, cannot leave it in another way, nor be taken over. */
function needOnOffer(house: House) {
  if (house.bank) fail('该房源已在资料盘');
  if (isUnderContract(house)) fail('该房源正在签约或已成交');
}

/** A house's own page: every role may open it, from lists, orders and tasks. */
export const houseDetailArea: Area = (tools) => {
  const { get, post, world } = tools;

  get(DEFAULT_API.HOUSE_DETAILS, (call) => {
    const house = world.houses.get(call.ids[1]);
    // An id of the other kind gives null, just like an unknown one: asking for a rent with the id
    // of a sale finds nothing.
    return house?.kind === call.ids[0] ? houseRecord(house, call) : null;
  });
  get(DEFAULT_API.HOUSE_STATUS, (call) => ({ status: houseNamed(call).status as HouseStatusCode }));
  get(DEFAULT_API.HOUSE_BASIS_INFO, (call) => basisOf(houseNamed(call)));
  get(DEFAULT_API.HOUSE_SURVEY, (call) => surveyOf(houseNamed(call), call));
  get(DEFAULT_API.HOUSE_MINIMUM_PRICE, (call) => ({ minimumPrice: houseNamed(call).floorPrice }));

  // These paths carry the id without the kind, so the kind is fixed when the handler is registered
  // and put in front of the id for houseNamed.
  const floorOf = (kind: HouseKind) => (call: Call) => {
    const house = houseNamed({ world, ids: [kind, call.id] });
    if (!maySeeProtected(house, call.user)) fail(PROTECTED);
    return { floor: house.floor, totalFloor: house.building.floors };
  };
  get(BFF_API.PREOWNED_FLOOR, floorOf('trade'));
  get(BFF_API.RENT_FLOOR, floorOf('rent'));

  keepMarkLogs(tools, [
    DEFAULT_API.HOUSE_DETAILS_MARK_LOG,
    DEFAULT_API.HOUSE_STATUS_MARK_LOG,
    DEFAULT_API.HOUSE_PRICE_MARK_LOG,
    DEFAULT_API.HOUSE_PRIVACY_PHONE_MARK_LOG,
  ]);

  /** Whoever may not reach the owner asks the maintainer, where there is one. */
  const isSentAway = (house: House, user: User) => {
    // There are three outcomes: false lets the user reach the owner, true points to the
    // maintainer, and an error means that neither is possible. Callers must expect the error as
    // well as the two values.
    if (mayReachOwner(house, user)) return false;
    if (house.roles.maintainer && house.roles.maintainer !== user.id) return true;
    needCityOf(house, user);
    // Whoever has a contract about it needs him for that.
    const hasContract = world.contracts.some((one) => one.house === house && !hasFailed(one) && carriesOut(one, user));
    // A contract opens the way to the owner only together with the right to see a protected house,
    // so protection still holds against the agent of its sale.
    return hasContract && maySeeProtected(house, user) ? false : fail('该房源暂无维护人，无法联系业主');
  };
  get(DEFAULT_API.HOUSE_CONTACT_ALLOWED, ({ id, user }): MaintainerContact => {
    const house = world.houses.get(id) ?? fail('房源不存在');
    const maintainer = world.accountById(house.roles.maintainer ?? '');
    // isSentAway runs while the answer is built, so a user with no way to the owner gets its error
    // and no contact card. Without a maintainer the contact fields stay undefined.
    return {
      showDialog: isSentAway(house, user),
      name: maintainer?.name,
      phone: maintainer?.phone,
      storeName: maintainer && storeOf(house.storeId ?? '')?.name,
      publicId: maintainer?.publicId,
      onePhotoId: maintainer?.photoId,
    };
  });

  get(DEFAULT_API.HOUSE_LOCATION_DETAIL, (call): OwnerAddress => {
    const { user } = call;
    const house = houseNamed(call);
    if (!maySeeProtected(house, user)) fail(PROTECTED);
    // Today's count is read before this look is added, so times tells how often the user looked
    // earlier: 0 at first, then 1. A refused look ends above and is not counted.
    const times = world.ownerLooks.today(user, 'address');
    world.ownerLooks.add(user, 'address');
    const { community, building, door } = house;
    return {
      estateName: community.name,
      buildingName: building.index,
      unitName: unitOf(house),
      doorName: door,
      times,
    };
  });

  // Guards both the owner's name and his number, so neither can be had by a user who should ask
  // the maintainer.
  const ownerFor = (call: Call) => {
    const house = houseNamed(call);
    return isSentAway(house, call.user) ? fail('请联系该房源维护人') : house;
  };
  // The number is left empty here and comes from HOUSE_PRIVACY_PHONE. Reading the name adds
  // nothing to the count of calls.
  get(
    DEFAULT_API.HOUSE_OWNER_DETAIL,
    (call): OwnerContact => ({
      name: ownerFor(call).ownerName,
      cellPhone: '',
      times: world.ownerLooks.today(call.user, 'phone'),
    }),
  );
  get(DEFAULT_API.HOUSE_PRIVACY_PHONE, (call) => {
    const house = ownerFor(call);
    // The call is noted when the number is handed out, which does not tell whether it was dialled.
    world.ownerLooks.call(call.user, house);
    return { cellPhone: privacyNumber(house.ownerPhone) };
  });

  post(DEFAULT_API.HOUSE_STATUS, (call) => {
    const { user, body } = call;
    const house = ownHouse(call, body.houseId);
    const status = Number(body.type) as BankStatus;
    // The cast above checks nothing; this lookup does. A type of 3, or text that gives NaN, has no
    // name and fails before the house is examined.
    const name = withdrawalNames[house.kind][status] ?? fail('请选择房源状态');
    needOnOffer(house);
    // Any waiting request for this house blocks another, whoever made it.
    const isAsked = world.approvals.ofKind(withdrawals).some((task) => task.about.house === house && waitingStep(task));
    if (isAsked) fail('该房源的状态申请正在审核中');
    // The house keeps its status for now; about carries what is to be done once the task is
    // approved.
    world.approvals.open(withdrawals, {
      ...askedBy(user),
      type: 4,
      about: { house, status },
      content: `${house.community.name}（${house.code}）${name}`,
    });
  });

  post(DEFAULT_API.HOUSE_STATUS_INVALID, (call) => {
    const { user, body } = call;
    // The administrator need not be the maintainer, so his request skips ownHouse. The check for
    // bank and contract below still applies to him.
    const house = user.role === 'SA' ? houseNamed(call, body.houseId) : ownHouse(call, body.houseId);
    needOnOffer(house);
    dropIntoBank(world, house, 3, { by: user });
  });

  post(DEFAULT_API.HOUSE_UNION, (call) => {
    // The same request sets and clears the mark: 1 gives true, 0 or a missing value gives false.
    ownHouse(call, call.body.id).union = Number(call.body.isUnion) === 1;
  });

  post(DEFAULT_API.HOUSE_PRICE, (call) => {
    changePrice(ownHouse(call, call.body.houseId), Number(call.body.price), call.user);
  });

  post(DEFAULT_API.HOUSE_PRICE_HISTORY, (call) => {
    const house = houseNamed(call, call.body.houseId);
    // The difference is negative when the price fell: 366 to 350 gives -16. Rounding to two
    // decimals removes binary residue, as in 0.3 - 0.1, which would otherwise show as
    // 0.19999999999999998.
    return pageOf(
      house.priceChanges ?? [],
      call.body,
      ({ number, from, to, by, at }): PriceChange => ({
        id: number,
        fromPrice: from,
        toPrice: to,
        diffPrice: Number((to - from).toFixed(2)),
        updateBy: by.name,
        code: number,
        time: dateTime(at),
      }),
    );
  });

  // Tells whether the house can be taken at once (true) or needs an application (false), without
  // changing anything.
  post<{ houseId?: string }>(DEFAULT_API.POST_IS_APPLYAUTH, ({ body, user }) => {
    const house = world.houses.get(String(body.houseId)) ?? fail('房源不存在');
    if (isMaintainer(house, user)) fail('您已是该房源维护人');
    needCityOf(house, user);
    needOnOffer(house);
    return isFreeFor(house, user);
  });
  // Repeats the checks of POST_IS_APPLYAUTH, because a request can arrive without that question or
  // after the house has changed.
  const becomeMaintainer = (kind: HouseKind) => (call: Call) => {
    const { user, body } = call;
    if (!mayTakeHouses(user)) fail('暂无权限');
    const house = houseNamed({ world, ids: [kind] }, body.houseId);
    needCityOf(house, user);
    needOnOffer(house);
    // A free house changes hands at once and needs no reason. The reason is required in the other
    // branch alone, where it goes into the application.
    if (isFreeFor(house, user)) handOver(world, house, user, user.storeId);
    else world.maintainApplications.apply(house, user, textRequired(body.applyReason, '该房源须申请，请填写申请理由'));
  };
  post(DEFAULT_API.POST_PREOWNED_APPLYAUTH, becomeMaintainer('trade'));
  post(DEFAULT_API.POST_RENT_APPLYAUTH, becomeMaintainer('rent'));

  post(DEFAULT_API.HOUSE_ZOZI_SHARE, ({ body }) => {
    const house = world.houses.get(String(body.houseId)) ?? fail('房源不存在');
    return { shareId: `zozi-${house.id}` };
  });
};
