import { events } from '@/core/events';
import { isCode } from '@/core/utils/isCode';
import { type SurveyAuditRequest, surveyExamineApi } from '@/services/surveyExamineService';
import { type TipOffDecision, tipOffExamineApi } from '@/services/tipOffExamineService';

export interface TipOffParams {
  id: string;
  /** 0 for sale, any other for rent. */
  businessType: number;
  /** The tab of the list that the report was opened from. */
  tabIndex: number;
}

/** Whether the decision counts; the screens that show its matter hear of it, also when somebody else was first. */
async function isTaken(decision: Promise<void>, tell: () => void) {
  try {
    await decision;
  } catch (error) {
    if ((error as { errorMsg?: string }).errorMsg) tell();
    return false;
  }
  tell();
  return true;
}

export function judgeTipOff({ id, businessType, tabIndex }: TipOffParams, decision: Omit<TipOffDecision, 'id'>) {
  const { throughOrRejectTrade, throughOrRejectRent } = tipOffExamineApi;
  const send = isCode(businessType, 0) ? throughOrRejectTrade : throughOrRejectRent;
  return isTaken(send({ id, ...decision }), () => {
    events.emit('refreshHouseTipOffExamineList', tabIndex);
    events.emit('refreshHouseTipOffExamineDetail', tabIndex);
    events.emit('refreshApprovalCenter');
  });
}

export const judgeUpload = (decision: SurveyAuditRequest) =>
  isTaken(surveyExamineApi.postSurveyAudit(decision), () => {
    events.emit('refreshSurveyExamineList');
    events.emit('refreshSurveyExamineDetail');
    events.emit('refreshApprovalCenter');
  });
