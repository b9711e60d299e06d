import type { WheelValue } from '@/component/PQComponent/wheel/wheelData';
import { choiceOfCode, codeOfChoice, keysOfLabels, labelsOfKeys } from '@/core/customerFilters/choices';
import { customerFilterData } from '@/core/customerFilters/customerFilterData';
import { type Codes, codesOf } from '@/core/utils/labels';
import type {
  CustomerDetailRecord,
  NewHomeDemand,
  NewHomeDemandInput,
  RentDemand,
  RentDemandInput,
  TradeDemand,
  TradeDemandInput,
} from '@/services/customerRecords';

/** From and to as they were typed or picked; either may be empty. */
export type Range = readonly [from: string, to: string];

/** A row for a trade area: the place follows from its id. */
export interface TradeAreaRow {
  key: number;
  id: string;
  /** Picked, but it has no trade areas. */
  emptyDistrict?: string;
}

interface AnyForm {
  rooms: Range;
  decoration: number[];
  floor: number[];
  face: number[];
  places: TradeAreaRow[];
}

interface HouseForm extends AnyForm {
  price: Range;
  square: Range;
  paymentMode: string;
  bulidingAge: number[];
  city?: string;
}

export interface TradeForm extends HouseForm {
  purpose: string;
  usage: string;
  /** Its name. */
  purchaseCycle: string;
  firstPay: Range;
  monthReplay: Range;
}

export interface RentForm extends HouseForm {
  rentMode: string;
  rentTime: string;
  /** Year, month and day, as they came or were picked. */
  checkInTime: readonly WheelValue[];
}

/** With texts as they are picked, which go out as codes. */
export interface NewHomeForm extends AnyForm {
  houseCheckoutType: string;
  propertyType: string;
  paymentMode: string;
  propertyPurpose: string;
}

/** Under the keys of the demand types: 1 second-hand purchase, 2 rental, 3 new home. */
export interface DemandForms {
  1: TradeForm;
  2: RentForm;
  3: NewHomeForm;
}

const rangeOf = (text = ''): Range => {
  const [from = '', to = ''] = text.split('-');
  return [from, to];
};

/** There is always a row to pick a trade area on. */
export function rowsOf(tradeId?: Codes): TradeAreaRow[] {
  const ids = codesOf(tradeId);
  return (ids.length ? ids : ['']).map((id, key) => ({ key, id }));
}

type Choices = Partial<Pick<TradeDemand, 'decoration' | 'floor' | 'face' | 'tradeId'>>;

const choicesOf = ({ decoration, floor, face, tradeId }: Choices) => ({
  decoration: keysOfLabels('decoration', decoration),
  floor: keysOfLabels('floor', floor),
  face: keysOfLabels('face', face),
  places: rowsOf(tradeId),
});

const houseOf = (stored: Partial<TradeDemand | RentDemand>) => ({
  ...choicesOf(stored),
  price: rangeOf(stored.price),
  square: rangeOf(stored.square),
  rooms: rangeOf(stored.roomInfo),
  paymentMode: stored.paymentMode ?? '',
  bulidingAge: keysOfLabels('bulidingAge', stored.bulidingAge),
  city: stored.city,
});

const { purchaseCycleData } = customerFilterData;

export const tradeForm = (stored: Partial<TradeDemand> = {}): TradeForm => ({
  ...houseOf(stored),
  purpose: stored.purpose ?? '',
  usage: stored.usage ?? '',
  purchaseCycle: purchaseCycleData.value.find(({ value }) => value === stored.purchaseCycle)?.name ?? '',
  firstPay: rangeOf(stored.firstPay),
  monthReplay: rangeOf(stored.monthReplay),
});

export const rentForm = (stored: Partial<RentDemand> = {}): RentForm => ({
  ...houseOf(stored),
  rentMode: stored.rentMode ?? '',
  rentTime: stored.rentTime ?? '',
  checkInTime: (stored.checkInTime ?? '').split('-').filter(Boolean),
});

const roomText = (count?: string) => (count ? `${count}室` : '');

export const newHomeForm = (stored: Partial<NewHomeDemand> = {}): NewHomeForm => ({
  ...choicesOf(stored),
  rooms: [roomText(stored.roomsFrom), roomText(stored.roomsTo)],
  houseCheckoutType: choiceOfCode('roomType', stored.houseCheckoutType),
  propertyType: choiceOfCode('usages', stored.propertyType),
  paymentMode: choiceOfCode('paymentMode', stored.paymentMode),
  propertyPurpose: choiceOfCode('purpose', stored.propertyPurpose),
});

