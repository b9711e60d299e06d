import { DEFAULT_API, path } from '@/core/api';
import { post, request } from '@/core/http/request';

export interface QualificationRecord {
  id?: string;
  /** The practice number. */
  code?: string;
  /** 0 no number yet, 1 matching, 2 not matched, 3 matched. */
  status: number;
  /** Where numbers can be looked up. */
  qualificationUrl?: string;
  /** Address of the certificate's picture. */
  certification?: string;
  qualificationSizeVo?: { width: number; height: number };
}

/** The state may come as a text, and the screens compare it. */
const withState = (record: QualificationRecord): QualificationRecord =>
  record && { ...record, status: Number(record.status) };

export const qualificationApi = {
  getQualificationDetail: () =>
    request<QualificationRecord>({ url: DEFAULT_API.QUALIFICATION_DETAIL, method: 'POST' }).then(withState),
  getQualificationDetailByPerson: (userId: string) =>
    request<QualificationRecord>({ url: path(DEFAULT_API.QUALIFICATION_DETAIL, userId) }).then(withState),

  submitQualification: (params: { code: string; id?: string }) => post(DEFAULT_API.SUBMIT_QUALIFICATION, params),
};
