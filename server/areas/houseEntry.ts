/*
 * Answers the two requests with which an agent records a house: one checks whether a door is still
 * free, the other enters the house. Both take the kind from the route, ask for the right that
 * belongs to it, and turn the estate and location sent into a door of a known community. Every
 * refusal is thrown through fail, so nothing after it runs. The entry reads all its input before
 * it touches the world, and marks the clue last.
 */
import { DEFAULT_API } from '@/core/api';
import type { NewHouseInput, SharedRoom } from '@/services/houseEntryRecords';
import type { HouseDoor } from '@/services/houseUpkeepService';
import { type Area, type Call, fail } from '../area';
import {
  codeEntered,
  type FieldsOf,
  facesEntered,
  fieldsEntered,
  isAmount,
  mobileEntered,
  nameEntered,
  ownerEntered,
  picturesEntered,
  roomsEntered,
  textEntered,
} from '../entered';
import { need } from '../rights';
import { markClue } from '../world/callCenter';
import { planChoicesOf } from '../world/communityFacts';
import { doorNamed, enterHouse, houseAt } from '../world/houseEntries';
import { isPrice } from '../world/housePrices';
import { maySeeProtected } from '../world/houseRights';
import type { HouseKind } from '../world/houses';

const rightOf = { trade: 'houseModulespreownedHouseAdd', rent: 'houseModulesrentHouseAdd' } as const;

const roomFields: FieldsOf<SharedRoom> = {
  name: 'name',
  roomType: 'code',
  towards: 'code',
  windowTypes: 'code',
  isPartition: 'code',
  isSeparateToilet: 'code',
  isSeparateBalcony: 'code',
  roomArea: 'text',
};

/**
 * The first id of the route must be exactly trade or rent. Anything else, a missing id included,
 * is refused here, so rightOf always has an entry for the result.
 */
const kindOf = ({ ids: [kind] }: Pick<Call, 'ids'>): HouseKind =>
  kind === 'trade' || kind === 'rent' ? kind : fail('房源类型不存在');

/** New houses, and houses recorded in advance. */
export const houseEntryArea: Area = ({ post, world }) => {
  const placeOf = ({ estateId, locationId }: HouseDoor) => {
    const community = world.communities.get(String(estateId)) ?? fail('小区不存在');
    return { community, door: doorNamed(community, String(locationId)) ?? fail('请选择具体地址') };
  };

  post<HouseDoor>(DEFAULT_API.HOUSE_LOCATION_VALID, (call) => {
    const kind = kindOf(call);
    need(call.user, rightOf[kind]);
    // A free door answers isValid true and type 0. A house in the bank answers isValid false and
    // type 1 with its code, and so does any other house with type 0, unless it is protected from
    // this user.
    const taken = houseAt(world, kind, placeOf(call.body).door.doorId);
    if (taken && !taken.bank && !maySeeProtected(taken, call.user)) fail('该房源已存在，且已申请保护');
    return { isValid: !taken, type: taken?.bank ? 1 : 0, houseCode: taken?.code };
  });

  post<NewHouseInput>(DEFAULT_API.HOUSE_ADD, (call) => {
    const { body, user } = call;
    const kind = kindOf(call);
    need(user, rightOf[kind]);
    const { community, door } = placeOf(body.location);
    // The check above is a request of its own, so the door may have been taken since. Here each
    // taken door is refused, in the bank or not.
    if (houseAt(world, kind, door.doorId)) fail('该房源已存在，请勿重复提交');
    const [price, area] = [Number(body.salePrice), Number(body.area)];
    if (!isPrice(kind, price)) fail(kind === 'trade' ? '请正确填写售价' : '请正确填写租价');
    if (!isAmount(area)) fail('请填写面积');
    const { owner, otherContract: other, houseRoomType: layout } = body;
    const plans = { before: planChoicesOf(community), most: 1 };

    enterHouse(
      world,
      door,
      {
        kind,
        community,
        storeId: user.storeId,
        rooms: roomsEntered(layout.rooms),
        parlors: roomsEntered(layout.parlor),
        bathrooms: roomsEntered(layout.bathroom),
        kitchens: roomsEntered(layout.kitchen),
        area,
        orientation: facesEntered(body.orientations),
        price,
        floorPrice: Number(body.minimumPrice) || undefined,
        ...ownerEntered(owner.name, owner.phoneNumber),
        ownerWeChat: textEntered(owner.weChartId),
        ownerTelephone: textEntered(owner.telePhoneNumber),
        propertyOwnerName: nameEntered(body.propertyOwnerName) || undefined,
        otherContact: other
          ? {
              name: nameEntered(other.otherContactName),
              phone: mobileEntered(other.otherContactTel),
              relation: codeEntered(other.otherContactRelation),
            }
          : undefined,
        inspectType: codeEntered(body.inspectType),
        floorPlanId: picturesEntered(world, body.houseTypeImgUrl, plans)[0],
        ...(kind === 'rent' && {
          rentType: codeEntered(body.rentType),
          decoration: codeEntered(body.houseRentDecoration),
          room: body.roomVO ? fieldsEntered(roomFields, body.roomVO) : undefined,
          keyInformation: { rentTime: textEntered(body.rentTime) || undefined },
        }),
      },
      user,
    );
    // Comes after the house has been entered, so a refused entry leaves the clue unmarked.
    markClue(world, body, user, 'house');
  });
};
