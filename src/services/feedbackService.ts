import { accountPaths } from '@/core/api/accountPaths';
import { post, request } from '@/core/http/request';

export interface ProblemType {
  id: string;
  name: string;
}

interface ProblemReport {
  /** Ids of the problem types. */
  typeList: string[];
  content: string;
  /** Ids of photos. */
  imgList: string[];
  /** What the user works as, in digits and as people read it. */
  roleCode: string;
  roleName: string;
}

/** What users tell the platform of problems. */
export const feedbackApi = {
  getFeedbackType: () => request<ProblemType[]>({ url: accountPaths.GET_FEEDBACK_TYPE }),
  getFeedbackSave: (report: ProblemReport) => post(accountPaths.GET_FEEDBACK_SAVE, report),
};
