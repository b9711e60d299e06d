import type { PagedListRequest } from '@/core/paging/pageLoader';
import type { ReportDetailRecord } from './newHomeReportRecords';
import type { SubscriptionAttachment } from './newHomeTakeLookRecords';

/** Days are "YYYY-MM-DD" and count in full. */
export interface OperationQuery {
  startTime: string | null;
  endTime: string | null;
  searchText: string | null;
  storeId?: string;
}

export interface OperationOrderBy {
  /** 1 reports, 2 subscriptions, 3 take-looks, 4 signings, 5 sales; null as the platform has them. */
  orderType: 1 | 2 | 3 | 4 | 5 | null;
  /** 0 the least first, 1 the most first. */
  seq: 0 | 1;
}

export type OperationPageQuery = OperationQuery & PagedListRequest & { orderByVO: OperationOrderBy };

export type OperationOrderQuery = Omit<OperationQuery, 'storeId'> &
  PagedListRequest & {
    agentId: string;
    /** The store that the orders were made for; its agent may work for others, too. */
    storeId: string;
    /** Of `filterData`. */
    status: number | null;
  };

export interface OperationTotals {
  reportTotalCount: number;
  takeLookTotalCount: number;
  subscribeTotalCount: number;
  signTotalCount: number;
  sellTotalCount: number;
}

export interface OperationCounts {
  reportCount: number;
  takeLookCount: number;
  subscribeCount: number;
  signCount: number;
  sellCount: number;
}

export interface OperationStoreRow extends OperationCounts {
  storeId: string;
  brandName: string;
  storeName: string;
  /** District and trade area. */
  storeDistrictName: string;
  storeAddress: string;
  managerName: string;
  managerPhone: string;
}

export interface OperationAgentRow extends OperationCounts {
  agentId: string;
  agentName: string;
  agentPhone: string;
}

interface OrderRemark {
  isDisplay: boolean;
  remark: string;
}

/** How an order stands. */
interface OperationStatus {
  /** Of a subscription 1 is sent back and 2 has passed, else the other way round. */
  status: number;
  statusName: string;
  buttonAuthVOList?: OrderRemark[] | null;
}

/** A report, take-look, subscription, signing or sale in the list of its kind. */
export interface OperationOrder extends OperationStatus {
  reportId: string;
  reportNum: string;
  houseName: string;
  houseAddress: string;
  takeLookId?: string;
  subscribeId?: string;
  signId?: string;
  sellId?: string;
  createTime?: string;
  expectArriveTime?: string;
  protectEndTime?: string;
  takeLookTime?: string;
  subscribeTime?: string;
  /** Both in 元; the commission only for those who may know it. */
  commission?: number;
  dealPrize?: number;
}

interface OperationRecord extends OperationStatus {
  /** When and why it was sent back. */
  checkTime?: string;
  checkRemark?: string;
}

export type OperationReportDetail = OperationRecord &
  Pick<
    ReportDetailRecord,
    | 'reportNum'
    | 'estateName'
    | 'estateAddress'
    | 'customName'
    | 'userName'
    | 'userPhone'
    | 'storeName'
    | 'createTime'
    | 'expectArriveTime'
    | 'protectEndTime'
  >;

export interface OperationTakeLookDetail extends OperationRecord {
  userName: string;
  userPhone: string;
  storeName: string;
  protectEndTime: string;
  takeLookTime: string;
  urlList?: string[];
}

export interface OperationSubscriptionDetail extends OperationRecord {
  block: string;
  blockCell: string;
  floor: string;
  roomNumber: string;
  buildingArea: number | string;
  commission?: number;
  dealPrize: number;
  remark: string;
  subscribeTime: string;
  attachmentList?: SubscriptionAttachment[] | null;
}

export interface SigningVoucher {
  contractNo?: string;
  signTime?: string;
  fileList?: string[];
}

/** A signing, and a sale too. */
export interface OperationSigningDetail extends OperationRecord {
  subscribeId: string;
  newHouseName: string;
  block?: string;
  blockCell?: string;
  floor?: string;
  roomNumber?: string;
  area?: number;
  commission?: number;
  dealPrize?: number;
  draftSignDetailVO?: SigningVoucher;
  netSignDetailVO?: SigningVoucher;
  sellVO?: { fileList?: string[] };
}

export interface ProjectLogRecord {
  id: string;
  occurTime: string;
  userId: string;
  userName: string;
  userRole: string;
  userPhone: string;
  /** In words, unless the person simply works here. */
  userWorkState: string;
  /** False: the step no longer counts. */
  status: boolean;
  action: string;
}
