/*
 * Builds the reply for a customer's detail page from the stored customer, reversing what
 * customerInput does on the way in: ranges become text, and codes and keys become labels again.
 * customerDetail joins the person, a section for each demand he has, and the people who work for
 * him. Deals, invitations and employment are read from the world at the time of the request. Parts
 * of the reply depend on who asks, so it must not be reused for another user.
 */
import { choiceOfCode, labelsOfKeys } from '@/core/customerFilters/choices';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import { maintenance } from '@/core/utils/houseTables';
import type {
  CustomerDetailRecord,
  CustomRecord,
  NewHomeDemand as NewHomeReply,
  RentDemand as RentReply,
  TradeDemand as TradeReply,
} from '@/services/customerRecords';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { dealKindsOf } from '../world/customerDeals';
import { maySendFeedback } from '../world/customerFeedback';
import {
  type AnyDemand,
  type Customer,
  firstEntry,
  type NewHomeDemand,
  type Range,
  type RentDemand,
  type TradeDemand,
} from '../world/customers';
import { openInvitation } from '../world/invitations';
import { groupNameIn } from '../world/organization';
import { employmentCodes, worksHere } from '../world/people';
import { placeOf } from '../world/regions';
import { storeOf } from '../world/stores';
import { telOf } from './customerRows';

type Asker = Pick<Call, 'world' | 'user'>;

/**
 * An open end becomes an empty text: 300 with no upper bound gives "300" and "". Both 0 and
 * infinity count as open.
 */
const ends = (range: Range, unit = '') =>
  range.map((end) => (end > 0 && Number.isFinite(end) ? `${end}${unit}` : '')) as [string, string];

/** "300-500", without bounds nothing. */
function rangeText(range: Range | undefined, unit = '') {
  // A range open on one side keeps its dash: from 300 upwards reads "300-", and up to 500 reads
  // "-500". With both ends open, or no range at all, the text is empty.
  const bounds = range ? ends(range, unit) : [];
  return bounds.some(Boolean) ? bounds.join('-') : '';
}

/**
 * Trade area and district names follow the order of the ids, one district for each trade area, so
 * two areas in the same district repeat its name. An id without a place adds no name but still
 * appears in tradeId.
 */
function wishes({ price, area, rooms, tradeAreaIds, ...demand }: AnyDemand) {
  const places = tradeAreaIds.flatMap((id) => placeOf(id) ?? []);
  return {
    price: rangeText(price),
    square: rangeText(area),
    roomInfo: rangeText(rooms, '室'),
    decoration: labelsOfKeys('decoration', demand.decorations),
    floor: labelsOfKeys('floor', demand.floors),
    face: labelsOfKeys('face', demand.faces),
    bulidingAge: labelsOfKeys('bulidingAge', demand.buildingAges),
    tradeInfo: places.map(({ tradeArea }) => tradeArea.name).join(','),
    tradeId: tradeAreaIds.join(','),
    areaInfo: places.map(({ area: district }) => district.name).join(','),
  };
}

const tradeDetail = (demand: TradeDemand): TradeReply => ({
  ...wishes(demand),
  purpose: choiceOfCode('purpose', demand.purpose),
  usage: demand.usage,
  paymentMode: demand.paymentMode,
  purchaseCycle: demand.purchaseCycle,
  firstPay: rangeText(demand.firstPay),
  monthReplay: rangeText(demand.monthlyPay),
});

/**
 * The stored payment is a position in the table. Position 0 is valid, hence `??` and not `||`;
 * without a payment, -1 finds nothing and gives an empty text.
 */
const rentDetail = (demand: RentDemand): RentReply => ({
  ...wishes(demand),
  rentMode: choiceOfCode('rentMode', demand.rentMode),
  paymentMode: maintenance.payment[demand.paymentMode ?? -1] ?? '',
  rentTime: demand.rentTime,
  checkInTime: demand.checkInDate,
});

/**
 * Rooms are sent twice: as one text with the unit in roomInfo, and as two bare bounds, so 2 to 3
 * rooms also arrive as "2" and "3".
 */
