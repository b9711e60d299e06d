/*
 * Describes the filter panels of the customer tab as data. The first half holds the lists of
 * options; the second half holds sections, each of which names its list by key, the field for the
 * position picked and the field for the value applied. Panels are arrays of such sections, put
 * together for each kind of customer from shared parts. A list is named by a plain string, so the
 * compiler does not catch a misspelt key. The applied names are the ones that customerListQuery
 * reads, without the prefix of the kind.
 */
import {
  type AtLeastSection,
  area,
  type FilterLists,
  type FilterSection,
  type PositionSection,
  price,
  rent,
  rooms,
  type TagsSection,
} from '../houseFilters/sections';
import type { ParaPrefix } from '../houseKinds';
import { MULSELECTLIST } from '../pickerDictionaries';
import { maintenance } from '../utils/houseTables';
import { customerFilterData } from './customerFilterData';

/**
 * Codes follow the order of the names, from 1: of '整租', '合租' the second has code 2. A name
 * inserted in the middle would shift the codes after it.
 */
const named = (nameCN: string, ...names: string[]) => ({
  nameCN,
  value: names.map((name, index) => ({ name, value: index + 1 })),
});

/**
 * The dictionary calls its label `value` and its code `key`; an option here calls them `name` and
 * `value`, so `value` changes its meaning on the way.
 */
const withKeys = (nameCN: string, options: { key: number; value: string }[]) => ({
  nameCN,
  value: options.map(({ key, value }) => ({ name: value, value: key })),
});

/**
 * Each option sets only a start, as text: for the stem "followUp" the first is { name: '3天以上',
 * followUpStart: '3' }. The stem has to differ between lists, as it makes the field's name.
 */
const days = (nameCN: string, stem: string) => ({
  nameCN,
  value: [3, 7, 15, 30].map((count) => ({ name: `${count}天以上`, [`${stem}Start`]: String(count) })),
});

/**
 * Stars can be chosen several at a time, where "不限" beside a grade would make no sense; starData
 * therefore leaves out the option with the empty code. The panels with a single choice use the
 * full list.
 */
const { customerWishesData } = customerFilterData;

/** Every list of choices that only the customer tab knows. */
export const customerFilterLists: FilterLists = {
  ...customerFilterData,
  starData: { ...customerWishesData, value: customerWishesData.value.filter(({ status }) => status !== '') },
  followUpData: days('未跟进', 'followUp'),
  takeLookData: days('未带看', 'takeLook'),
  takeLookProgressData: named('带看进度', '未带看', '已首看', '已复看'),
  decisionMakerData: {
    nameCN: '决策人',
    value: [
      { name: '是', value: 1 },
      { name: '否', value: 0 },
    ],
  },
  wantedDecorationData: withKeys('装修', MULSELECTLIST.decoration),
  wantedFaceData: withKeys('朝向', MULSELECTLIST.face),
  wantedFloorData: withKeys('楼层', MULSELECTLIST.floor),
  rentModeData: named('租赁方式', '整租', '合租'),
  rentPaymentData: {
    nameCN: '付款方式',
    value: maintenance.payment.map((name, value) => ({ name, value })),
  },
  checkoutTypeData: {
    nameCN: '交付状态',
    value: [
      { name: '期房', value: 2 },
      { name: '现房', value: 3 },
    ],
  },
  newHomePaymentData: named('付款方式', '全款', '公积金贷款', '商业贷款', '组合贷款'),
};

/**
 * A section in which one option is chosen. `by` names the property of the option that is applied
 * and has to fit the list: 'status' for lists made by byStatus, 'value' for the others. The
 * position is kept under the field's name with "Index" added, so 'Property' has 'PropertyIndex'; a
 * panel that keeps it elsewhere overrides `pick`, as the linkage partners' panel does for the deal
 * status. `neutral` is null unless given; the payment and delivery sections pass an empty text.
 */
const one = (list: string, field: string, by: PositionSection['by'], neutral: unknown = null): PositionSection => ({
  type: 'position',
  list,
  pick: `${field}Index`,
  applied: field,
  by,
  neutral,
});

