/*
 * Turns the text and codes of the customer forms into the values a customer is stored with. Each
 * reader takes what was sent and optionally what is stored: with nothing stored it builds a new
 * value, otherwise omitted fields keep the old one. The three kinds of demand share anyDemand and
 * add their own fields, and demandsOf picks the kinds a request contains. Nothing here writes to
 * the world; the callers check the results and assign them.
 */
import { codeOfChoice, keysOfLabels } from '@/core/customerFilters/choices';
import { ORIGIN } from '@/core/customerOrigins';
import { maintenance } from '@/core/utils/houseTables';
import type {
  CustomerInput,
  CustomRecord,
  NewHomeDemandInput,
  RentDemandInput,
  TradeDemandInput,
} from '@/services/customerRecords';
import { codeEntered, isAmount, nameEntered, textEntered, textRequired } from '../entered';
import {
  ANY,
  type AnyDemand,
  type Customer,
  type Demands,
  type NewHomeDemand,
  type Range,
  type RentDemand,
  type TradeDemand,
} from '../world/customers';
import { placeOf } from '../world/regions';

/** What a request leaves out keeps its value. */
const kept = <Sent, Stored>(sent: Sent | undefined, read: (sent: Sent) => Stored, stored: Stored) =>
  sent === undefined ? stored : read(sent);

/** Bounds read "300" or "3室"; an empty one is open. */
function boundOf(text: string | undefined, open: number) {
  // parseFloat stops at the first character that is not part of a number, so "3室" gives 3.
  const bound = Number.parseFloat(text ?? '');
  return isAmount(bound) ? bound : open;
}

function rangeOf(from: string | undefined, to: string | undefined, stored: Readonly<Range>): Range {
  // Stored bounds survive only if both are left out. With just a lower bound of 600 sent, the
  // upper one becomes open and does not keep its old value. The copy keeps demands from sharing
  // one array with each other or with ANY.
  if (from === undefined && to === undefined) return [...stored];
  const [lowest, highest] = [boundOf(from, ANY[0]), boundOf(to, ANY[1])];
  return lowest > highest ? [highest, lowest] : [lowest, highest];
}

/**
 * paymentMode is left out because it is text for a purchase but a code for a new home; each kind
 * reads its own.
 */
type Sent = Partial<Omit<TradeDemandInput, 'paymentMode'>>;

/**
 * A new demand starts with open ranges and empty lists. Trade areas come as one comma-separated
 * text: "a,b,a" gives a and b once each, and ids that placeOf does not know disappear. Building
 * ages have no default and stay undefined until they are sent.
 */
function anyDemand(sent: Sent, stored?: AnyDemand): AnyDemand {
  return {
    price: rangeOf(sent.priceFrom, sent.priceTo, stored?.price ?? ANY),
    area: rangeOf(sent.squareFrom, sent.squareTo, stored?.area ?? ANY),
    rooms: rangeOf(sent.roomsFrom, sent.roomsTo, stored?.rooms ?? ANY),
    tradeAreaIds: kept(
      sent.tradeId,
      (ids) => [...new Set(ids.split(','))].filter((id) => placeOf(id)),
      stored?.tradeAreaIds ?? [],
    ),
    decorations: kept(sent.decoration, (labels) => keysOfLabels('decoration', labels), stored?.decorations ?? []),
    floors: kept(sent.floor, (labels) => keysOfLabels('floor', labels), stored?.floors ?? []),
    faces: kept(sent.face, (labels) => keysOfLabels('face', labels), stored?.faces ?? []),
    buildingAges: kept(sent.bulidingAge, (labels) => keysOfLabels('bulidingAge', labels), stored?.buildingAges),
  };
}

/**
 * Two ways of keeping a value meet here. `kept` reads whatever is not undefined, so a choice that
 * is not recognised clears the stored code. The text fields use `??`, so null keeps the stored
 * text while an empty text replaces it.
 */
export const tradeDemand = (sent: Partial<TradeDemandInput>, stored?: TradeDemand): TradeDemand => ({
  ...anyDemand(sent, stored),
  purpose: kept(sent.purpose, (text) => codeOfChoice('purpose', text) ?? undefined, stored?.purpose),
  purchaseCycle: kept(sent.purchaseCycle, (code) => codeEntered(code) ?? undefined, stored?.purchaseCycle),
  usage: textEntered(sent.usage ?? stored?.usage),
  paymentMode: textEntered(sent.paymentMode ?? stored?.paymentMode),
  firstPay: rangeOf(sent.firstPayFrom, sent.firstPayTo, stored?.firstPay ?? ANY),
  monthlyPay: rangeOf(sent.monthReplayFrom, sent.monthReplayTo, stored?.monthlyPay ?? ANY),
});

/**
 * The code is the position in the payment table, so reordering that table would change the meaning
 * of stored demands. Text that is not in it gives undefined instead of -1.
 */
