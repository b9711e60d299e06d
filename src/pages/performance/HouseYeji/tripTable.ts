/*
 * Describes the columns of each kind and condition and fetches a page of rows for them.
 * getXingChen turns the sorted column's title into the server's field, picks the request by
 * condition, and reduces the differing replies to a name and a list of figures. The same columns
 * object names the fields to ask for and to read.
 */
import type { PagedListReply } from '@/core/paging/pageLoader';
import { homeApi } from '@/services/homeService';
import { LEVEL, newHomeScope, type Scope, tripScope } from '../parts/scope';

/** The columns of each condition: title and the field of its figures. */
type Columns = Record<string, string>;

const houseTrips: Columns = { 房: 'addCount', 客: 'customer', 带: 'take', 签约: 'signContract' };
const houseData: Columns = { 维护: 'maintain', 委托: 'delegate', 钥匙: 'keyCount', 实勘: 'survey', 语音: 'telFollow' };

export const kinds: { title: string; conditions: Record<string, Columns> }[] = [
  {
    title: '行程',
    conditions: {
      二手: houseTrips,
      租赁: houseTrips,
      客源: { 新增: 'addCount', 跟进: 'follow', 带看: 'take' },
    },
  },
  {
    title: '数据',
    conditions: {
      二手: houseData,
      租赁: houseData,
      新房: { 项目: 'reportNum', 带看: 'takeLookNum', 报单: 'subscribeNum' },
    },
  },
];

export interface TripRow {
  name: string;
  /** In the order of the columns. */
  figures: number[];
}

interface Asked {
  scope: Scope;
  condition: string;
  columns: Columns;
  sort: { column: string; isRising: boolean };
  page: number;
}

const SIZE = 20;

/**
 * By condition; 新房 is absent because its scope and its name fields differ, and getXingChen handles
 * it first.
 */
const requests = { 二手: homeApi.getTradeReport, 租赁: homeApi.getRentReport, 客源: homeApi.getCustomReport };

/** One page of what agents, groups or stores have done. */
export async function getXingChen({ scope, condition, columns, sort, page }: Asked): Promise<PagedListReply<TripRow>> {
  // Sorting by 带 in houseTrips, greatest first, gives col 'take' and sc 2.
  const order = { col: columns[sort.column], sc: sort.isRising ? 1 : 2, page, size: SIZE } as const;
  // Follows the order of columns, which the table's cells index into. A missing or non-numeric
  // field counts as 0.
  const figuresOf = (row: object) =>
    Object.values(columns).map((field) => Number((row as Record<string, unknown>)[field]) || 0);

  if (condition === '新房') {
    const reply = await homeApi.getNewReport({ ...order, ...newHomeScope(scope) });
    // Levels other than store and group fall back to 'username', written here without a capital N.
    const nameField = { [LEVEL.store]: 'storeName', [LEVEL.group]: 'groupName' }[scope.level] ?? 'username';
    const nameOf = (row: object) => String((row as Record<string, unknown>)[nameField] ?? '');
    return { ...reply, data: (reply?.data ?? []).map((row) => ({ name: nameOf(row), figures: figuresOf(row) })) };
  }
  // The cast holds just for the three keys of requests; another condition in kinds needs an entry
  // there or a branch above.
  const reply = await requests[condition as keyof typeof requests]({ ...order, ...tripScope(scope) });
  const isPerson = scope.level === LEVEL.agent || scope.level === LEVEL.named;
  const rows = (reply?.data ?? []).map((row) => ({
    name: (isPerson ? row.info?.userName : row.info?.groupName) || '-',
    figures: figuresOf(row),
  }));
  // data comes after the spread so that it replaces the raw rows, while the reply's other fields
  // pass through.
  return { ...reply, data: rows };
}
