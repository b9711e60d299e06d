import { BFF_API, path } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** Somebody has booked a viewing in the outside shop. */
export interface TakeLookOrder {
  orderId: string;
  /** 1 waits, 2 lapsed, 3 accepted, 4 done, 5 closed. */
  status: number;
  houseCoverImg?: string;
  houseCode?: string;
  communityName?: string;
  /** In 万. */
  entrustPrice?: number;
  grossArea?: number;
  rooms?: number;
  halls?: number;
  bathrooms?: number;
  appointmentTime?: string;
  /** The time to accept it runs. */
  createTimeout?: boolean;
  createEndTime?: string;
  /** The customer's number can be had. */
  confirmTimeTimeout?: boolean;
  confirmTimeEndTime?: string;
}

export interface TakeLookOrderQuery extends PagedListRequest {
  /** Whole days; empty texts for all. */
  startDate: string;
  endDate: string;
  status?: number;
  estateId?: string;
}

const send = <T>(url: string, params: object | undefined, isShowLoading: boolean, isWrite = false) =>
  request<T>({
    url,
    method: params ? 'POST' : 'GET',
    params,
    baseUrl: config.getDomain()?.BFF_API,
    isShowLoading,
    isNotCheckRequest: true,
    isWrite,
  });

/** Viewings that customers of the outside shop have booked. */
export const clueOrderApi = {
  getTakeLookOrderList: (query: TakeLookOrderQuery) =>
    send<PagedListReply<TakeLookOrder>>(BFF_API.POST_CLUE_TAKE_LOOK_LIST, query, false),
  /** The customer's number, which is good for a while; 2 asks by the order. */
  getPrivacyNumber: async (params: { type: 2; relationId: string }) =>
    (await send<string>(BFF_API.POST_CLUE_CLUE_MOBILE, params, true)) ?? '',
  /** 4 when the viewing took place, 5 when it will not. */
  finishOrder: (params: { status: 4 | 5; orderId: string }) =>
    send<void>(BFF_API.POST_CLUE_ORDER_FINISH, params, true, true),
  orderReceiving: (orderId: string) =>
    send<void>(path(BFF_API.POST_CLUE_ORDER_CONFIRM, orderId), undefined, false, true),
};
