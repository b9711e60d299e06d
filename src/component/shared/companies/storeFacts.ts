/*
 * Turns a partly filled store record into pairs of label and text, one list for the company and
 * one for the shop itself. Both lists pass the same `reading` down to the helpers, so the caller
 * settles in one place how a gap is written. Plain texts fall back on their own.
 */
import type { StoreRecord } from '@/services/expansionService';
import type { Fact } from '../approval/FactGroup';

type Store = Partial<StoreRecord>;
type Part = string | number | null | undefined;

/** How a page writes what nobody has entered. Where `knowsZero` is not set, 0 is nothing either. */
interface Reading {
  missing: string;
  knowsZero?: boolean;
}

const short: Reading = { missing: '-' };

/**
 * Gaps go before the join, so a lone start date stands without "至"; only when no part is left does
 * `missing` appear.
 */
const joined = (parts: Part[], { missing }: Reading, separator = '') =>
  parts.filter(Boolean).join(separator) || missing;
/**
 * Null and text that is no number read as missing. An area of 0 gives "0m²" with `knowsZero`, else
 * "-".
 */
const measured = (value: Part, unit: string, { missing, knowsZero }: Reading) =>
  Number(value) || (knowsZero && String(value) === '0') ? `${value}${unit}` : missing;

export const companyFacts = (store: Store, reading = short): Fact[] => [
  ['公司名称：', store.companyName || reading.missing],
  ['公司法人：', store.legalPerson || reading.missing],
  ['地址：', joined([store.companyProvinceName, store.companyCityName, store.companyAddress], reading)],
];

export const storeFacts = (store: Store, reading = short): Fact[] => [
  ['门店名称：', store.name || reading.missing],
  ['门店面积：', measured(store.area, 'm²', reading)],
  ['门店年限：', joined([store.signDateStart, store.signDateEnd], reading, '至')],
  ['门店租金：', measured(store.annualRent, '万元/年', reading)],
  ['区：', store.countryName || reading.missing],
  ['商圈：', store.tradeName || reading.missing],
  ['具体地址：', joined([store.cityName, store.countryName, store.address], reading)],
  ['门店经纬度：', joined([store.gcjLongitude, store.gcjLatitude], reading, ',')],
];
