/*
 * Gives the house lists their fixed choices: filter options, role codes and the ready-made labels
 * above the lists. Small builders turn short rows into option lists once, when the module loads,
 * and importers share those same objects, so a change made in place would show for all of them.
 * The options are plain data and apply nothing themselves; only the labels hold logic, as
 * predicates run on one house at a time. Trade and rent have separate entries where their codes
 * differ, as with the survey role, 6 for trade and 5 for rent.
 */
import { DAY, HOUSE_TAG, type House, type HouseKind, type HouseRole } from './houses';

/**
 * T is inferred from the rows of each call, so a list may carry its codes as status, value, tag or
 * a pair of range ends. The name need not match the key in houseListFilterEnum: three lists there
 * are all called surveyStatus.
 */
const list = <T extends { name: string }>(name: string, nameCN: string, value: T[]) => ({ name, nameCN, value });

/** Ranges are texts of digits, as they are typed; an open end is empty. */
const ranges = <F extends string>(field: F, rows: [name: string, start: string, end: string][]) =>
  rows.map(
    ([name, start, end]) =>
      ({ name, [`${field}Start`]: start, [`${field}End`]: end }) as { name: string } & Record<
        `${F}Start` | `${F}End`,
        string
      >,
  );

/**
 * Counted in units of 万, unlike the rent rows below, which are in single yuan. Neighbouring rows
 * share a bound, so a price of exactly 150 touches two of them, and the rows do not say which one
 * takes it. Both priceData and newPriceData are built from these rows.
 */
const prices: [string, string, string][] = [
  ['100万以下', '0', '100'],
  ['100-150万', '100', '150'],
  ['150-200万', '150', '200'],
  ['200-250万', '200', '250'],
  ['250-300万', '250', '300'],
  ['300-500万', '300', '500'],
  ['500-1000万', '500', '1000'],
  ['1000万以上', '1000', ''],
];

/**
 * The short list on its own, and also the start of the longer one, so codes 0 and 1 mean the same
 * in both.
 */
const surveyBooking = [
  { name: '可预约', status: 0 },
  { name: '不可预约', status: 1 },
];
/**
 * Second-hand and rented houses both use this one array; a status added here appears in both
 * filters.
 */
const survey = [...surveyBooking, { name: '已实勘', status: 2 }, { name: '未实勘', status: 3 }];

/**
 * The order here is the order of the options, for rent as well, since filtering and mapping keep
 * it.
 */
const tags: [number, string][] = [
  [HOUSE_TAG.unique, '唯一'],
  [HOUSE_TAG.fiveYears, '满五'],
  [HOUSE_TAG.twoYears, '满二'],
  [HOUSE_TAG.school, '学区房'],
  [HOUSE_TAG.fresh, '新上房源'],
  [HOUSE_TAG.parking, '带车位'],
  [HOUSE_TAG.key, '钥匙房'],
  [HOUSE_TAG.recommended, '店长力荐'],
  [HOUSE_TAG.vr, 'VR房'],
  [HOUSE_TAG.linkage, '全员联动'],
  [HOUSE_TAG.metro, '近地铁'],
  [HOUSE_TAG.video, '视频房'],
];
/**
 * Left out of the rent options, which leaves eight of the twelve tags. The type is number[]
 * because includes is given the plain number from a row of tags.
 */
const onlyForSale: number[] = [HOUSE_TAG.unique, HOUSE_TAG.fiveYears, HOUSE_TAG.twoYears, HOUSE_TAG.school];
/**
 * Swaps each pair into an object whose code is called tag, so [HOUSE_TAG.key, '钥匙房'] becomes {
 * name: '钥匙房', tag: HOUSE_TAG.key }.
 */
const tagOptions = (codes: [number, string][]) => codes.map(([tag, name]) => ({ name, tag }));

