import { DEFAULT_API } from '@/core/api';
import { read } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** An agent has met the owner of a house. */
export interface InterviewRecord {
  id: string;
  agentName: string;
  createTime: string;
  /** 1 to 5 stars, from the owner. */
  score: number;
  content: string;
}

/** Meetings with owners, which the owner's app completes. */
export const interviewApi = {
  getInitiateInterviewId: (
    params: { houseId: string; agentLatitude: number; agentLongitude: number },
    isShowLoading = false,
  ) => read<{ id: string; region: string }>(DEFAULT_API.GET_INITIATE_INTERVIEW_ID, params, { isShowLoading }),
  getInterviewLog: (params: PagedListRequest & { houseId: string }, isShowLoading = false) =>
    read<PagedListReply<InterviewRecord>>(DEFAULT_API.GET_INITIATE_INTERVIEW_LOG, params, { isShowLoading }),
};