function newHomeDetail(demand: NewHomeDemand): NewHomeReply {
  const [roomsFrom, roomsTo] = ends(demand.rooms);
  return {
    ...wishes(demand),
    roomsFrom,
    roomsTo,
    houseCheckoutType: demand.checkoutType,
    propertyType: demand.propertyType,
    paymentMode: demand.paymentMode,
    propertyPurpose: demand.purpose,
  };
}

function customRecord(customer: Customer, asker: Asker): CustomRecord {
  const { demands } = customer;
  const deals = dealKindsOf(customer, asker.world);
  // Follows the order of the dictionary, not the order in which demands were added. A customer who
  // wants to buy and is looking for a new home gets "1,3".
  const kinds = MULSELECTLIST.requirementTypeTxt.filter(({ key }) => key in demands);
  const entry = firstEntry(asker.world, customer);
  // `more` is spread first, so the named fields win over anything of the same name in it. The deal
  // flags are derived from the world and not stored with the customer. isPartner is 1 for anyone
  // but the maintainer, whether or not he is the partner. A missing store, or a brand that is not
  // a number, leaves source undefined.
  return {
    ...customer.more,
    name: customer.name,
    no: customer.no,
    sex: customer.sex,
    tel: telOf(customer, asker),
    weChatNo: customer.weChatNo,
    customerWishes: customer.wishes,
    customGrade: customer.grade,
    customerSource: customer.source,
    houseProperty: customer.property,
    decisionMaker: customer.decides ? 1 : 0,
    requirementType: kinds.map(({ key }) => key).join(','),
    requirementTypeTxt: kinds.map(({ value }) => value).join(','),
    remark: customer.remark,
    createTime: dateTime(customer.createdAt),
    dealTrade: deals.includes(1),
    dealRent: deals.includes(2),
    dealNew: deals.includes(3),
    isPartner: customer.maintainerId === asker.user.id ? 0 : 1,
    source: Number(storeOf(customer.storeId ?? '')?.brandId) || undefined,
    llcChannel: entry?.channel,
    llcRemark: entry?.remark ?? '',
  };
}

/** Everything about a customer, with the people who work for him. */
export function customerDetail(customer: Customer, asker: Asker): CustomerDetailRecord {
  const { demands, partner } = customer;
  const { world, user } = asker;
  // The maintainer may have no account any more; his fields then become empty texts, his status
  // that of somebody gone, and isValid false.
  const maintainer = world.accountById(customer.maintainerId ?? '');
  const colleague = partner && world.accountById(partner.id);
  // The group is looked up for the customer's region, so the same person can appear under
  // different groups for different customers.
  const groupOf = (person: typeof maintainer) => (person ? groupNameIn(person, customer.region) : '');
  // name, tel and photo at this level are the maintainer's; the customer's own are in `custom`.
  // With a partner at 30 the maintainer's rate is 70, and without one it is 100. The partner entry
  // needs his account as well, but the rate is split even if that account is not found.
  // bindCustomPartnerStatus is 0 while an invitation is open.
  return {
    noShow: customer.maintainerId !== user.id,
    refId: customer.refId,
    custom: customRecord(customer, asker),
    tradeDetail: demands[1] && tradeDetail(demands[1]),
    rentDetail: demands[2] && rentDetail(demands[2]),
    customNewhouseDetailVO: demands[3] && newHomeDetail(demands[3]),
    isClickFeedBack: maySendFeedback(world, customer, user),
    maintainId: maintainer?.id ?? '',
    name: maintainer?.name ?? '',
    tel: maintainer?.phone ?? '',
    onePhotoId: maintainer?.photoId ?? '',
    groupName: groupOf(maintainer),
    maintainerRate: partner ? 100 - partner.rate : 100,
    status: employmentCodes[maintainer?.employment ?? 'gone'],
    isValid: maintainer !== undefined && worksHere(maintainer),
    customPartner: partner &&
      colleague && [
        {
          id: colleague.id,
          name: colleague.name,
          tel: colleague.phone,
          img: colleague.photoId,
          groupName: groupOf(colleague),
          customPartnerRate: partner.rate,
        },
      ],
    bindCustomPartnerStatus: openInvitation(world, customer) ? 0 : 1,
  };
}
