/*
 * Turns the records of filed papers into label and value pairs, one builder for each kind of
 * paper. The builders pass raw values through a few small formatters, which decide what stands for
 * a missing value: the MISSING text or an empty one. Nothing is stored or changed, and the order
 * of the pairs is the order in the returned list.
 */
import { isCode } from '@/core/utils/isCode';
import type { HousePropertyDetail } from '@/services/certificateAuditService';
import type {
  IdentityPaper,
  KeyEntrustPaper,
  PropertyPaper,
  VipEntrustPaper,
  WrittenEntrustPaper,
} from '@/services/paperReviewRecords';
import { MISSING } from '../houseCards/reviewedHouse';

type Value = string | number | null | undefined;
export type PaperRow = readonly [label: string, value: string];

/**
 * Zero is a value and becomes '0'; null, undefined and '' become MISSING. A key without a password
 * relies on this, since hidden gives '' for it.
 */
const filled = (value: Value) => (value || value === 0 ? String(value) : MISSING);
/**
 * A price of 0 reads '0万元', but a missing one gets no unit. Callers that want MISSING instead of
 * an empty text must pass it.
 */
const withUnit = (value: Value, unit: string, missing = '') => (value || value === 0 ? `${value}${unit}` : missing);

/** One star for each letter of a password, which may also be a number. */
export const hidden = (password: Value) => String(password ?? '').replace(/./g, '*');

/**
 * One end is enough: a start of '2024-01-01' alone gives '2024-01-01至'.
 */
const period = (start: Value, end: Value) => (start || end ? `${start ?? ''}至${end ?? ''}` : MISSING);

const submitted = (by: Value, at: Value, kind: string): PaperRow[] => [
  ['提 交 人', filled(by)],
  ['提交时间', filled(at)],
  ['证件类型', kind],
];

/**
 * callObject is used as an index: 0 and 1 find a name, while a missing one becomes -1, finds
 * nothing and falls back to '业主'.
 */
export const vipEntrustRows = (paper: VipEntrustPaper): PaperRow[] => [
  ...submitted(paper.submitBy, paper.submitTime, 'VIP委托协议'),
  ['协议编号', filled(paper.entrustSerialNumber)],
  ['委托日期', period(paper.entrustDateStart, paper.entrustDateEnd)],
  ['委托类型', isCode(paper.entrustType, 0) ? 'VIP服务' : ''],
  ['委托价格', withUnit(paper.exChangeMoney, '万元')],
  ['保证金', withUnit(paper.deposit, '元')],
  ['打款对象', ['VIP服务人', '商圈经理'][paper.callObject ?? -1] ?? '业主'],
  ['证件备注', filled(paper.remark)],
];

/** The password itself is never shown. */
export const keyEntrustRows = (paper: KeyEntrustPaper): PaperRow[] => [
  ...submitted(paper.submitBy, paper.submitTime, '钥匙委托凭证'),
  ['协议编号', filled(paper.entrustSerialNumber)],
  ...(isCode(paper.keyType, 2)
    ? ([
        ['钥匙类型', '密码钥匙'],
        ['钥匙密码', filled(hidden(paper.keyPassWord))],
      ] as const)
    : ([
        ['钥匙类型', '实体钥匙'],
        ['钥匙把数', filled(paper.keyCount)],
      ] as const)),
  ['存放店面', filled(paper.store)],
  ['上传人店面', filled(paper.heirStore)],
  ['证件备注', filled(paper.remark)],
];

export const writtenEntrustRows = (paper: WrittenEntrustPaper): PaperRow[] => [
  ...submitted(paper.submitBy, paper.submitTime, '书面委托凭证'),
  ['协议编号', filled(paper.entrustNumber)],
  ['委托日期', period(paper.entrustDateStart, paper.entrustDateEnd)],
  ['证件备注', filled(paper.remark)],
];

/**
 * isOwned counts from 1, so 1 reads '是' at index 0 and 2 reads '否'. A missing value or 0 gives
 * index -1 and so MISSING. Missing areas read MISSING here, but stay empty in plainPropertyRows.
 */
export const propertyRows = (paper: PropertyPaper): PaperRow[] => [
  ...submitted(paper.createName, paper.createTime, '房产证'),
  ['登记日期', filled(paper.registrationDate)],
  ['建筑面积', withUnit(paper.buildingArea, 'm²', MISSING)],
  ['套内面积', withUnit(paper.withinArea, 'm²', MISSING)],
  ['是否共有', ['是', '否'][(paper.isOwned ?? 0) - 1] ?? MISSING],
  ['证件备注', filled(paper.remark)],
];

/** A certificate that was filed without its owner's identity. */
export const plainPropertyRows = (paper: HousePropertyDetail): PaperRow[] => [
  ...submitted(paper.submitBy, paper.submitTime, '房产证'),
  ['登记日期', filled(paper.registrationDate)],
  ['建筑面积', withUnit(paper.buildingArea, 'm²')],
  ['套内面积', withUnit(paper.withinArea, 'm²')],
  ['是否共有', filled(paper.isOwned)],
  ['证件备注', filled(paper.remark)],
];

/**
 * Number makes '1' and 1 the same. A missing type becomes NaN or 0, both falsy, and ends as
 * MISSING; other numbers mean no end date.
 */
function validity({ dateType, effectiveStartTime: start, effectiveEndTime: end }: IdentityPaper) {
  // The separator appears only between two dates, so a single one stands alone. With neither, the
  // text is empty and MISSING takes its place.
  if (Number(dateType) === 1) return `${start ?? ''}${start && end ? ' 至 ' : ''}${end ?? ''}` || MISSING;
  return Number(dateType) ? '长期有效' : MISSING;
}

/**
 * Unlike the other lists, this one does not open with the rows of submitted.
 */
export const identityRows = (paper: IdentityPaper): PaperRow[] => [
  ['卖方类型', filled(paper.sellerTypeText)],
  ['证件类型', filled(paper.sellerTypeIdentityText)],
  ['国籍', filled(paper.nationality)],
  ['业主姓名', filled(paper.sellerName)],
  ['证件有效期', validity(paper)],
  ['证件备注', filled(paper.remark)],
];
