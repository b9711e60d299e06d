/*
 * Carries the calls of the approval centre: finding tasks, reading what one is about, following
 * its steps, and deciding it or handing it over. A row of the list gives the `taskId` and `type`;
 * the type tells the caller which detail method fits, and the `taskId` goes to that method. The
 * detail records share a status, a `canExamine` flag and the log, and add their own subject. Some
 * subjects need a second call, with an id or kind found in the first record.
 */
import { DEFAULT_API, path } from '@/core/api';
import { read, request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { isCode } from '@/core/utils/isCode';
import type {
  BrightSpotRecord,
  CertificateApprovalRecord,
  CompanyApprovalRecord,
  ContractApprovalRecord,
  FloorPlanRecord,
  HouseInvalidRecord,
  HouseLabelRecord,
  HouseProtectRecord,
  HouseReportRecord,
  HouseVideoRecord,
  KeyReturnRecord,
  LocationAuditRecord,
  LocationFeedback,
  PaperReportRecord,
  RentalPapersRecord,
  ReportedCall,
  StaffApprovalRecord,
  StaffRecord,
  StoreApprovalRecord,
  SurveyPhotosRecord,
  VoiceVerificationRecord,
} from './approvalRecords';
import type { SurveyInfoDetail, SurveyInfoTask } from './entrustRecords';
import type { DoorAddress } from './estateService';

export interface ApprovalListQuery {
  page: number;
  size: number;
  /** 1 waits for the user, 2 decided by him, 3 asked for by him, 4 everything that has reached him. */
  taskStatus?: number;
  keyword: string;
  /** Days; empty when none is chosen. */
  beginTime: string;
  endTime: string;
  type: number | null;
}

/** A row of the approval centre. */
export interface ApprovalTask {
  taskId: string;
  type: number;
  typeName: string;
  content: string;
  statusValue: string;
  statusColor: string;
  /** Who has applied, and when. */
  processUser: string;
  processTime: string;
  /** The user may decide this task and change who does. */
  canExamine: boolean;
}

export interface ApprovalTypeOption {
  type: number;
  desc: string;
}

export interface ApprovalLogNode {
  processTime: string;
  processUserName: string;
  content: string;
  reason: string;
  /**
   * Pictures may stand in either list here, whereas a decision sends its own only as `imageList`.
   */
  reasonMap: { content?: string; imageArray?: string[]; imageList?: string[] };
}

/** What the detail record of every type of approval begins with. */
export interface ApprovalDetailRecord {
  statusValue: string;
  statusColor: string;
  canExamine: boolean;
  /** The newest first. */
  nodeList?: ApprovalLogNode[];
}

/**
 * Nothing in this type ties a reason to a rejection: `pass: false` alone is accepted, so a screen
 * that demands a reason has to check for it before posting.
 */
export interface ApprovalDecision {
  userId?: string;
  taskId: string;
  pass: boolean;
  comment?: string;
  /** The reason with its pictures; a pass may carry what the approver has chosen instead. */
  reasonMap?: { content?: string | null; imageList?: string[] } & Partial<MatchedAddress>;
}

/** The door that an approver has chosen for a house whose address was not found. */
export interface MatchedAddress extends Omit<DoorAddress, 'unitId' | 'selectTitle'> {
  estateId: string;
  /** Of what the agent wrote about the address. */
  id: string;
}

export interface ApprovalStepUser {
  userName: string;
  avatar?: string;
  /** 1 approved, 0 rejected, null not decided. */
  approval: 0 | 1 | null;
}

export interface ApprovalProgressStep {
  taskType: 'BEGIN_USER' | 'APPROVAL' | 'CC';
  /** 2: finished; 3: waits for a decision. */
  status: number;
  /**
   * The outcome, apart from `status`, which tells how far the step has come: status 2 with
   * approval 0 reads as finished by a rejection.
   */
  approval: 0 | 1 | null;
  approvalTime?: string;
  userList?: ApprovalStepUser[];
}

/** Somebody who may be chosen as an approver. */
export interface ApprovalPerson {
  id: string;
  name?: string;
  userCode?: string;
  /** The address of a picture. */
  avatar?: string;
}

/** A store, one of its groups, or a department. */
export interface ApprovalDepartment {
  id: string;
  name: string;
}

/**
 * Either list may be absent, so treat a missing one as empty.
 */
export interface OrganizationLevel {
  departmentList?: ApprovalDepartment[];
  userList?: ApprovalPerson[];
}

/**
 * The one approval type whose detail `getUserTaskDetail` asks for at the department address.
 */
const JOINS_OR_LEAVES_OFFICE = 19;

/**
 * Puts the task id into the address and sends no parameters. `Record` is a type parameter here and
 * hides TypeScript's utility type of that name; it only declares the shape of the reply, which
 * nothing here verifies. Calls that set a loading flag or pass the id in another way use `request`
 * directly.
 */
const detailOf = <Record>(constant: string, taskId: string) => request<Record>({ url: path(constant, taskId) });

export const approvalApi = {
  // The query is partial, `page` and `size` included, and no defaults are filled in here.
  postApprovalCenterList: (query: Partial<ApprovalListQuery>) =>
    request<PagedListReply<ApprovalTask>>({
      url: DEFAULT_API.POST_APPROVAL_CENTER_LIST,
      method: 'POST',
      params: query,
    }),

  getApprovalTypeList: (params: object) =>
    request<ApprovalTypeOption[]>({ url: DEFAULT_API.GET_APPROVAL_TYPE_LIST, method: 'POST', params }),

  // Gives nothing back, so the new status and log are seen only after the detail is fetched again.
  postExamineApproval: (decision: ApprovalDecision, isShowLoading = false) =>
    request<void>({ url: DEFAULT_API.POST_EXAMINE_APPROVAL, method: 'POST', params: decision, isShowLoading }),

  // Goes through `read` despite its name; the parameters are undefined because the task id already
  // stands in the address.
  postApprovalProgressList: (taskId: string, isShowLoading = false) =>
    read<ApprovalProgressStep[]>(path(DEFAULT_API.POST_APPROVAL_PROGRESS_LIST, taskId), undefined, { isShowLoading }),

  /** What lies below a department, the top without one; a name or system number is looked for everywhere. */
  postOrganizationTree: (params: { parentId: string; name: string }, isShowLoading = true) =>
    request<OrganizationLevel>({ url: DEFAULT_API.POST_ORGANIZATION_TREE, method: 'POST', params, isShowLoading }),

  /** These people take the waiting step over. */
  postTransferCurrentUser: (params: { taskId: string; userIdList: string[] }, isShowLoading = false) =>
    request<void>({ url: DEFAULT_API.POST_TRANSFER_CURRENT_USER, method: 'POST', params, isShowLoading }),

  getSurveyInfoExamine: (taskId: string, isTrade: boolean) => {
    const { PREOWNED_TRADE_HOUSE_SURVEY_INFO_EXAMINE, RENT_HOUSE_SURVEY_INFO_EXAMINE } = DEFAULT_API;
    const constant = isTrade ? PREOWNED_TRADE_HOUSE_SURVEY_INFO_EXAMINE : RENT_HOUSE_SURVEY_INFO_EXAMINE;
    return request<SurveyInfoTask>({ url: path(constant, taskId), isShowLoading: true });
  },
  // Pass the same `isTrade` as to `getSurveyInfoExamine`; with the other value the id would go to
  // the address for the other kind of house.
  getSurveyInfoExamineDetail: (id: string, isTrade: boolean) => {
    const { PREOWNED_HOUSE_SURVEY_INFO_EXAMINE_DETAIL, RENT_HOUSE_SURVEY_INFO_EXAMINE_DETAIL } = DEFAULT_API;
    const constant = isTrade ? PREOWNED_HOUSE_SURVEY_INFO_EXAMINE_DETAIL : RENT_HOUSE_SURVEY_INFO_EXAMINE_DETAIL;
    return request<SurveyInfoDetail>({ url: path(constant, id), isShowLoading: true });
  },

  getUserTaskDetail: (taskId: string, type: number) => {
    const { GET_WORKFLOW_TASK_DEPARTMENT_DETAIL, GET_WORKFLOW_TASK_STORE_DETAIL } = DEFAULT_API;
    // Type 19 leads to the department address; any other, such as 18, falls through to the store
    // address, so call this only for approvals of joining or leaving.
    const isOfOffice = isCode(type, JOINS_OR_LEAVES_OFFICE);
    return request<StaffApprovalRecord>({
      url: path(isOfOffice ? GET_WORKFLOW_TASK_DEPARTMENT_DETAIL : GET_WORKFLOW_TASK_STORE_DETAIL, taskId),
    });
  },

  // Wants a user's id, such as `userApplyInfo.userId` from the record of `getUserTaskDetail`, not
  // a task id.
  getUsersDetail: (userId: string) => request<StaffRecord>({ url: path(DEFAULT_API.GET_USERS_DETAIL, userId) }),

  getCompanyDetailInfo: (taskId: string) =>
    detailOf<CompanyApprovalRecord>(DEFAULT_API.GET_COMPANY_DETAIL_INFO, taskId),
  getStoreApplyDetail: (taskId: string) => detailOf<StoreApprovalRecord>(DEFAULT_API.GET_STORE_APPLY_DETAIL, taskId),
  getContractDetailInfo: (taskId: string) =>
    detailOf<ContractApprovalRecord>(DEFAULT_API.GET_CONTRACT_DETAIL_INFO, taskId),
  // Shares its record type with `getContractDetailInfo` but asks at another address, so the
  // compiler will not notice if the two are swapped.
  getAchievementDetailInfo: (taskId: string) =>
    detailOf<ContractApprovalRecord>(DEFAULT_API.GET_ACHIEVEMENT_DETAIL_INFO, taskId),
  getAttachmentDetail: (taskId: string) =>
    request<RentalPapersRecord>({
      url: path(DEFAULT_API.GET_RENT_ATTACHMENT_UPLOAD_EXAMINE_DETAIL, taskId),
      isShowLoading: true,
    }),

  getCertificateDetailInfo: (taskId: string) =>
    detailOf<CertificateApprovalRecord>(DEFAULT_API.GET_CERTIFICATE_DETAIL_HOUSE_INFO, taskId),
  getCertificateReportDetailInfo: (taskId: string) =>
    detailOf<PaperReportRecord>(DEFAULT_API.GET_CERTIFICATE_REPORT_DETAIL_INFO, taskId),

  // The task id travels as a parameter instead of in the address, which is why `detailOf` does not
  // serve here.
  getKeyReturnDetailInfo: (taskId: string) =>
    request<KeyReturnRecord>({ url: DEFAULT_API.GET_KEY_RETURN_DETAIL_INFO, params: { taskId } }),

  getHouseReportDetailInfo: (taskId: string) =>
    detailOf<HouseReportRecord>(DEFAULT_API.GET_HOUSE_REPORT_DETAIL_INFO, taskId),

  // Comes after `getHouseReportDetailInfo`, whose `isPhoneRecord` tells whether there are calls to
  // ask for. The calls are paged, so one reply need not hold them all.
  postHouseReportVoiceList: (params: { informId: string; page: number; size: number; businessType: number }) =>
    request<PagedListReply<ReportedCall>>({
      url: DEFAULT_API.POST_HOUSE_REPORT_VOICE_LIST,
      method: 'POST',
      params,
    }),

  // `path` receives the id under the name `taskId`, not as a bare value as elsewhere; keep this
  // form in step with the address constant.
  getVeriftDetail: (taskId: string) =>
    request<VoiceVerificationRecord>({ url: path(DEFAULT_API.GET_HOUSE_VERIFY_DETAIL, { taskId }) }),

  // In this record a `houseType` of 2 means a sale, while the records of key returns and videos
  // use 0, so do not share one check between them.
  getHouseInvalidDetailInfo: (taskId: string) =>
    detailOf<HouseInvalidRecord>(DEFAULT_API.GET_HOUSE_INVALID_DETAIL_INFO, taskId),

  getApprovalHouseProtectDetail: (taskId: string) =>
    detailOf<HouseProtectRecord>(DEFAULT_API.GET_APPROVAL_HOUSE_PROTECT_DETAIL, taskId),

  // The house's fields lie in the record itself, not in a nested object, and the kind is called
  // `type`.
  getApprovalHouseLabelDetail: (taskId: string) =>
    detailOf<HouseLabelRecord>(DEFAULT_API.GET_APPROVAL_HOUSE_LABEL_DETAIL, taskId),

  getApprovalHouseTypeDiagramDetail: (taskId: string) =>
    detailOf<FloorPlanRecord>(DEFAULT_API.GET_APPROVAL_HOUSE_TYPE_DIAGRAM_DETAIL, taskId),

  // The video may still be in conversion (`status` 0), so look at that before offering `videoUrl`
  // for playing.
  getHouseVideoDetailInfo: (taskId: string) =>
    detailOf<HouseVideoRecord>(DEFAULT_API.GET_HOUSE_VIDEO_DETAIL_INFO, taskId),

  getHouseCharacteristicDetail: (taskId: string) =>
    detailOf<BrightSpotRecord>(DEFAULT_API.GET_HOUSE_CHARACTERISTIC_DETAIL, taskId),

  getSurveyAuditDetail: (taskId: string) => detailOf<SurveyPhotosRecord>(DEFAULT_API.GET_SURVEY_AUDIT_DETAIL, taskId),

  // Its `locationAuditPageVO` holds the `houseType` by which `getHouseLocationAuditDetail` chooses
  // its address.
  getLocationAuditDetail: (taskId: string) =>
    detailOf<LocationAuditRecord>(DEFAULT_API.GET_LOCATION_AUDIT_DETAIL, taskId),
  /** 0 for a sale. */
  getHouseLocationAuditDetail: (id: string, houseType: number) => {
    const { GET_PRE_HOUSE_LOCATION_AUDIT_DETAIL, GET_RENT_HOUSE_LOCATION_AUDIT_DETAIL } = DEFAULT_API;
    // Code 0 picks the sale address and every other code the rental one. A sale coded as 2, as
    // some other records do, would therefore be looked up among the rentals.
    const constant = isCode(houseType, 0) ? GET_PRE_HOUSE_LOCATION_AUDIT_DETAIL : GET_RENT_HOUSE_LOCATION_AUDIT_DETAIL;
    return request<LocationFeedback>({ url: path(constant, id) });
  },
};