/** The options of every filter of the house lists. */
export const houseListFilterEnum = {
  sourceStatusData: list('sourceStatus', '状态', [
    { name: '全部房源', status: 0 },
    { name: '成交房源', status: 1 },
  ]),
  decorateType: list('decorateType', '装修', [
    { name: '简装', value: 0 },
    { name: '毛坯', value: 1 },
    { name: '精装', value: 2 },
  ]),
  viewOutSide: list('viewOutSide', '外网呈现', [
    { name: '全部', status: null },
    { name: '外网呈现', status: 1 },
    { name: '非外网呈现', status: 0 },
  ]),
  surveyStatus: list('surveyStatus', '实勘', surveyBooking),
  surveyStatusForPreOwned: list('surveyStatus', '实勘', survey),
  surveyStatusForRent: list('surveyStatus', '实勘', survey),
  HousingUse: list('HousingUse', '房屋用途', [
    { name: '住宅', status: 1 },
    { name: '商用', status: 5 },
  ]),
  // 0 would mean "no filter", so a house on the market is asked for by 4
  HouseStatus: list('HouseStatus', '房源状态', [
    { name: '有效', status: 4 },
    { name: '签约中', status: 3 },
  ]),
  roleHouseRange: list<{ name: string; value: boolean }>('roleHouseRange', '范围', [
    { name: '不限', value: false },
    { name: '本组角色房源', value: true },
  ]),
  followHouseType: list('followHouseType', '关注', [
    { name: '关注房源', value: 1 },
    { name: '关注小区', value: 2 },
  ]),
  followEstate: list('followEstate', '关注', [{ name: '已关注', status: true }]),
  tagFilterData: list('tagStatus', '标签', tagOptions(tags)),
  rentTagFilterData: list('tagStatus', '标签', tagOptions(tags.filter(([tag]) => !onlyForSale.includes(tag)))),
  priceData: list('price', '价格', ranges('price', prices)),
  rentPriceData: list(
    'rentPrice',
    '租金',
    ranges('price', [
      ['3千元以下', '0', '3000'],
      ['3千-4千元', '3000', '4000'],
      ['4千-5千元', '4000', '5000'],
      ['5千-6千元', '5000', '6000'],
      ['6千-7千元', '6000', '7000'],
      ['7千-8千元', '7000', '8000'],
      ['8千-1万元', '8000', '10000'],
      ['1万元以上', '10000', ''],
    ]),
  ),
  newPriceData: list('newPrice', '总价', ranges('price', prices)),
  areaData: list(
    'area',
    '面积',
    ranges('area', [
      ['50m²以下', '0', '50'],
      ['50-70m²', '50', '70'],
      ['70-90m²', '70', '90'],
      ['90-110m²', '90', '110'],
      ['110-130m²', '110', '130'],
      ['130-150m²', '130', '150'],
      ['150-200m²', '150', '200'],
      ['200m²以上', '200', ''],
    ]),
  ),
  roomsData: list(
    'rooms',
    '户型',
    ranges('room', [
      ['1室', '1', '1'],
      ['2室', '2', '2'],
      ['3室', '3', '3'],
      ['4室', '4', '4'],
      ['5室以上', '5', ''],
    ]),
  ),
  newRoomsData: list(
    'rooms',
    '户型',
    ranges('room', [
      ['1室', '1', '1'],
      ['2室', '2', '2'],
      ['3室', '3', '3'],
      ['4室', '4', '4'],
      ['5室', '5', ''],
      ['6室及以上', '6', ''],
    ]),
  ),
  rentType: list('rentType', '类型', [
    { name: '整租', status: 1 },
    { name: '合租', status: 2 },
  ]),
  newSourceStatusData: list('sourceStatus', '状态', [
    { name: '即将开盘', status: 1 },
    { name: '排卡中', status: 2 },
    { name: '在售', status: 3 },
    { name: '售罄', status: 4 },
  ]),
  newShowType: list('showType', '呈现', [
    { name: '外网呈现', status: true },
    { name: '非外网呈现', status: false },
  ]),
  newHouseDirectSigning: list('directSigning', '直签', [
    { name: '直签楼盘', value: 1 },
    { name: '非直签楼盘', value: 0 },
  ]),
};

/** Codes under which the parts people play for a house are asked for. */
export const houseRoles: Record<HouseKind, { role: HouseRole; roleType: number; roleName: string }[]> = {
  trade: [
    { role: 'discoverer', roleType: 0, roleName: '录入人' },
    { role: 'maintainer', roleType: 1, roleName: '维护人' },
    { role: 'survey', roleType: 6, roleName: '实勘人' },
    { role: 'key', roleType: 4, roleName: '钥匙人' },
    { role: 'entrust', roleType: 2, roleName: '委托人' },
    { role: 'vip', roleType: 3, roleName: 'VIP服务人' },
  ],
  rent: [
    { role: 'discoverer', roleType: 0, roleName: '录入人' },
    { role: 'maintainer', roleType: 1, roleName: '维护人' },
    { role: 'survey', roleType: 5, roleName: '实勘人' },
    { role: 'key', roleType: 4, roleName: '钥匙人' },
    { role: 'entrust', roleType: 2, roleName: '委托人' },
  ],
};

/**
 * Ids do not overlap between the two kinds (1 to 5 for trade, 11 to 14 for rent), so an id alone
 * tells which label is meant.
 */
interface FeatureLabel {
  id: string;
  title: string;
  /**
   * The caller passes the time, so a whole list can be measured against one moment. With it a
   * house exactly seven days old is no longer new, as the test is a strict less-than. A house
   * without lastPrice counts as 0 there and so never as reduced.
   */
  fits: (house: House, now: number) => boolean;
}

/**
 * Returns a predicate that takes only the house, so it can stand directly as fits and ignore the
 * time. Where two tags are required, both predicates are called on the same house.
 */
const has = (tag: number) => (house: House) => house.tags.includes(tag);

/** The labels above the house lists, each a ready-made choice. */
export const featureLabels: Record<HouseKind, FeatureLabel[]> = {
  trade: [
    { id: '1', title: '降价急售', fits: (house) => (house.lastPrice ?? 0) > house.price },
    { id: '2', title: '满五唯一', fits: (house) => has(HOUSE_TAG.fiveYears)(house) && has(HOUSE_TAG.unique)(house) },
    { id: '3', title: '近地铁', fits: has(HOUSE_TAG.metro) },
    { id: '4', title: '一周新上', fits: (house, now) => now - house.createdAt < 7 * DAY },
    { id: '5', title: '学区房', fits: has(HOUSE_TAG.school) },
  ],
  rent: [
    { id: '11', title: '拎包入住', fits: (house) => house.decoration === 2 },
    { id: '12', title: '近地铁', fits: has(HOUSE_TAG.metro) },
    { id: '13', title: '随时可看', fits: has(HOUSE_TAG.anytime) },
    { id: '14', title: '一周新上', fits: (house, now) => now - house.createdAt < 7 * DAY },
  ],
};
