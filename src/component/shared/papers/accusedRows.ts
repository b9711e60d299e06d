/*
 * Puts the records of the different papers into rows of label and text, ready to be shown, with
 * units added and "-" for much of what is absent. There is one function for each kind of paper,
 * and it works on the record alone, without loading anything. Papers that carry their filer begin
 * with the three rows of `filing`; the room, the owner and the survey do without them. Labels have
 * no colon, because `AccusedPaper` appends it.
 */
import { isCode } from '@/core/utils/isCode';
import type {
  DeedTax,
  Filed,
  HouseContract,
  IdentityInput,
  KeyEntrust,
  RoomInput,
  SurveyInfo,
  VIPEntrust,
  WrittenEntrust,
} from '@/services/entrustRecords';
import { hidden } from './reviewRows';
import { answerOf, surveySections } from './surveyFields';

type Value = string | number | null | undefined;
export type AccusedRow = readonly [label: string, value: string | number];

/** The screens call some things differently. */
export interface PaperWords {
  colon: string;
  vip: string;
  photos: string;
  /** In place of money that is not there. */
  none: string;
}

/**
 * Replaces everything falsy, so that an empty text and a 0 become "-", too.
 */
const filled = (value: Value) => value || '-';
/**
 * Replaces null and undefined alone: a count of 0 keys stays 0, where `filled` would give "-".
 */
const given = (value: Value) => value ?? '-';

const filing = ({ createBy, createTime }: Filed<object>, kind: string): AccusedRow[] => [
  ['提交人', filled(createBy)],
  ['提交时间', filled(createTime)],
  ['证件类型', kind],
];

/**
 * The start decides: without it the result is "-", even if there is an end. Without an end the
 * text stops after 至.
 */
const period = ({ startTime, endTime }: { startTime?: string; endTime?: string }) =>
  startTime ? `${startTime}至${endTime ?? ''}` : '-';

/**
 * The payee is found by position: 0 is VIP服务人, 1 is 商圈经理. Any other code finds nothing and gives
 * 业主, as does an absent one, which is looked up at -1.
 */
export function vipRows(paper: Filed<VIPEntrust>, words: PaperWords): AccusedRow[] {
  // An absent sum, a 0 and a text that is no number all give `words.none`, without the unit; 120
  // gives "120万元".
  const money = (value: Value, unit: string) => (Number(value) ? `${value}${unit}` : words.none);
  return [
    ...filing(paper, words.vip),
    ['协议编号', filled(paper.no)],
    ['委托日期', period(paper)],
    ['委托类型', isCode(paper.type, 0) ? 'VIP服务' : ''],
    ['委托价格', money(paper.exchangeMoney, '万元')],
    ['保证金', money(paper.deposit, '元')],
    ['打款对象', ['VIP服务人', '商圈经理'][paper.callObject ?? -1] ?? '业主'],
  ];
}

/**
 * Decides two rows: what the key is called, and whether its password or the number of keys comes
 * next.
 */
const WITH_PASSWORD = 2;

/** The password itself is never shown. */
export const keyRows = (paper: Filed<KeyEntrust>): AccusedRow[] => [
  ...filing(paper, '钥匙委托凭证'),
  ['协议编号', filled(paper.no)],
  ['钥匙类型', isCode(paper.keyType, WITH_PASSWORD) ? '密码钥匙' : '实体钥匙'],
  isCode(paper.keyType, WITH_PASSWORD)
    ? ['钥匙密码', filled(hidden(paper.keyPassword))]
    : ['钥匙把数', given(paper.keyCount)],
  ['存放店面', given(paper.shopSpace)],
  ['上传人店面', given(paper.uploadShopSpace)],
  ['证件备注', filled(paper.remark)],
];

/**
 * `createTimeText` is taken out of the paper and, unless empty, stands in the head rows in place
 * of `createTime`.
 */
export const writtenRows = ({ createTimeText, ...paper }: Filed<WrittenEntrust>): AccusedRow[] => [
  ...filing({ ...paper, createTime: createTimeText || paper.createTime }, '书面委托协议'),
  ['协议编号', filled(paper.no)],
  ['委托日期', period(paper)],
  ['证件备注', filled(paper.remark)],
];

/** The paper counts in 元, its audit in 万元. */
export const deedTaxRows = (paper: Filed<DeedTax>): AccusedRow[] => [
  ...filing(paper, '契税票'),
  ['填发日期', filled(paper.time)],
  ['计税金额', `${paper.taxMoney ? Number(paper.taxMoney) / 10_000 : '-'}万元`],
];

/**
 * The unit follows even an absent area, which reads "-m²"; an area of 0 reads "0m²".
 */
export const contractRows = (paper: Filed<HouseContract>): AccusedRow[] => [
  ...filing(paper, '原始购房合同'),
  ['登记日期', filled(paper.contractTime)],
  ['建筑面积', `${given(paper.bulidingArea)}m²`],
  ['套内面积', `${given(paper.roomArea)}m²`],
  ['是否共有', filled(paper.isShare)],
  ['证件备注', filled(paper.remark)],
];

/** "2" is owned by several, "1" by one; it may come as its text, too. */
const sharing = ['否', '是'];

/**
 * For sharing, "2" becomes position 1 and thus 是. A text such as "是" is no number, finds nothing
 * and is shown as it came; an absent value ends as "-".
 */
export const roomRows = (room: RoomInput): AccusedRow[] => [
  ['证件类型', '房产证'],
  ['登记日期', filled(room.startTime)],
  ['建筑面积', `${given(room.buildingArea)}m²`],
  ['套内面积', `${given(room.roomArea)}m²`],
  ['是否共有', sharing[Number(room.isShare) - 1] ?? filled(room.isShare)],
  ['证件备注', given(room.remark)],
];

/**
 * The kind may be a number or its text: 2 is without end, 1 has dates, of which a single one
 * stands alone. Any other kind gives an empty text, not "-".
 */
function validity({ dateType, effectiveStartTime: start, effectiveEndTime: end }: IdentityInput) {
  if (Number(dateType) === 2) return '长期有效';
  return Number(dateType) === 1 ? [start, end].filter(Boolean).join(' 至 ') : '';
}

export const ownerRows = (identity: IdentityInput): AccusedRow[] => [
  ['卖方类型', given(identity.sellerTypeText)],
  ['证件类型', given(identity.sellerTypeIdentityText)],
  ['国籍', given(identity.nationality)],
  ['业主姓名', given(identity.sellerName)],
  ['证件有效期', validity(identity)],
  ['证件备注', given(identity.remark)],
];

/**
 * Follows the order of `surveySections` and drops the division into sections, so that a field
 * added there appears here without further change.
 */
export const surveyRows = (info: SurveyInfo): AccusedRow[] => [
  ...surveySections.flatMap(({ fields }) =>
    fields.map((field): AccusedRow => [field.label, filled(answerOf(field, info))]),
  ),
  ['房源标题', filled(info.title)],
  ['房源亮点', filled(info.characteristic)],
  ['证件备注', filled(info.remark)],
];
