import { DEFAULT_API } from '@/core/api';
import { post } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** Somebody of the live stream that has brought the customer. */
export interface StreamMember {
  /** 1 anchor, 2 second anchor, 3 operator. */
  roleType: number;
  roleTypeDesc: string;
  userName: string;
}

/** A customer whom a live stream has handed to an agent. */
export interface PushedCustomer {
  customerId: string;
  pushId: string;
  customerName?: string;
  /** Not the whole number. */
  customerPhone?: string;
  /** Holds 1 for a second-hand home, 2 for a rent, 3 for a new home. */
  demand?: string | string[];
  /** 1 once somebody has written about him. */
  followStatus: number;
  remark?: string;
  pushName?: string;
  pushTime?: string;
  brokerName?: string;
  userList?: StreamMember[];
}

export interface PushedFollowUp {
  followDate: string;
  followTime: string;
  userName: string;
  /** Only of those of the live stream. */
  roleType?: number;
  /** 3 is a call, the others are notes. */
  type: number;
  content: string;
}

export interface PushedCustomerQuery extends PagedListRequest {
  /** Whole days. */
  startTime: string | null;
  endTime: string | null;
  name: string;
  followStatus: number | '';
}

/** Customers from live streams, and what was done with them. */
export const pushedCustomerApi = {
  getCustomerListData: (query: PushedCustomerQuery, isShowLoading?: boolean) =>
    post<PagedListReply<PushedCustomer>>(DEFAULT_API.GET_CUSTOMER_FOLLOW_UP_LIST, query, { isShowLoading }),
  getCustomerSourceFollowUpList: (params: { pushId: string }, isShowLoading?: boolean) =>
    post<PushedFollowUp[] | null>(DEFAULT_API.GET_CUSTOMER_SOURCE_FOLLOW_UP_INFO_LIST, params, { isShowLoading }),
  addFollowUp: (params: { context: string; pushId: string }, isShowLoading?: boolean) =>
    post<void>(DEFAULT_API.ADD_CUSTOMER_FOLLOW_UP, params, { isShowLoading }),
  /** An empty text when there is no number to be had. */
  getCustomerVirtualNum: (params: { pushId: string }, isShowLoading?: boolean) =>
    post<string>(DEFAULT_API.GET_CUSTOMER_FOLLOW_UP_VIRTUAL_NUMBER, params, { isShowLoading }),
};
