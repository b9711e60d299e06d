/*
 * Builds the choices of the app's pickers from the shared label tables and the customer filter
 * data. The single-choice lists in `SELECTLIST` hold bare texts, so an answer is known only by its
 * position, and adding, removing or moving a text changes what the later positions mean. The
 * multiple-choice lists in `MULSELECTLIST` carry the code beside each text instead. Both objects
 * are built once, when the module loads, and are shared by everything that imports them, so a list
 * put into `SELECTLIST` later is seen by every reader.
 */
import { customerFilterData } from './customerFilters/customerFilterData';
import {
  appliances,
  customerGrades,
  houseUsages,
  maintenance,
  orientations,
  propertyTypes,
  purchasePurposes,
  usageCategories,
} from './utils/houseTables';
import type { Labels } from './utils/labels';

/** A list that begins with no choice: the code of an answer is its position minus one. */
const optional = (labels: Labels) => ['请选择', ...Object.values(labels)];

/**
 * Keeps the order of the filter data and puts no "请选择" in front, so position 0 is already a real
 * choice, unlike in the lists made by `optional`.
 */
const namesOf = ({ value }: { value: { name: string }[] }) => value.map(({ name }) => name);

/**
 * Both columns of `SELECTLIST.rooms` are this same array, so a change made in place to one would
 * show in the other.
 */
const rooms = ['1室', '2室', '3室', '4室', '5室', '6室'];

/** The choices of the wheel, under the names of their fields. The company forms put the lists of their city here. */
export const SELECTLIST = {
  houseUsage: houseUsages.map(
    (usage, code): Record<string, string[]> => ({ [usage]: usageCategories[code]?.names ?? ['无'] }),
  ),
  inspectType: optional(maintenance.inspectType),
  houseState: optional(maintenance.houseState),
  isUnique: optional(maintenance.yesOrNo),
  checkOutRightNow: optional(maintenance.yesOrNo),
  payConstraint: [...optional(maintenance.payConstraint), '其他要求'],
  registerState: optional(maintenance.registerState),
  hasPledge: optional(maintenance.hasPledge),
  pledageRepayment: optional(maintenance.pledageRepayment),
  coreHousePropertyLimit: optional(maintenance.coreHousePropertyLimit),
  hasSchoolPlaces: optional(maintenance.hasSchoolPlaces),
  decorationState: optional(maintenance.decorationState),
  rentPeriod: optional(maintenance.rentPeriod),
  payment: optional(maintenance.payment),
  otherContactRelation: optional(maintenance.otherContactRelation),

  sex: optional(['男', '女']),
  customerAge: optional(['25岁以下', '25-30岁', '31-35岁', '36-40岁', '41-50岁', '50岁以上']),
  buyAptitude: optional(['有购房资格', '无购房资格', '待核实']),
  loanRecord: optional(['无贷款记录', '有贷款已结清', '有贷款未结清']),
  marriageInfo: ['未婚', '已婚', '离异', '丧偶'],
  customerHouseInfo: ['名下无房', '一套', '两套', '三套及以上'],
  customerSource: namesOf(customerFilterData.customerSourceData),
  property: namesOf(customerFilterData.propertyData),
  purpose: Object.values(purchasePurposes),
  purchaseCycle: namesOf(customerFilterData.purchaseCycleData),
  rooms: [rooms, rooms],
  usage: ['普通住宅', '别墅', '公寓', '写字楼', '商铺', '其他'],
  usages: Object.values(propertyTypes),
  roomType: ['不限', '期房', '现房'],
  paymentMode: ['全款', '公积金贷款', '商业贷款', '组合贷款', '不限'],
  rentMode: ['整租', '合租', '不限'],
  ZLpaymentMode: [...maintenance.payment],
  rentTime: ['3个月以内', '半年', '1年', '2年', '2年以上'],
  invalid: ['外公司成交', '暂不考虑', '疑似同业经纪人', '本品牌成交', '其他原因'],

  operateCity: [] as string[],
  subordinateList: [] as string[],
  tradeAreaList: [] as string[],
};

/**
 * `Object.entries` gives keys as text, hence `Number`: `{ 1: '低楼层' }` becomes `{ key: 1, value:
 * '低楼层' }`, while a plain array of labels is numbered from 0. The keys are set before `appliances`
 * drops its first entry, so the remaining ones keep their codes.
 */
const choices = (labels: Labels) => Object.entries(labels).map(([key, value]) => ({ key: Number(key), value }));

/** The choices of which several may be taken; the key is the code. */
export const MULSELECTLIST = {
  faces: choices(orientations),
  face: choices(orientations),
  decorations: choices(maintenance.decorationState),
  decoration: choices(maintenance.decorationState),
  floor: choices({ 1: '低楼层', 2: '中楼层', 3: '高楼层' }),
  bulidingAge: choices({ 1: '5年以内', 2: '5-10年', 3: '10-15年', 4: '15-20年', 5: '20年以上' }),
  furnitures: choices({ 1: '床', 2: '衣柜', 3: '桌椅', 4: '单人床', 5: '双人床' }),
  appliances: choices(appliances).slice(1),
  requirementTypeTxt: choices({ 1: '二手住宅', 2: '租赁住宅', 3: '新房不限' }),
  customerLevel: choices(customerGrades),
};
