/*
 * Fetches suggestions for typed words and turns a row into the texts that are shown. New homes
 * come from houseApi, the other two kinds from estateApi, and both replies are read as one row
 * type. As everything but the id is optional there, the functions below choose the fields by kind
 * and fill in for missing ones.
 */
import type { PagedListReply } from '@/core/paging/pageLoader';
import { estateApi } from '@/services/estateService';
import { houseApi } from '@/services/houseService';

/** A community, or for new homes a project. */
export interface Suggestion {
  id: string;
  name?: string;
  newHouseName?: string;
  countryName?: string;
  tradeName?: string;
  tradeAveragePrice?: number;
  rentAveragePrice?: number;
  tradeHouseNum?: number;
  rentHouseNum?: number;
  projectAddressName?: string;
  tradeAreaName?: string;
  salePrice?: number | null;
}

/** 1 second-hand, 2 rental, 3 new homes. */
export type HouseKindNumber = 1 | 2 | 3;

const SIZE = 20;

/**
 * The cast is not checked at run time: a field that a reply lacks shows up as a placeholder, not
 * as an error.
 */
export const suggest = (kind: HouseKindNumber, keywords: string, page: number) =>
  (kind === 3
    ? houseApi.getESHouseList({ page, size: SIZE, searchText: keywords, isShowOutSide: true }, 'newRes')
    : estateApi.searchEstateName({ page, size: SIZE, estateName: keywords })) as Promise<PagedListReply<Suggestion>>;

/**
 * Passes over null and undefined but not over an empty name.
 */
export const nameOf = ({ name, newHouseName }: Suggestion) => name ?? newHouseName ?? '-';

/**
 * Missing parts leave no stray dash: 'A' and undefined give 'A', and nothing at all gives ''.
 */
const joined = (...names: (string | undefined)[]) => names.filter(Boolean).join('-');

/** From ten thousand on in 万, cut to two decimals. */
function averagePrice(price: number | undefined, unit: string) {
  // A price of 0 counts as not known, too.
  if (!price) return '价格待定';
  // 15,999 / 100 is 159.99, cut to 159, which gives 1.59万; rounding would have shown 1.6万. 30,000
  // gives 3万 without decimals.
  return price < 10_000 ? `${price}${unit}` : `${Math.floor(price / 100) / 100}万${unit}`;
}

export function detailsOf(row: Suggestion, kind: HouseKindNumber) {
  // New homes keep the full figure, so 21,000 is shown as 21000元/m² and not in 万.
  if (kind === 3) {
    const price = row.salePrice ? `${row.salePrice}元/m²` : '价格待定';
    return { place: joined(row.projectAddressName, row.tradeAreaName), price, count: '' };
  }
  const isTrade = kind === 1;
  return {
    place: joined(row.countryName, row.tradeName),
    price: isTrade ? averagePrice(row.tradeAveragePrice, '元/m²') : averagePrice(row.rentAveragePrice, '元/月'),
    count: `${(isTrade ? row.tradeHouseNum : row.rentHouseNum) || 0}套`,
  };
}

/** A long name is cut with an ellipsis. */
export const cut = (text: string, length: number) => {
  // Spaces at the ends do not count towards the length. The ellipsis comes on top of it, so a cut
  // name is one character longer than `length`.
  const trimmed = text.trim();
  return trimmed.length > length ? `${trimmed.slice(0, length)}…` : trimmed;
};
