import { DEFAULT_API, path } from '@/core/api';
import { post, read } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

export interface ExamineListRequest extends PagedListRequest {
  /** 0 waits, 1 passed, -1 refused, 2 closed. */
  examineStatus: number;
  /** 0 all, 1 sales, 2 rentals. */
  contractType: number;
  /** Days; null without a period. */
  startTime?: string;
  endTime?: string;
  searchKeyword: string;
}

/** How the commission of a contract is split, and who has judged that. */
export interface ExamineDetail {
  contractNo?: string;
  /** 1 a sale, 2 a rental, 3 a deposit, 4 a letter of intent. */
  contractType?: number | string;
  signTime?: string;
  saler?: string;
  buyer?: string;
  estateName?: string;
  contractAddress?: string;
  /** In 元. */
  contractRealPrice?: number | string;
  groupName?: string;
  /** 101: a partner of the linkage programme has brought the customer. */
  refId?: number | string;
  examiner?: string;
  examineTime?: string;
  /** 1 passed, -1 refused. */
  examineResult?: number | string;
  examineCreateBy?: string;
  submitterCellPhone?: string;
  examinerCellPhone?: string;
}

/** A contract whose split somebody has handed in. */
export interface ExamineRow extends ExamineDetail {
  contractId: string;
  examineId: string;
}

export interface CommissionShare {
  detailId: string;
  role: number;
  roleDesc: string;
  refId: number;
  userName: string;
  groupName: string;
  onePhotoId?: string;
  photoId?: string;
  /** In per cent. */
  commissionRate: number;
}

export interface ExamineLogEntry {
  examineId: string;
  submitName: string;
  submitTime: string;
  /** 1 passed, -1 refused, else not decided. */
  checkResult: number;
  checkName?: string;
  checkTime?: string;
  /** Why it was refused. */
  checkMessage?: string;
}

interface ExamineIds {
  contractId: string;
  examineId: string;
}

/** The splits of commissions and their review. */
export const commissionExamineApi = {
  getExamineList: (params: ExamineListRequest) =>
    post<PagedListReply<ExamineRow>>(DEFAULT_API.POST_EXAMINE_LIST, params),
  getRecommendationAgencyFee: (contractId: string) =>
    read<ExamineDetail>(path(DEFAULT_API.POST_EXAMINE_DETAIL, { contractId })),
  performanceAllocatio: (contractId: string) =>
    post<CommissionShare[]>(path(DEFAULT_API.POST_COMMISSION_QUERY, { contractId }), undefined, {
      isShowLoading: true,
    }),
  /** "成功", or why it was not done; so does `adoptExamine` answer. */
  rejectExamine: (params: ExamineIds & { reason: string }) => post<string>(DEFAULT_API.POST_EXAMINE_REJECT, params),
  adoptExamine: (params: ExamineIds) => post<string>(DEFAULT_API.POST_EXAMINE_ADOPT, params),
  getJournalList: (contractId: string) =>
    post<ExamineLogEntry[]>(path(DEFAULT_API.POST_EXAMINE_LOG_LIST, { contractId })),
};
