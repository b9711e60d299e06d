/*
 * Names the codes of new-home projects and formats their room counts. The labels come from
 * `namedBy` or `namedByNumber`, which differ in whether a numeric text counts as a code.
 */
import { type Codes, codesOf, namedBy, namedByNumber } from './labels';

/**
 * Type 7 is left out because the two functions that use this table word it differently; each adds
 * its own.
 */
const PROJECT_TYPES = {
  1: '住宅',
  2: '别墅',
  3: '写字楼',
  4: '商铺',
  5: '商住',
  6: '底商',
  8: '酒店式公寓',
  9: '车库',
  10: '工业厂房',
  11: '平房',
};

export const newHouseKeeperTypeString = namedBy({ ...PROJECT_TYPES, 7: '商业办公室' }, '暂无');

/**
 * Here 0 gives 暂无, while a missing code or a text such as "1" gives 暂无数据.
 */
export const returnhousekeeperType = namedByNumber({ 0: '暂无', ...PROJECT_TYPES, 7: '商业办公楼' });

export const returnAdvanceReportedTime = namedBy([
  '待定',
  '提前1小时 ',
  '提前2小时',
  '提前3小时',
  '提前4小时 ',
  '提前5小时',
  '提前6小时',
  '提前7小时及以上',
]);

export const returnsaleStatus = namedBy(['待售', '在售', '售罄'], '暂无');

export const returnBuildstatus = namedBy({ 1: '即将开盘', 2: '排卡中', 3: '在售', 4: '售罄' }, '暂无');

export const returnbuildingType = namedBy(
  { 1: '板楼', 2: '塔楼', 3: '板塔结合', 4: '独栋', 5: '双拼', 6: '联排', 7: '叠拼' },
  '暂无',
);

export const returnpropertyFixedYear = namedBy({ 1: '40年', 2: '50年', 3: '70年' }, '暂无');

export const returndeveloperCheck = namedBy(['不查重', '报备时查重', '到访时查重']);

export const returnBrandType = namedBy({ 11: '如择房产', 12: '千筑地产', 13: '欧睦不动产' });

/** The room counts of a project: "2/3/4室". */
export function showRoomsStr(rooms?: Codes) {
  // The text "2,3,4" gives "2/3/4室"; with no counts the result is empty, which lets
  // `showRoomsStres` put its fallback there.
  const counts = codesOf(rooms);
  return counts.length ? `${counts.join('/')}室` : '';
}

export const showRoomsStres = (rooms?: Codes) => showRoomsStr(rooms) || '暂无数据';
