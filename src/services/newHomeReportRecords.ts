import type { PagedListRequest } from '@/core/paging/pageLoader';

/** Reports, take-looks and revisits: 0 waits, 1 passed, 2 sent back, 3 invalid. */
export type ReviewStatus = 0 | 1 | 2 | 3;

/** Subscriptions count otherwise: 0 waits, 1 sent back, 2 passed, 3 invalid, 5 being given back, 6 given back. */
export type SubscriptionStatus = 0 | 1 | 2 | 3 | 5 | 6;

/** What a list of the report tab asks for; days are "YYYY-MM-DD". */
export interface ReportListQuery extends PagedListRequest {
  searchText: string | null;
  createTimeStart: string | null;
  createTimeEnd: string | null;
  status: number[] | null;
}

/** What the rows of all three lists tell. */
export interface OrderRow {
  id: string;
  reportId: string;
  reportNum?: string;
  houseName?: string;
  houseAddress?: string;
  customName?: string;
  /** Who has reported the customer, and where he worked then. */
  userName?: string;
  storeName?: string;
}

export interface ReportRow extends OrderRow {
  status: ReviewStatus;
  /** Of the newest take-look. */
  takeLookStatus?: ReviewStatus;
  /** The customer is no longer protected. */
  isOverTime: boolean;
  /** The user may make the report invalid. */
  ableEditor: boolean;
  createTime: string;
  expectArriveTime: string;
  /** None before the report has passed. */
  protectEndTime: string;
}

export interface TakeLookRow extends OrderRow {
  takeLookId: string;
  status: ReviewStatus;
  /** Of the newest subscription that followed. */
  subscribeStatus?: SubscriptionStatus;
  isOverTime: boolean;
  takeLookTime?: string;
}

export interface SubscriptionRow extends OrderRow {
  /** The project once more, as the customer's page calls it. */
  estateName?: string;
  estateAddress?: string;
  subscribeId: string;
  takeLookId: string;
  subscribeNum?: string;
  status: SubscriptionStatus;
  subscribeTime?: string;
  /** These three in 元; the commission only for those who may know it. */
  money?: number;
  commission?: number;
  dealPrize: number;
}

/** A report of the user himself, to be picked. */
export interface SelfReportItem {
  id: string;
  /** Else the report itself names it. */
  takeLookId?: string;
  estateName: string;
  reportNum: string;
  estateAddress: string;
  customName: string;
  customSex: string;
  customPhone: string;
}

export interface SiteContact {
  contactName: string;
  contactPhone: string;
}

/** A customer reported to a project. */
export interface ReportDetailRecord {
  status: ReviewStatus;
  takeLookId?: string;
  takeLookStatus?: ReviewStatus;
  isOverTime: boolean;
  /** The user may make the report invalid. */
  ableEditor: boolean;
  /** The user may open its take-look. */
  ableTakeLook: boolean;
  reportNum: string;
  createTime: string;
  expectArriveTime: string;
  /** The channel: 0 an agent, 1 linkage, 2 a live stream, 3 a distributor. */
  sourceFrom: number;
  protectEndTime: string;
  newHouseId: string;
  estateName: string;
  estateAddress: string;
  customId: string;
  customName: string;
  customSex: string;
  /** Numbers joined by ","; empty for those who may not call the customer. */
  customPhone: string;
  userName: string;
  userPhone: string;
  storeName: string;
  contactList?: SiteContact[];
  /** Values of the configured fields by their codes. */
  reportModelObj?: Record<string, string | undefined>;
  checkTime?: string;
  checkRemark?: string;
  invalidTime?: string;
  invalidReason?: string;
  customRole?: string;
  customRoleQrUrl?: string;
}

export interface ReportConfigField {
  fieldCode: string;
  fieldName: string;
  fieldValue?: string;
  /** On the form: a value is needed, the field can be typed in. */
  required?: boolean;
  editFlag?: boolean;
  /** On a report: the row is shown; its number is read out to the caller instead of dialled. */
  showFlag?: boolean;
  showReadText?: boolean;
}

/** The fields of one project's reports. */
export interface ReportConfigEntry {
  houseId: string;
  houseName: string;
  fields: ReportConfigField[];
}

/** What a project wants to have confirmed before a customer is reported to it. */
export interface CustomerRule {
  newHouseId: string;
  newHouseName: string;
  confirmRole: string;
}

interface NewCustomer {
  name: string;
  mobile: string;
  sex: string;
  /** Stars, 1 to 3. */
  wishes: number;
}

export interface NewReportRequest {
  newHouseIdList: string[];
  /** "YYYY-MM-DD HH:mm" */
  expectArriveTime: string;
  customId: string | null;
  /** In place of an id. */
  customInfo?: NewCustomer;
  /** Where the store model is on, else a remark. */
  fields?: ReportConfigEntry[];
  remark?: string;
}

/** One step on the way of a report. */
export interface ReportProgressRecord {
  id: string;
  occurTime?: string;
  userName: string;
  userRole: string;
  userPhone: string;
  userId: string;
  /** 0 has not begun to work here yet, 2 has left. */
  userState: number;
  action?: string;
  isRobot: boolean;
  /** False: the step no longer counts. */
  status: boolean;
  subscribeNum?: string;
}

export interface FollowUpTimelineRecord {
  id: string;
  time: string;
  userName: string;
  roleName: string;
  userPhone: string;
  memo: string;
  /** "1" has not begun to work here yet, "3" has left. */
  status: string;
}