/** The demands of a stored customer as the forms show them, empty ones for a new customer. */
export const demandForms = (stored?: CustomerDetailRecord): DemandForms => ({
  1: tradeForm(stored?.tradeDetail ?? {}),
  2: rentForm(stored?.rentDetail ?? {}),
  3: newHomeForm(stored?.customNewhouseDetailVO ?? {}),
});

const isOpen = (range: Range) => range.some((end) => !end);

/** What a purchase or a rent still lacks, in the words the user reads. */
export function missingIn(form: TradeForm | RentForm, findPlaces: FindPlaces) {
  if ('purpose' in form && !form.purpose) return '请选择购房目的';
  if ('rentMode' in form && !form.rentMode) return '请选择租赁方式';
  if (isOpen(form.price)) return '请填写心理价位';
  if (isOpen(form.square)) return '请填写面积';
  if (isOpen(form.rooms)) return '请选择居室';
  if (!findPlaces(form.places).length) return '请选择商圈';
  if ('checkInTime' in form && !form.checkInTime.length) return '请选择入住日期';
}

/** The smaller number first, whether or not the typing had ended. */
const inOrder = ([from, to]: Range): Range =>
  from && to && Number.parseFloat(from) > Number.parseFloat(to) ? [to, from] : [from, to];

/** A trade area with the names that go out beside its id. */
interface NamedPlace {
  id: string;
  name: string;
  districtName: string;
}

/** The places that the rows name; needs the city's districts. */
export type FindPlaces = (rows: readonly TradeAreaRow[]) => NamedPlace[];

const joined = (places: NamedPlace[], field: keyof NamedPlace) => places.map((place) => place[field]).join(',');

function anyInput(form: AnyForm, places: NamedPlace[]) {
  return {
    decoration: labelsOfKeys('decoration', form.decoration),
    floor: labelsOfKeys('floor', form.floor),
    face: labelsOfKeys('face', form.face),
    tradeId: joined(places, 'id'),
    areaInfo: joined(places, 'districtName'),
  };
}

function houseInput(form: HouseForm, places: NamedPlace[]) {
  const [priceFrom, priceTo] = inOrder(form.price);
  const [squareFrom, squareTo] = inOrder(form.square);
  const [roomsFrom, roomsTo] = inOrder(form.rooms);
  return {
    ...anyInput(form, places),
    priceFrom,
    priceTo,
    squareFrom,
    squareTo,
    roomsFrom,
    roomsTo,
    roomInfo: `${roomsFrom}-${roomsTo}`,
    paymentMode: form.paymentMode,
    bulidingAge: labelsOfKeys('bulidingAge', form.bulidingAge),
    tradeInfo: joined(places, 'name'),
    city: form.city,
  };
}

export function tradeInput(form: TradeForm, findPlaces: FindPlaces): TradeDemandInput {
  const [firstPayFrom, firstPayTo] = inOrder(form.firstPay);
  const [monthReplayFrom, monthReplayTo] = inOrder(form.monthReplay);
  return {
    ...houseInput(form, findPlaces(form.places)),
    purpose: form.purpose,
    usage: form.usage,
    purchaseCycle: purchaseCycleData.value.find(({ name }) => name === form.purchaseCycle)?.value ?? null,
    firstPayFrom,
    firstPayTo,
    monthReplayFrom,
    monthReplayTo,
  };
}

export const rentInput = (form: RentForm, findPlaces: FindPlaces): RentDemandInput => ({
  ...houseInput(form, findPlaces(form.places)),
  rentMode: form.rentMode,
  rentTime: form.rentTime,
  checkInTime: form.checkInTime.join('-'),
});

export function newHomeInput(form: NewHomeForm, findPlaces: FindPlaces): NewHomeDemandInput {
  const places = findPlaces(form.places);
  const [roomsFrom, roomsTo] = inOrder(form.rooms).map((text) => text.slice(0, 1));
  return {
    ...anyInput(form, places),
    roomsFrom,
    roomsTo,
    trade: joined(places, 'name'),
    houseCheckoutType: codeOfChoice('roomType', form.houseCheckoutType),
    propertyType: codeOfChoice('usages', form.propertyType),
    paymentMode: codeOfChoice('paymentMode', form.paymentMode),
    propertyPurpose: codeOfChoice('purpose', form.propertyPurpose),
  };
}
