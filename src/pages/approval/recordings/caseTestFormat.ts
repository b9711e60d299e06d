/*
 * Turns the cause ids and the free text of a report into one line for the facts of its house.
 */
import { MISSING } from '@/component/shared/houseCards/reviewedHouse';
import { tipOffReasonList } from '@/core/tipOffReasons';
import { isCode } from '@/core/utils/isCode';
import { isSameId } from '@/core/utils/isSameId';
import type { HouseReportRecord } from '@/services/approvalRecords';

type Report = Pick<HouseReportRecord['houseInformInfo'], 'businessType' | 'causeList' | 'caseText'>;

/** Why a house was reported: the causes, then what was written. */
export function caseTestFormat({ businessType, causeList, caseText }: Report) {
  // The same id can read differently: 2 is 不在售 for businessType 0 and 不在租 for 1.
  const reasons = tipOffReasonList(isCode(businessType, 0));
  const causes = (causeList ?? []).map((cause) => reasons.find(({ id }) => isSameId(id, cause))?.name ?? '');
  // Cause 3 with the text abc gives 业主联系方式有误/其他 : abc. With neither, the join is empty and MISSING
  // takes over.
  return [...causes, ...(caseText ? [`其他 : ${caseText}`] : [])].join('/') || MISSING;
}
