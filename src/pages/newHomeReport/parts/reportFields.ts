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

const REPORTER = ['报备人姓名', '报备人电话', '报备人门店', '报备人公司', '报备品牌'];
const CUSTOMER_PHONE = '客源电话';
const phone = { showCopyIcon: true, showPhoneIcon: true, contentColor: TEXT_COLOR.THEME };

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
  const { status, reportNum, createTime, sourceFrom, protectEndTime, customPhone, contactList, reportModelObj } =
    record;
  const shownValue = ({ fieldName, fieldValue, fieldCode }: ReportConfigField) =>
    fieldName === CUSTOMER_PHONE ? codesOf(customPhone)[0] : fieldValue || reportModelObj[fieldCode];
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
        fieldValue: shownValue(field),
        showReadText: field.showReadText,
        ...([CUSTOMER_PHONE, '报备人电话'].includes(field.fieldName) && phone),
      })),
    ...(['R', 'BD'].includes(role) ? [] : contactList).flatMap(({ contactName, contactPhone }) => [
      { fieldName: '案场姓名', fieldValue: contactName },
      { fieldName: '案场电话', fieldValue: codesOf(contactPhone)[0], copiedValue: contactPhone, ...phone },
    ]),
    ...(status === 1 ? [{ fieldName: '报备保护期', fieldValue: protectEndTime }] : []),
  ];
}

export const NO_VALUE = '暂无数据';

/** All rows as one text, to be sent to somebody. */
export const textOfFields = (fields: ReportDetailField[]) =>
  fields.map(({ fieldName, fieldValue }) => `${fieldName}：${fieldValue || NO_VALUE}\r\n`).join('');
