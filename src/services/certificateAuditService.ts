import { DEFAULT_API } from '@/core/api';
import { request } from '@/core/http/request';

export const certificateAuditApi = {
  /** The reasons for which a paper may be rejected, by their ids. */
  getRejectReasonList: () =>
    request<Record<string, string>>({ url: DEFAULT_API.GET_APPROVAL_REJECT_REASON_LIST, method: 'POST' }),
};
