import { TEXT_COLOR } from '@/core/ThemeTokens';
import { codesOf } from '@/core/utils/labels';
import { newHouseBrandNameColor, showNewHouseBrandName } from '@/core/utils/statusDictionaries';
import type { ReportConfigField, ReportDetailRecord } from '@/services/newHomeReportRecords';

/** One fact of a report, as a row shows it. */
export interface ReportDetailField extends Pick<ReportConfigField, 'fieldName' | 'fieldValue' | 'showReadText'> {
  showCopyIcon?: boolean;
  showPhoneIcon?: boolean;
  contentColor?: string;
  /** In place of the value. */
  copiedValue?: string;
  /** The row opens something. */
  onPress?: () => void;
}

type Record = Pick<
  ReportDetailRecord,
  | 'status'
  | 'reportNum'
  | 'createTime'
  | 'sourceFrom'
  | 'protectEndTime'
  | 'customPhone'
  | 'contactList'
  | 'reportModelObj'
>;

const REPORTER_PHONE = '报备人电话';
const REPORTER = ['报备人姓名', REPORTER_PHONE, '报备人门店', '报备人公司', '报备品牌'];
const CUSTOMER_PHONE = '客源电话';

/** The first of several numbers is shown and called, all are copied. */
const phoneOf = (numbers?: string) => ({
  fieldValue: codesOf(numbers)[0],
  copiedValue: numbers,
  showCopyIcon: true,
  showPhoneIcon: true,
  contentColor: TEXT_COLOR.THEME,
});

const seesReporter = (role: string) => ['SA', 'D', 'SJL', 'BD', 'R'].includes(role);

/** Whether a configured field is for this role. */
function isFor(role: string, { fieldName, showFlag }: ReportConfigField) {
  if (fieldName === '代理商渠道') return false;
  if (REPORTER.includes(fieldName) && !seesReporter(role)) return false;
  if (fieldName === CUSTOMER_PHONE && !['A', 'SA', 'BD'].includes(role)) return false;
  return Boolean(showFlag);
}

/**
 * What a report tells somebody of that role, in the order of the rows. After a deal its reporter is the one who made the
 * deal.
 */
export function reportFields(
  configured: ReportConfigField[],
  record: Record,
  role: string,
  isDeal = false,
): ReportDetailField[] {
  const { status, reportNum, createTime, sourceFrom, protectEndTime, customPhone } = record;
  const { contactList = [], reportModelObj = {} } = record;
  const shownValue = ({ fieldName, fieldValue, fieldCode }: ReportConfigField) => {
    if (fieldName === CUSTOMER_PHONE) return phoneOf(codesOf(customPhone)[0]);
    const value = fieldValue || reportModelObj[fieldCode];
    return fieldName === REPORTER_PHONE ? phoneOf(value) : { fieldValue: value };
  };
  const nameOf = (name: string) => (isDeal && REPORTER.includes(name) ? name.replace('报备', '成交') : name);

  return [
    { fieldName: '报备单号', fieldValue: reportNum, showCopyIcon: true },
    { fieldName: '报备时间', fieldValue: createTime },
    ...(role === 'A'
      ? []
      : [
          {
            fieldName: '报备渠道',
            fieldValue: showNewHouseBrandName(sourceFrom),
            contentColor: newHouseBrandNameColor(sourceFrom),
          },
        ]),
    ...configured
      .filter((field) => isFor(role, field))
      .map((field) => ({
        fieldName: nameOf(field.fieldName),
        showReadText: field.showReadText,
        ...shownValue(field),
      })),
    ...(['R', 'BD'].includes(role) ? [] : contactList).flatMap(({ contactName, contactPhone }) => [
      { fieldName: '案场姓名', fieldValue: contactName },
      { fieldName: '案场电话', ...phoneOf(contactPhone) },
    ]),
    ...(status === 1 ? [{ fieldName: '报备保护期', fieldValue: protectEndTime }] : []),
  ];
}

export const NO_VALUE = '暂无数据';

/** All rows as one text, to be sent to somebody. */
export const textOfFields = (fields: ReportDetailField[]) =>
  fields.map(({ fieldName, fieldValue }) => `${fieldName}：${fieldValue || NO_VALUE}\r\n`).join('');
