import { checkIsEmptyString } from './text';

type Bound = string | number | null | undefined;

/** The chip of a range without a name of its own. */
export function formatFilterTagsText(start: Bound, end: Bound, unit: string) {
  if (checkIsEmptyString(start)) return checkIsEmptyString(end) ? '不限' : `${end}${unit}以下`;
  if (checkIsEmptyString(end)) return `${start}${unit}以上`;
  return String(start) === String(end) ? `${start}${unit}` : `${start}-${end}${unit}`;
}

const SORT_KEYS: Readonly<Record<string, string>> = {
  room: '户型',
  area: '面积',
  saleprice: '总价',
  cellprice: '单价',
  rentprice: '租金',
  score: '评分',
  createtime: '挂牌',
};

/** The sort a list is in: "总价↓"; empty while it has none. */
export function returnOrderType(key?: string | null, order?: string | null) {
  const name = SORT_KEYS[(key ?? '').toLowerCase()];
  if (!name) return '';
  return name + (order === 'asc' ? '↑' : order === 'desc' ? '↓' : '');
}