const rentPayment = (text: string) => {
  const code = maintenance.payment.indexOf(text);
  return code < 0 ? undefined : code;
};

export const rentDemand = (sent: Partial<RentDemandInput>, stored?: RentDemand): RentDemand => ({
  ...anyDemand(sent, stored),
  rentMode: kept(sent.rentMode, (text) => codeOfChoice('rentMode', text) ?? undefined, stored?.rentMode),
  paymentMode: kept(sent.paymentMode, rentPayment, stored?.paymentMode),
  rentTime: textEntered(sent.rentTime ?? stored?.rentTime),
  checkInDate: kept(sent.checkInTime, dayOf, stored?.checkInDate ?? ''),
});

/** "2026-3-5" is the 5th of March. */
const dayOf = (sent: string) =>
  textEntered(sent)
    .split('-')
    .map((part) => part.padStart(2, '0'))
    .join('-');

/**
 * paymentMode is taken out first, since the rest goes to anyDemand, whose input type has no such
 * field.
 */
export const newHomeDemand = (
  { paymentMode, ...sent }: Partial<NewHomeDemandInput>,
  stored?: NewHomeDemand,
): NewHomeDemand => ({
  ...anyDemand(sent, stored),
  purpose: kept(sent.propertyPurpose, (code) => codeEntered(code) ?? undefined, stored?.purpose),
  checkoutType: kept(sent.houseCheckoutType, (code) => codeEntered(code) ?? undefined, stored?.checkoutType),
  paymentMode: kept(paymentMode, (code) => codeEntered(code) ?? undefined, stored?.paymentMode),
  propertyType: kept(sent.propertyType, (code) => codeEntered(code) ?? undefined, stored?.propertyType),
});

/** The demands that a request names; the customer has no others. */
export function demandsOf(sent: CustomerInput, stored: Demands = {}): Demands {
  // A detail that is null or missing adds no key at all. That matters because the number of keys
  // decides whether a customer has any demand.
  const { tradeDetail, rentDetail, customNewHouseDetail } = sent;
  return {
    ...(tradeDetail && { 1: tradeDemand(tradeDetail, stored[1]) }),
    ...(rentDetail && { 2: rentDemand(rentDetail, stored[2]) }),
    ...(customNewHouseDetail && { 3: newHomeDemand(customNewHouseDetail, stored[3]) }),
  };
}

/**
 * Splitting an empty text yields one empty piece, which the filter removes. There is no fallback
 * to stored numbers: leaving out tel means none were given.
 */
export const phonesOf = ({ tel }: Partial<CustomRecord>) => [...new Set(textEntered(tel).split(','))].filter(Boolean);

/**
 * Kept as plain text under `more`, and copied from there into the reply. buyAptitude is handled
 * apart because it is a number or null.
 */
const MORE = [
  'customerAge',
  'marriageInfo',
  'customerHouseInfo',
  'loanRecord',
  'remark2',
  'customerSex',
  'customerTel',
] as const;

/**
 * Keeps the wishes between 1 and 3: 5 becomes 3, -2 becomes 1, and 0 or unreadable input becomes
 * 1.
 */
const starsOf = (sent: unknown) => Math.min(Math.max(Number(sent) || 1, 1), 3);

/** What the forms say about the person. His number, the day he came and his deals are not theirs to change. */
export function personOf(sent: Partial<CustomRecord>, stored?: Customer) {
  const text = (field: 'sex' | 'weChatNo' | 'remark', before = '') => textEntered(sent[field] ?? before);
  // A customer who came by linkage keeps his stored name whatever is sent; others need one. Any
  // sex but 女 is stored as 男, and a grade of 0 becomes 1. In `more`, the `in` tests separate a
  // field that was sent empty from one left out, which keeps its stored value.
  return {
    name:
      stored?.refId === ORIGIN.linkage
        ? stored.name
        : textRequired(nameEntered(sent.name ?? stored?.name), '请输入姓名'),
    sex: (text('sex', stored?.sex) === '女' ? '女' : '男') as Customer['sex'],
    phones: phonesOf(sent),
    weChatNo: text('weChatNo', stored?.weChatNo),
    wishes: starsOf(sent.customerWishes ?? stored?.wishes),
    grade: Number(sent.customGrade ?? stored?.grade) || 1,
    source: kept(sent.customerSource, (code) => codeEntered(code) ?? undefined, stored?.source),
    property: kept(sent.houseProperty, (code) => codeEntered(code) ?? undefined, stored?.property),
    decides: kept(sent.decisionMaker, (code) => code === 1, stored?.decides ?? false),
    remark: text('remark', stored?.remark),
    more: {
      ...stored?.more,
      ...('buyAptitude' in sent && { buyAptitude: sent.buyAptitude === null ? null : Number(sent.buyAptitude) }),
      ...Object.fromEntries(MORE.flatMap((field) => (field in sent ? [[field, textEntered(sent[field])]] : []))),
    },
  };
}
