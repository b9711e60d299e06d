import { MISSING } from '@/component/shared/houseCards/reviewedHouse';
import type { HouseReportRecord } from '@/services/approvalRecords';

type Report = Pick<HouseReportRecord['houseInformInfo'], 'businessType' | 'causeList' | 'caseText'>;

/** Why a house was reported: the causes, then what was written. */
export function caseTestFormat({ businessType, causeList, caseText }: Report) {
  const names: Record<number, string | undefined> = {
    2: businessType === 0 ? '不在售' : '不在租',
    3: '业主联系方式有误',
    4: '物业地址有误',
  };
  const causes = (causeList ?? []).map((cause) => names[cause] ?? '');
  return [...causes, ...(caseText ? [`其他 : ${caseText}`] : [])].join('/') || MISSING;
}
