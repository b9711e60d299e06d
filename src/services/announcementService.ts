import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

interface FromApp {
  isApp: 1;
}

export interface AnnouncementQuery extends PagedListRequest, FromApp {
  category?: number;
  /** Only those that the user keeps. */
  isCollect?: 1;
  title?: string;
}

export interface AnnouncementAction {
  action: number;
  noticeId: string;
  comment?: string;
}

export const announcementApi = {
  announcementList: <T>(params: AnnouncementQuery) =>
    request<PagedListReply<T>>({
      url: DEFAULT_API.ANNOUNCEMENT_LIST,
      method: 'POST',
      params,
      isNotCheckRequest: true,
    }),
  getAnnouncementDetail: <T>(id: string) => request<T>({ url: path(DEFAULT_API.ANNOUNCEMENT_DETAIL, id) }),
  announcementUnreadCount: (params: FromApp) =>
    request<{ category: number; count: number }[] | null>({
      url: DEFAULT_API.ANNOUNCEMENT_UNREAD_COUNT,
      method: 'POST',
      params,
      isNotCheckRequest: true,
    }),
  announcementAllRead: (params: FromApp) =>
    request<void>({ url: DEFAULT_API.ANNOUNCEMENT_READ_ALL, method: 'POST', params }),
  postCommentAction: (params: AnnouncementAction) =>
    request<void>({ url: DEFAULT_API.ANNOUNCEMENT_ACTION, method: 'POST', params }),
};
