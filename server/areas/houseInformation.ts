/*
 * Reads and saves two sets of facts about a house: the base information with the owner's contacts,
 * and the key information about its sale or lease. Saving passes through the same order for both:
 * find the house, check the city for those who do not maintain it, check the right, and ask
 * needOffered. Only then is input written to the house object, which the world shares. Key
 * information is split, since inspection, decoration and usage live on the house itself and the
 * remainder goes through setKeyInformation.
 */
import { DEFAULT_API } from '@/core/api';
import { returnpayment, returnrentPeriod } from '@/core/utils/houseDictionaries';
import type { KeyMaintenanceRecord, RentMaintainInput, SaleMaintainInput } from '@/services/houseEntryRecords';
import type { HouseBaseDetail } from '@/services/houseUpkeepService';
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
import { fileAt } from '../fileAddress';
import { planChoicesOf } from '../world/communityFacts';
import { changePrice } from '../world/housePrices';
import { hasFound, isFreeFor, isMaintainer, needCityOf } from '../world/houseRights';
import { HOUSE_STATUS, HOUSE_TAG, type House } from '../world/houses';
import { keyInformationOf, setKeyInformation } from '../world/keyInformation';
import type { User } from '../world/people';
import { houseNamed, needOffered } from './houseRecord';

/** The owner's numbers are among it. */
const mayHandleBase = (house: House, user: User) => isMaintainer(house, user) || isFreeFor(house, user);

/** A house for sale may be kept by who found it too, one without maintainer by whoever may take it over. */
function mayKeepInformation(house: House, user: User) {
  // For a rented house neither finding it nor being free to take it over is enough.
  if (house.kind === 'rent') return isMaintainer(house, user);
  return isMaintainer(house, user) || hasFound(house, user) || isFreeFor(house, user);
}

/**
 * Tells fieldsEntered how to read each field of the form. The type leaves out houseId, which
 * serves to find the house and is not stored with the facts.
 */
const saleFields: FieldsOf<Omit<SaleMaintainInput, 'houseId'>> = {
  inspectType: 'code',
  houseState: 'code',
  houseStateMemo: 'text',
  isUnique: 'code',
  payType: 'code',
  payConstraint: 'text',
  saleReason: 'text',
  registerState: 'code',
  hasPledge: 'code',
  pledageBank: 'name',
  pledageRepayment: 'code',
  repaymentAmount: 'code',
  checkOutRightNow: 'code',
  housePropertyLimit: 'code',
  hasSchoolPlaces: 'code',
  schoolPlacesTime: 'text',
  decorationState: 'code',
  houseUsage: 'code',
  houseUsageCategory: 'code',
};

const rentFields: FieldsOf<Omit<RentMaintainInput, 'houseId'>> = {
  furnitures: 'codes',
  appliances: 'codes',
  decorationState: 'code',
  decorationTime: 'text',
  rentPeriod: 'code',
  payment: 'code',
  rentTime: 'text',
  inspectType: 'code',
};

