import { DEFAULT_API } from '@/core/api';
import { post, read } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** In hours; the month's, on air by now. */
export interface LiveTime {
  liveTime?: number;
  targetLiveTime?: number;
}

export interface LiveStream {
  id: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  startTime: string;
  endTime: string;
  /** Of role type 1 is the anchor. */
  userRoles?: { roleType: number; photoAddr?: string; userName?: string }[];
}

export interface StreamsOfDay {
  /** "YYYY-MM-DD" */
  day: string;
  pageList?: { data?: LiveStream[]; totalRecords?: number };
}

interface StreamsRequest extends PagedListRequest {
  /** The day. */
  startTime: string;
  /** The channel. */
  type: number;
}

/** What an agent wrote about a customer from a live stream, and what the anchor says against it. */
export interface FeedbackRecord {
  id: string;
  /** Of the appeal: 0 there is none, 1 waits, 2 passed, 3 rejected. */
  status: number;
  name?: string;
  customerNumber?: string;
  /** Under which a contract knows him. */
  contractCustomerNo?: string;
  /** Not the whole number. */
  cellPhone?: string;
  brokerName?: string;
  pushTime?: string;
  createTime?: string;
  /** The agent's words. */
  auditContent?: string;
  pushId?: string;
  /** When the appeal was decided. */
  updateTime?: string;
  approvalContent?: string;
  appealTime?: string;
  /** The anchor's words. */
  anchorContent?: string;
}

interface FeedbackRequest extends PagedListRequest {
  /** 0 without an appeal, 1 with one that waits, 2 with one that was decided. */
  status: number;
}

interface Appeal {
  pushId: string;
  appealType: 2;
  auditContent: string;
}

type Figure = string | number;

/** What an anchor has done and brought, ready for display. */
export interface AnchorReport {
  photoAddr?: string;
  userName?: string;
  liveTime?: Figure;
  liveTimeRate?: Figure;
  customFollow?: Figure;
  customCount?: Figure;
  customCountRate?: Figure;
  tradeTakeLook?: Figure;
  newHouseTakeLook?: Figure;
  newHouseSub?: Figure;
  tradeContract?: Figure;
  commission?: Figure;
  totalSign?: Figure;
}

export type ReportColumn =
  | 'liveTime'
  | 'customCount'
  | 'customFollow'
  | 'tradeTakeLook'
  | 'newHouseTakeLook'
  | 'newHouseSub'
  | 'tradeContract'
  | 'commission'
  | 'totalSign';

export interface ReportRequest extends PagedListRequest {
  /** The channel. */
  type: number;
  /** Whole days. */
  startTime: string;
  endTime: string;
  col: ReportColumn;
  /** 1 the smallest first, 2 the largest. */
  sc: 1 | 2;
}

const ask = <Reply>(url: string, interfaceName: string, parameter: object, isShowLoading?: boolean) =>
  post<Reply>(url, { interfaceName, parameter: JSON.stringify(parameter) }, { isShowLoading });

export const anchorApi = {
  getLiveTotalDuration: (params: Record<string, never>, isShowLoading?: boolean) =>
    ask<LiveTime>(DEFAULT_API.KWB_API_COMMON, 'getLiveTime', params, isShowLoading),
  getLiveSchedulingList: (params: StreamsRequest, isShowLoading?: boolean) =>
    ask<StreamsOfDay>(DEFAULT_API.KWB_API_COMMON, 'getDayDetail', params, isShowLoading),
  getComplaintList: (params: FeedbackRequest, isShowLoading?: boolean) =>
    ask<PagedListReply<FeedbackRecord>>(DEFAULT_API.KWB_API_COMMON, 'listAnchorAppeal', params, isShowLoading),
  getComplaintDetail: (params: PagedListRequest & { id: string }, isShowLoading?: boolean) =>
    ask<FeedbackRecord | null>(DEFAULT_API.KWB_API_COMMON, 'detailAnchorAppeal', params, isShowLoading),
  postComplaintEdit: (params: Appeal, isShowLoading?: boolean) =>
    ask<void>(DEFAULT_API.KWB_API_COMMON, 'brokerAppealSave', params, isShowLoading),
  getAnchorReportList: (params: ReportRequest, isShowLoading?: boolean) =>
    read<PagedListReply<AnchorReport>>(DEFAULT_API.GET_ANCHOR_REPORT_LIST_DATA, params, { isShowLoading }),
};
