/*
 * Defines the choices of the data bank's lists and turns a query into a request. The key types
 * derive from the arrays, so a new entry widens them too.
 */
import type { DataDiskRequest } from '@/services/dataDiskService';

export const pools = [
  { key: 'store', title: '门店资料盘', poolType: 1 },
  { key: 'region', title: '区域资料盘', poolType: 2 },
] as const;

export const houseTypes = [
  { key: 'pre', title: '二手' },
  { key: 'rent', title: '租赁' },
] as const;

export type DiskDataType = (typeof pools)[number]['key'];
export type DiskHouseType = (typeof houseTypes)[number]['key'];

export const sortOptions = [{ value: '默认排序' }, { key: 'CreateTime', value: '掉落时间' }];

/** What the sort button says while a sort applies. */
export const sortName = ({ orderByType, orderByOrder }: DiskQuery) => {
  // Sorting by CreateTime with "asc" gives "掉落时间↑", other orders get "↓". Without a sort the
  // result is undefined.
  const name = orderByType && sortOptions.find(({ key }) => key === orderByType)?.value;
  return name && name + (orderByOrder === 'asc' ? '↑' : '↓');
};

/**
 * The query holds value, the request sends types: 5 becomes [5, 6].
 */
export const houseStatuses = [
  { value: 1, label: '暂缓出售', types: [1] },
  { value: 2, label: '他售', types: [2] },
  { value: 3, label: '无效房源', types: [3] },
  { value: 4, label: '举报房源', types: [4] },
  { value: 5, label: '超期未举证', types: [5, 6] },
];

/** What applies to one of the four lists. */
export interface DiskQuery {
  searchText: string;
  orderByType?: string;
  orderByOrder?: 'asc' | 'desc';
  houseStatus?: number;
}

/**
 * Without a status, type is null; without a sort, orderBy is left out. Sorting by CreateTime with
 * "desc" sends seq 1, otherwise 0.
 */
export function diskRequest(pool: DiskDataType, query: DiskQuery, page: number): DataDiskRequest {
  const { searchText, orderByType, orderByOrder, houseStatus } = query;
  return {
    page,
    size: 10,
    poolType: pool === 'store' ? 1 : 2,
    fullSearchValue: searchText,
    type: houseStatuses.find(({ value }) => value === houseStatus)?.types ?? null,
    ...(orderByType && { orderBy: [{ name: orderByType, seq: orderByOrder === 'desc' ? 1 : 0 }] }),
  };
}