/**
 * A section in which several options can be chosen. Most lists hold their code as `value`;
 * starData holds it as `status` and has to say so.
 */
const several = (list: string, field: string, by: TagsSection['by'] = 'value'): TagsSection => ({
  type: 'tags',
  list,
  pick: `${field}Index`,
  applied: field,
  by,
});

/**
 * `of` also makes the name of the applied field: 'FollowUp' is applied as FollowUpFilter, which
 * customerListQuery sends as `fellowDate`, and 'TakeLook' as TakeLookFilter, sent as
 * `takeLookDate`.
 */
const atLeast = (of: 'FollowUp' | 'TakeLook', list: string): AtLeastSection => ({
  type: 'atLeast',
  list,
  of,
  applied: `${of}Filter`,
  unit: '天',
  digits: 8,
});

/** What is asked about the person, whatever he looks for. */
const person: FilterSection[] = [
  atLeast('FollowUp', 'followUpData'),
  atLeast('TakeLook', 'takeLookData'),
  several('takeLookProgressData', 'TakeLookProgressFilter'),
  several('customerLevelData', 'CustomerLevel'),
  several('starData', 'CustomerWishes', 'status'),
  one('customerStatusData', 'CustomerStatusType', 'status'),
  one('customerChannelAllTypeData', 'CustomerRefId', 'status'),
  one('customerSourceData', 'CustomerSource', 'value'),
  one('propertyData', 'Property', 'value'),
  one('decisionMakerData', 'DecisionMaker', 'value'),
];

/**
 * Wishes about the home itself, shared by the panels of the three kinds. The panel for all kinds
 * goes without them, since there is no prefix to keep them under. The last three are applied to
 * the fields that customerListQuery joins with commas.
 */
const home: FilterSection[] = [
  area,
  rooms,
  several('wantedDecorationData', 'DecorateTypeFilter'),
  several('wantedFaceData', 'OrientationFilter'),
  several('wantedFloorData', 'FloorFilter'),
];

/**
 * One section for both second-hand and new homes; rentals have no purpose. A change here reaches
 * both panels, though the query sends the name for the first and the code for the second.
 */
const purpose = one('purchasePurposeData', 'PurchasePurpose', 'value');

/** The filter panel of the own customers by the prefix of the kind they are listed for; without one, of all kinds. */
export const customerFilters: Record<ParaPrefix | '', FilterSection[]> = {
  '': person,
  preOwnedPara: [...person, purpose, one('purchaseCycleData', 'PurchaseCycle', 'value'), price, ...home],
  rentPara: [
    ...person,
    one('rentModeData', 'RentTypeFilter', 'value'),
    rent,
    one('rentPaymentData', 'PaymentTypeFilter', 'value', ''),
    ...home,
  ],
  newPara: [
    ...person,
    purpose,
    one('checkoutTypeData', 'RoomTypeFilter', 'value', ''),
    price,
    one('newHomePaymentData', 'NewPaymentTypeFilter', 'value', ''),
    ...home,
  ],
};

/** The panel of the kind, which decides what the other panels offer. */
export const kindFilter: FilterSection[] = [
  { ...one('requirementTypeData', 'requirementType', 'status'), pick: 'requirementTypeIndex' },
];

/** The panel of the customers from linkage partners; its fields begin with "source". */
export const sourceFilters: FilterSection[] = [
  one('sourceRequirementTypeData', 'RequirementType', 'status'),
  one('sourceCustomerWishesData', 'CustomerWishes', 'status'),
  { ...one('sourceCustomerStatusData', 'CustomerStatusType', 'status'), pick: 'CustomerStatusIndex' },
];

/** The panel of the customers whom the pool has handed out. */
export const poolFilters: FilterSection[] = [
  one('requirementTypeData', 'RequirementType', 'status'),
  one('customerWishesData', 'CustomerWishes', 'status'),
  one('customerStatusData', 'CustomerStatus', 'status'),
];
