import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import { setAppBadge } from '@/device/appBadge';
import { approvalApi } from './approvalService';
import { baseApi } from './baseService';
import { onlineShopApi } from './onlineShopService';

export interface MessageCategoryItem {
  type: string;
  typeId: string;
  /** Of unread messages. */
  count: number;
  createTime?: string;
  content?: string;
}

export interface SystemMessage {
  id: string;
  title: string;
  content?: string;
  createTime: string;
  /** JSON text of the house the message is about. */
  params?: string;
  /** JSON text of the page the message leads to. */
  path?: string;
  /** The category as the server names it. */
  type?: string;
  isRead?: boolean;
  /** The address of a picture. */
  image?: string;
}

interface MessageListRequest extends PagedListRequest {
  /** A category; without it the rankings of past months. */
  typeId?: string;
}

interface MessageSearchRequest extends PagedListRequest {
  keyword: string;
  /** Finds the whole title or house number only. */
  isExact: boolean;
}

export const messageCenterApi = {
  getMessageAllUnreadCount: () => request<number | null>({ url: DEFAULT_API.GET_UNREAD_COUNT }),
  getMessageCategoryAndUnreadCount: () => request<MessageCategoryItem[]>({ url: DEFAULT_API.GET_ALL_MESSAGE_COUNT }),
  userAllMessageList: (params: MessageListRequest) =>
    request<PagedListReply<SystemMessage>>({ url: DEFAULT_API.POST_ALL_MESSAGE, method: 'POST', params }),
  setAllMessageRead: () => request<void>({ url: DEFAULT_API.GET_ALL_HAS_READ }),
  setTypeMessageRead: (typeId: string) => request<void>({ url: path(DEFAULT_API.GET_LIST_ALLREAD, typeId) }),
  getMessageDetail: (id: string) => request<SystemMessage>({ url: path(DEFAULT_API.GET_MESSAGE_DETAIL, id) }),
  setOneMessageRead: (params: { id: string }) =>
    request<void>({ url: DEFAULT_API.POST_HAS_READ, method: 'POST', params, isSilent: true }),
  messageSearch: (params: MessageSearchRequest) =>
    request<PagedListReply<SystemMessage>>({ url: DEFAULT_API.POST_MESSAGE_SEARCH, method: 'POST', params }),
  getMessageEnum: baseApi.getSystemEnum<'messageType'>,
  postApprovalCenterList: approvalApi.postApprovalCenterList,
};

/** The user's unread system messages. After a failure it never settles: callers keep the count they show. */
export const getUnreadNum = () =>
  new Promise<number>((resolve) => {
    messageCenterApi.getMessageAllUnreadCount().then(
      (total) => {
        const unread = Number(total ?? 0);
        setAppBadge(Math.min(unread, 99));
        resolve(unread);
      },
      () => undefined,
    );
  });

/** 0 for a user without a web shop. */
export async function getShopInfo() {
  const { shop } = await onlineShopApi.getOnlineShopDetails();
  return shop?.shopId ?? 0;
}
