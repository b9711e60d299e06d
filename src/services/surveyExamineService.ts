/*
 * Lets an auditor page through submitted house surveys, open one and pass or reject it. The
 * `surveyId` of a list row leads to the detail and then into the audit request. The row's `type`
 * decides which detail address is asked.
 */
import { DEFAULT_API, path } from '@/core/api';
import { post, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { SurveyCell } from './houseRecords';

/** 0 待审核, 1 已通过, 2 已驳回, 3 已无效 */
export type SurveyAuditStatus = 0 | 1 | 2 | 3;
/** 0 for sale, 1 for rent. */
type HouseType = 0 | 1;

export interface SurveyAuditRow {
  surveyId: string;
  type: HouseType;
  status: SurveyAuditStatus;
  /** Address of the title picture. */
  imgUrl?: string;
  estateName?: string;
  rooms?: number;
  parlor?: number;
  bathroom?: number;
  kitchen?: number;
  area?: number;
  salePrice?: number;
  createTime?: string;
}

export interface SurveyAuditDetail extends SurveyAuditRow {
  houseCode?: string;
  uploadName?: string;
  checkTime?: string;
  rejectReason?: string;
  cells?: SurveyCell[];
  /** The floor plan's address. */
  houseTypeImgUrl?: string;
}

export interface SurveyExamineListRequest extends PagedListRequest {
  /** Null asks for all. */
  status: SurveyAuditStatus | null;
  houseCode: string | null;
}

/**
 * Narrower than `SurveyAuditStatus`: an audit can only pass (1) or reject (2). The compiler does
 * not tie `rejectReason` to status 2, so the caller has to see to that.
 */
export interface SurveyAuditRequest {
  surveyId: string;
  type?: number | null;
  status: 1 | 2;
  rejectReason?: string;
}

export const surveyExamineApi = {
  postSurveyExamineList: (params: SurveyExamineListRequest) =>
    post<PagedListReply<SurveyAuditRow>>(DEFAULT_API.POST_SURVEY_EXAMINE_LIST, params),
  // Only a truthy `houseType` picks the rent address: 1 does, while 0, null and a missing value
  // all ask for a house for sale.
  getSurveyExamineDetail: (surveyId: string, houseType?: number | null, isShowLoading = false) =>
    request<SurveyAuditDetail>({
      url: path(
        houseType ? DEFAULT_API.POST_SURVEY_EXAMINE_RENT_DETAIL : DEFAULT_API.POST_SURVEY_EXAMINE_PRE_DETAIL,
        surveyId,
      ),
      isShowLoading,
    }),
  postSurveyAudit: (params: SurveyAuditRequest) => post<void>(DEFAULT_API.POST_SURVEY_AUDIT, params),
};
