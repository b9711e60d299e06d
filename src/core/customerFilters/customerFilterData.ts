/*
 * Builds the lists of options that customers are filtered by, each a heading with its options.
 * Small helpers turn pairs or plain names into options that hold their code either as `status` or
 * as `value`. Whoever reads a list has to ask for the right one of the two, as the filter sections
 * do with `by`.
 */
import { customerGrades, purchasePurposes } from '../utils/houseTables';
import type { Labels } from '../utils/labels';

interface Dictionary<Option> {
  /** Above the options. */
  nameCN: string;
  value: Option[];
}

/**
 * A text only for the empty code; the codes in the tables below are numbers.
 */
type Code = number | string;

/**
 * Generic in the option, so that extra fields such as a channel's `type` keep their types.
 */
const dictionary = <Option extends { name: string }>(nameCN: string, value: Option[]): Dictionary<Option> => ({
  nameCN,
  value,
});

const byStatus = (nameCN: string, options: [name: string, status: Code][]) =>
  dictionary(
    nameCN,
    options.map(([name, status]) => ({ name, status })),
  );

const byValue = (nameCN: string, options: [name: string, value: number][]) =>
  dictionary(
    nameCN,
    options.map(([name, value]) => ({ name, value })),
  );

/** Codes count from 1 in the order of the names. */
const counted = (nameCN: string, names: string[]) =>
  byValue(
    nameCN,
    names.map((name, index) => [name, index + 1]),
  );

/**
 * Keys of a record are texts, hence the conversion. Integer keys come out in ascending order,
 * however the record was written.
 */
const labelled = (nameCN: string, labels: Labels) =>
  byValue(
    nameCN,
    Object.entries(labels).map(([value, name]) => [name, Number(value)]),
  );

/**
 * Codes 1 to 3 are the ones that customerPrefix turns into a prefix, so both have to change
 * together.
 */
const requirementTypeData = byStatus('需求类型', [
  ['不限', ''],
  ['二手住宅', 1],
  ['租赁住宅', 2],
  ['新房不限', 3],
]);
/**
 * The best grade comes first, so position and code differ: position 1 holds code 3.
 */
const customerWishesData = byStatus('意愿等级', [
  ['不限', ''],
  ['三星', 3],
  ['二星', 2],
  ['一星', 1],
]);
/**
 * 0 is a real code here, so a test for "no restriction" must compare with the empty text and not
 * just for falsiness.
 */
const customerStatusData = byStatus('成交状态', [
  ['不限', ''],
  ['已成交', 1],
  ['未成交', 0],
]);

/** What customers are told apart by, each option with its code; an empty code places no restriction. */
export const customerFilterData = {
  requirementTypeData,
  customerWishesData,
  customerStatusData,
  sourceRequirementTypeData: requirementTypeData,
  sourceCustomerWishesData: customerWishesData,
  sourceCustomerStatusData: customerStatusData,
  /** `type` is how the server names a channel of its own. */
  customerChannelAllTypeData: dictionary<{ name: string; status: Code; type?: number }>('客源渠道', [
    { name: '不限', status: '' },
    { name: '自有客源', status: 100 },
    { name: '全员联动', status: 101, type: 1 },
    { name: '推荐线索', status: 102 },
    { name: '新媒体', status: 106 },
  ]),
  purchasePurposeData: labelled('购房目的', purchasePurposes),
  customerSourceData: counted('客户来源', ['上门', '来电', '网络', '老客户推荐', '社区开发', '朋友介绍', '其他']),
  propertyData: counted('房源属性', ['住宅', '公寓', '别墅', '商铺', '写字楼']),
  purchaseCycleData: counted('购房周期', ['一周内', '一个月内', '三个月内', '半年内', '半年以上']),
  customerLevelData: labelled('客户等级', customerGrades),
};
