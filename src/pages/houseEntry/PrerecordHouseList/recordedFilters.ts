/*
 * Defines what the two tabs can be filtered and sorted by, and translates the chosen fields for
 * the chips and the server. A tab's `sections` and `sorts` describe the choices; a `FilterFields`
 * object holds what applies. `tagsOf` reads that object into ordered chips, `withoutTag` gives a
 * copy with one chip's fields changed, and `recordedRequest` maps it to a page request. None of
 * these changes the object it is given, so callers can compare by reference.
 */
import { type ChipSources, chipsOf, type FilterTag, withoutChip } from '@/core/houseFilters/chips';
import {
  area,
  type FilterFields,
  type FilterLists,
  type FilterSection,
  price,
  rent,
  rooms,
} from '@/core/houseFilters/sections';
import type { PreInputListRequest } from '@/services/prerecordHouseService';
import { HOUSE_SORTS } from '@/store/slices/houseListReducer';

export const gridConnectionStatusData = {
  name: 'gridConnectionStatus',
  nameCN: '并网状态',
  value: [
    { name: '待并网', status: 0 },
    { name: '并网中', status: 1 },
    { name: '并网完成', status: 2 },
  ],
};

/**
 * The null of 全部 means no restriction: it matches `neutral` in the section below and goes to the
 * server as a null `mergeResult`.
 */
export const houseStatusData = {
  name: 'houseStatus',
  nameCN: '房源状态',
  value: [
    { name: '全部', status: null },
    { name: '唯一房源', status: 1 },
    { name: '重复房源', status: 2 },
    { name: '待审核房源', status: 3 },
    { name: '无效房源', status: 4 },
  ],
};

export type RecordedTab = 'pre' | 'rent';

/**
 * `list` names a property of the `lists` object that the page assembles, and `by` the property of
 * an entry whose value is applied. `applied` is the field that `recordedRequest` and `TAG_ORDER`
 * read, so a renaming must reach them too.
 */
const common: FilterSection[] = [
  {
    type: 'position',
    list: 'gridConnectionStatusData',
    pick: 'GridConnectionStatuShow',
    applied: 'GridConnectionStatu',
    by: 'status',
    neutral: null,
  },
  {
    type: 'position',
    list: 'houseStatusData',
    pick: 'HouseStatusShow',
    applied: 'HouseStatus',
    by: 'status',
    neutral: null,
  },
  rooms,
];

/**
 * The default entry has no `key`, which stands for no sort. The `score` sort is left out of what
 * these lists offer.
 */
const sortsOf = (kind: 'preOwned' | 'rent') => [
  { value: '默认排序' },
  ...HOUSE_SORTS[kind].filter(([key]) => key !== 'score').map(([key, value]) => ({ key, value })),
];

interface Tab {
  key: RecordedTab;
  title: string;
  type: 1 | 2;
  sections: FilterSection[];
  sorts: { key?: string; value: string }[];
}

/** The two lists of houses recorded in advance, each with filters and a sort of its own. */
export const recordedTabs: readonly Tab[] = [
  { key: 'pre', title: '二手', type: 1, sections: [...common, price, area], sorts: sortsOf('preOwned') },
  { key: 'rent', title: '租赁', type: 2, sections: [...common, rent, area], sorts: sortsOf('rent') },
];

/**
 * Holds no sort and no search text, so resetting to it clears those as well. It is shared by both
 * tabs and must not be mutated.
 */
export const unfiltered: FilterFields = { GridConnectionStatu: null, HouseStatus: null };

const sourcesOf = ({ sections, sorts }: Tab, lists: FilterLists): ChipSources => ({
  sections,
  lists,
  districts: [],
  sortOptions: sorts,
});

const TAG_ORDER = ['SearchTextUsed', 'OrderByType', 'GridConnectionStatu', 'HouseStatus', 'AreaStart', 'PriceStart'];
/**
 * A key that is not in the list gets place 6, one past the last, where `indexOf` alone would give
 * -1 and put it first. Such chips keep their relative order because the sort is stable.
 */
const placeOf = ({ key }: FilterTag) => (TAG_ORDER.includes(key) ? TAG_ORDER.indexOf(key) : TAG_ORDER.length);

export const tagsOf = (tab: Tab, fields: FilterFields, lists: FilterLists) =>
  chipsOf(fields, sourcesOf(tab, lists)).sort((one, other) => placeOf(one) - placeOf(other));

export const withoutTag = ({ sections }: Tab, fields: FilterFields, tag: FilterTag): FilterFields => ({
  ...fields,
  ...Object.fromEntries(withoutChip(tag, fields, sections)),
});

/**
 * Sends missing values as null, and `??` keeps a 0: 待并网 goes out as status 0 and not as
 * unrestricted. Without a sort type `orderBy` is left out altogether.
 */
export function recordedRequest({ type }: Tab, fields: FilterFields, page: number): PreInputListRequest {
  const number = (field: string) => (fields[field] ?? null) as number | null;
  // Range ends are read from the field with `Filter` appended: `PriceStart` comes from
  // `PriceStartFilter`, not from the plain field that the chips are ordered by.
  const bound = (field: string) => (fields[`${field}Filter`] ?? null) as string | null;
  return {
    type,
    page,
    size: 10,
    searchText: String(fields.SearchTextUsed ?? ''),
    status: number('GridConnectionStatu'),
    mergeResult: number('HouseStatus'),
    roomStart: bound('RoomStart'),
    roomEnd: bound('RoomEnd'),
    priceStart: bound('PriceStart'),
    priceEnd: bound('PriceEnd'),
    areaStart: bound('AreaStart'),
    areaEnd: bound('AreaEnd'),
    ...(Boolean(fields.OrderByType) && {
      orderBy: { type: String(fields.OrderByType), order: String(fields.OrderByOrder) },
    }),
  };
}
