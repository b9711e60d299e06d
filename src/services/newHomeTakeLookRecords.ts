/*
 * Describes the data that the report service loads and sends for take-looks, later visits and
 * subscriptions; being types only, it leaves nothing at runtime. The two large details share the
 * facts of the report and the traces of a decision, while requests carry just what a change needs.
 * Take-looks and subscriptions number their states differently, so a status must be read by its
 * own type.
 */
import type { ReviewStatus, SiteContact, SubscriptionStatus } from './newHomeReportRecords';

/** At most 8 whole addresses of pictures. */
type PhotoUrlList = string[];

/**
 * All four are optional, as a record that still waits has no decision to tell of.
 */
interface Decided {
  /** When and why it was sent back. */
  checkTime?: string;
  checkRemark?: string;
  invalidTime?: string;
  invalidReason?: string;
}

interface ReportFacts {
  reportId: string;
  reportNum: string;
  sourceFrom: number;
  estateName: string;
  estateAddress: string;
  customId: string;
  customName: string;
  customPhone: string;
  customSex: string;
  contactList: SiteContact[];
  /** The agent. */
  userName: string;
  userPhone: string;
  storeName: string;
}

/** A customer's visit to the project that he was reported to. */
export interface TakeLookDetail extends ReportFacts, Decided {
  takeLookId: string;
  status: ReviewStatus;
  ableEditor: boolean;
  newHouseId: string;
  takeLookTime: string;
  urlList?: PhotoUrlList;
  protectEndTime: string;
  isOverTime: boolean;
  subscribeTime?: string;
  /**
   * Not counted like `status` above: 1 means sent back here but passed there.
   */
  subscribeStatus?: SubscriptionStatus;
  subscribeId?: string;
  isSubscribe: boolean;
  ableSubscribe: boolean;
  reportCreateTime: string;
  expectArriveTime: string;
  reportRemark: string;
}

export interface TakeLookTime {
  key: string;
  takeLookTime: string;
  remark: string;
}

export interface NewTakeRequest {
  takeLookId?: string;
  reportId: string;
  /** False makes the take-look invalid. */
  isValid: boolean;
  newHouseId: string;
  customId: string;
  takeLookTime: string;
  fileList: PhotoUrlList;
}

/** A later visit. */
export interface TakeLookAgainItem {
  id: string;
  takeLookId: string;
  createTime: string;
  takeLookTime: string;
  status: ReviewStatus;
}

export interface TakeLookAgainDetail {
  takeLookTime: string;
  images?: PhotoUrlList;
  status: ReviewStatus;
  checkTime?: string;
  checkRemark?: string;
  ableEditor: boolean;
}

export interface TakeLookAgainRequest {
  /**
   * Named `takeLookInfoId` when sent, also by `getTakeLookAgainList`, though the rows that come
   * back call it `takeLookId`.
   */
  takeLookInfoId: string;
  images: PhotoUrlList;
  takeLookTime: string;
}

/** 0 the agreement, 1 the customer's identity, 2 the payment. */
export interface SubscriptionAttachment {
  path: string;
  type: 0 | 1 | 2;
}

interface BoughtUnit {
  block: string;
  blockCell: string;
  floor: string;
  roomNumber: string;
  /**
   * Can be text, so convert it before calculating: '89' + 1 gives '891'.
   */
  buildingArea: number | string;
}

/**
 * `buildingArea` is omitted and declared anew because an interface cannot turn an inherited
 * required field into an optional one.
 */
export interface SubscriptionDetail extends ReportFacts, Omit<BoughtUnit, 'buildingArea'>, Decided {
  id: string;
  ableEditor: boolean;
  status: SubscriptionStatus;
  takeLookId: string;
  subscribeNum: string;
  /** These three in 元; the first two only for those who may know them. */
  commission?: number;
  companyIncome?: number;
  money?: number;
  buildingArea?: number | string;
  subscribeTime: string;
  remark: string;
  attachmentList?: SubscriptionAttachment[];
}

export interface SubscriptionRequest extends BoughtUnit {
  id?: string;
  /** False makes the subscription invalid. */
  isValid: boolean;
  reportId: string;
  takeLookId: string;
  money: number | string;
  commission: number | string;
  subscribeTime: string;
  attachmentList: SubscriptionAttachment[];
}

/**
 * Changes the two amounts alone, and names the subscription by `subscribeId` where
 * `SubscriptionPass` uses `id`.
 */
export interface SubscriptionAmounts {
  subscribeId: string;
  commission: number | string;
  companyIncome: number | string;
}

/**
 * Passing sends the unit, the papers and the money once more and adds `companyIncome`, which
 * `SubscriptionRequest` does not have.
 */
export interface SubscriptionPass extends BoughtUnit {
  id: string;
  attachmentList: SubscriptionAttachment[];
  money: number | string;
  commission: number | string;
  companyIncome: number | string;
}
