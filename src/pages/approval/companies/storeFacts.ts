/*
 * Turns a store record into label and text pairs for display. Joined values drop their empty parts
 * first, so a lone start date carries no stray 至.
 */
import type { Fact } from '@/component/shared/approval/FactGroup';
import type { StoreRecord } from '@/services/expansionService';

type Part = string | number | null | undefined;

/** What there is of them, or "-". */
const joined = (parts: Part[], separator = '') => parts.filter(Boolean).join(separator) || '-';
/**
 * Zero, null, undefined and text that is no number all become "-", since Number gives 0 or NaN for
 * them; 85 with m² becomes 85m².
 */
const measured = (value: Part, unit: string) => (Number(value) ? `${value}${unit}` : '-');

export const companyFacts = (store: StoreRecord): Fact[] => [
  ['公司名称：', store.companyName || '-'],
  ['公司法人：', store.legalPerson || '-'],
  ['地址：', joined([store.companyProvinceName, store.companyCityName, store.companyAddress])],
];

export const storeFacts = (store: StoreRecord): Fact[] => [
  ['门店名称：', store.name || '-'],
  ['门店面积：', measured(store.area, 'm²')],
  ['门店年限：', joined([store.signDateStart, store.signDateEnd], '至')],
  ['门店租金：', measured(store.annualRent, '万元/年')],
  ['区：', store.countryName || '-'],
  ['商圈：', store.tradeName],
  ['具体地址：', joined([store.cityName, store.countryName, store.address])],
  ['门店经纬度：', joined([store.gcjLongitude, store.gcjLatitude], ',')],
];