/** Base and key information of a house. */
export const houseInformationArea: Area = ({ get, post, world }) => {
  // A maintainer is spared the city check, everybody else has to pass it. This settles only which
  // house is meant; the callers add their own check of what may be done with it.
  const keptHouse = (call: Pick<Call, 'world' | 'ids' | 'user'>, id?: unknown) => {
    const house = houseNamed(call, id);
    if (!isMaintainer(house, call.user)) needCityOf(house, call.user);
    return house;
  };
  const baseHouse = (call: Call, id?: unknown) => {
    const house = keptHouse(call, id);
    return mayHandleBase(house, call.user) ? house : fail('仅维护人可操作');
  };

  get(DEFAULT_API.HOUSE_BASE_DETAIL, (call): HouseBaseDetail => {
    const house = baseHouse(call);
    return {
      name: house.ownerName,
      phoneNumber: house.ownerPhone,
      weChartId: house.ownerWeChat,
      telePhoneNumber: house.ownerTelephone || '-',
      rooms: house.rooms,
      parlor: house.parlors,
      bathroom: house.bathrooms,
      kitchen: house.kitchens,
      orientations: house.orientation,
      area: house.area,
      salePrice: house.price,
      minimumPrice: house.floorPrice,
      inspectType: house.inspectType,
      propertyOwnerName: house.propertyOwnerName,
      otherContactName: house.otherContact?.name,
      otherContactTel: house.otherContact?.phone,
      otherContactRelation: house.otherContact?.relation,
      houseTypeImgUrl: fileAt(call, house.floorPlanId),
      locationEstateId: house.community.id,
      surveyType: house.tags.includes(HOUSE_TAG.vr) ? 1 : 0,
      isHasHouseTypeUrl: house.floorPlanId !== undefined,
    };
  });

  post<HouseBaseDetail & { hid?: string; rid?: string }>(DEFAULT_API.HOUSE_BASE_SAVE, (call) => {
    const { body, user } = call;
    // The id may come under either name, and hid wins when both are there.
    const house = baseHouse(call as Call, body.hid ?? body.rid);
    needOffered(house);
    const [price, area] = [Number(body.salePrice), Number(body.area)];
    // Runs before the comparison below, so that one deals with a usable area only. During signing
    // the unchanged area still passes, and the other facts can be saved.
    if (!isAmount(area)) fail('请填写面积');
    // Contract and price go by it.
    if (house.status === HOUSE_STATUS.signing && area !== house.area) fail('该房源签约中，不可修改面积');
    // The other contact counts only with both name and phone. With one of them missing,
    // mobileEntered is not even called, and the contact is stored as undefined, which removes an
    // earlier one.
    const [name, phone] = [nameEntered(body.otherContactName), textEntered(body.otherContactTel)];
    // The present plan stands among the choices, next to those of the community, so that saving
    // the form with the plan unchanged can name it again.
    const plans = [house.floorPlanId, ...planChoicesOf(house.community)];
    const [floorPlanId] = picturesEntered(world, body.houseTypeImgUrl, { before: plans, most: 1 });
    // All facts are read before any is written, so input refused by one of the helpers leaves the
    // house as it was. Keys with undefined are copied as well: a minimum price that is empty, 0 or
    // no number clears the old one.
    const facts = {
      ...ownerEntered(body.name, body.phoneNumber),
      ownerWeChat: textEntered(body.weChartId),
      ownerTelephone: textEntered(body.telePhoneNumber),
      propertyOwnerName: nameEntered(body.propertyOwnerName) || undefined,
      rooms: roomsEntered(body.rooms),
      parlors: roomsEntered(body.parlor),
      bathrooms: roomsEntered(body.bathroom),
      kitchens: roomsEntered(body.kitchen),
      orientation: facesEntered(body.orientations),
      area,
      floorPrice: Number(body.minimumPrice) || undefined,
      inspectType: codeEntered(body.inspectType),
      otherContact:
        name && phone
          ? { name, phone: mobileEntered(phone), relation: codeEntered(body.otherContactRelation) ?? undefined }
          : undefined,
      floorPlanId,
    } satisfies Partial<House>;
    // The price is not among the facts, because a change has to go through changePrice. It comes
    // first, so if it throws, the facts are not written either. A price that is no number becomes
    // NaN, which differs from every price and therefore also ends up there.
    if (price !== house.price) changePrice(house, price, user);
    Object.assign(house, facts);
  });

  get(DEFAULT_API.HOUSE_MAINTAIN_INFO, (call): KeyMaintenanceRecord => {
    const house = houseNamed(call);
    // Spread first below, so the inspection type and decoration of the house take precedence over
    // keys of the same name. For rent, the codes of period and payment are accompanied by their
    // readable form, but only where a code is there.
    const information = keyInformationOf(house);
    return {
      ...information,
      inspectType: house.inspectType,
      decorationState: house.decoration,
      ...(house.kind === 'trade'
        ? { houseUsage: house.usage, sharePoolType: house.bank?.status }
        : {
            rentPeriodF: information.rentPeriod === undefined ? undefined : returnrentPeriod(information.rentPeriod),
            paymentF: information.payment === undefined ? undefined : returnpayment(information.payment),
          }),
    };
  });

  post<SaleMaintainInput | RentMaintainInput>(DEFAULT_API.HOUSE_MAINTAIN_SAVE, (call) => {
    const house = keptHouse(call, call.body.houseId);
    if (!mayKeepInformation(house, call.user)) fail('暂无权限');
    needOffered(house);
    // The reverse of the answer above: two fields go back to the house, the others to its key
    // information. Both are overwritten even when the form left them out.
    const keep = ({ inspectType, decorationState, ...information }: KeyMaintenanceRecord) => {
      house.inspectType = inspectType;
      house.decoration = decorationState ?? undefined;
      setKeyInformation(house, information);
    };
    // The kind of the stored house picks the table of fields, not the shape of the body, which the
    // casts merely assert.
    if (house.kind === 'rent') {
      // Lists of codes are kept as one text: 1 and 3 become "1,3". A list that was not sent stays
      // undefined.
      const { furnitures, appliances, ...terms } = fieldsEntered(rentFields, call.body as RentMaintainInput);
      keep({ ...terms, furnitures: furnitures?.join(','), appliances: appliances?.join(',') });
    } else {
      // The limit is stored under another name than the form uses, and usage is taken out because
      // it belongs to the house.
      const { housePropertyLimit, houseUsage, ...facts } = fieldsEntered(saleFields, call.body as SaleMaintainInput);
      // Unlike the inspection type, a missing usage keeps the old value.
      house.usage = houseUsage ?? house.usage;
      keep({ ...facts, coreHousePropertyLimit: housePropertyLimit });
    }
  });
};
