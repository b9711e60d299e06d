/*
 * Flattens a maintenance record into an ordered list of caption and content pairs. Coded fields go
 * through the house dictionaries, free text passes as it is, and the order of the array is the
 * order of the rows. The mortgage rows and the next use of the school places appear only when
 * other fields call for them.
 */
import { splitStrings } from '@/core/utils/dates';
import {
  paymentRequirement,
  returnHouseUsageCategory,
  returnhasSchoolPlaces,
  returnhouseHoldStatus,
  returnmfitment,
  returnpledageRepayment,
  returnpledgeStatus,
  returnpropertyYears,
  returnstatus,
  returnusagenew,
  returnWatchTime,
  returnYorN,
} from '@/core/utils/houseDictionaries';
import type { KeyMaintenanceRecord } from '@/services/houseEntryRecords';

/**
 * Free texts are handed on unchecked, so whoever shows a row has to allow for content that is null
 * or undefined.
 */
type Row = [title: string, content?: string | null];

/**
 * Compared strictly, so the number 1 alone adds the row.
 */
const USED = 1;

/** All that must be known to sell a house, with its captions. */
export function saleInformation(record: KeyMaintenanceRecord): Row[] {
  // Built on each call but spread in below only when `hasPledge` is truthy. A repayment of 0 or
  // none becomes an empty text.
  const mortgage: Row[] = [
    ['抵押银行', record.pledageBank],
    ['还款方式', returnpledageRepayment(record.pledageRepayment)],
    ['还款金额（万）', record.repaymentAmount ? String(record.repaymentAmount) : ''],
  ];
  return [
    ['常规看房时间', returnWatchTime(record.inspectType)],
    ['房屋现状', returnstatus(record.houseState)],
    ['房屋现状说明', record.houseStateMemo],
    ['是否唯一', returnYorN(record.isUnique)],
    ['付款要求', paymentRequirement(record)],
    ['售房原因', record.saleReason],
    ['户口情况', returnhouseHoldStatus(record.registerState)],
    ['抵押情况', returnpledgeStatus(record.hasPledge)],
    ...(record.hasPledge ? mortgage : []),
    ['是否随时可签', returnYorN(record.checkOutRightNow)],
    ['产权年限', returnpropertyYears(record.coreHousePropertyLimit)],
    ['学区名额', returnhasSchoolPlaces(record.hasSchoolPlaces)],
    ...(record.hasSchoolPlaces === USED ? [['下次使用时间', splitStrings(record.schoolPlacesTime)] as Row] : []),
    ['装修情况', returnmfitment(record.decorationState)],
    ['房屋用途', `${returnusagenew(record.houseUsage)} ${returnHouseUsageCategory(record.houseUsageCategory)}`],
  ];
}
