import { DEFAULT_API } from '@/core/api';
import { request } from '@/core/http/request';

export interface QualificationRecord {
  id?: string;
  /** The practice number. */
  code?: string;
  /** 0 no number yet, 1 matching, 2 not matched, 3 matched. */
  status: number;
  qualificationUrl?: string;
  certification?: string;
  qualificationSizeVo?: { width: number; height: number };
}

export const qualificationApi = {
  getQualificationDetail: () => request<QualificationRecord>({ url: DEFAULT_API.QUALIFICATION_DETAIL, method: 'POST' }),
};
