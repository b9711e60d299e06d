/*
 * Reads announcements and reports what the user does with them. The list, the unread counts and
 * the call that marks all as read carry the `isApp: 1` marker, while the detail needs only an id
 * in its address. Fetching a detail changes the read state, so counts and rows loaded before it
 * may be out of date afterwards.
 */
import type { ANNOUNCEMENT_ACTION } from '@/core/announcementActions';
import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

interface FromApp {
  isApp: 1;
}

/** 0 or 1. */
type Flag = number | string;

export interface AnnouncementQuery extends PagedListRequest, FromApp {
  category?: number | null;
  /** Only those that the user keeps. */
  isCollect?: 1 | null;
  title?: string | null;
}

export interface Announcement {
  id: string;
  title: string;
  category: number | string;
  isRead?: Flag;
  createTime: string;
  /** Whether it can be liked, kept and commented on. */
  likeCommentCollectButton?: Flag;
}

export interface AnnouncementFile {
  name?: string;
  url: string;
  /** Bytes. */
  size?: number;
}

export interface AnnouncementComment {
  id: string;
  userName?: string;
  avatar?: string;
  content: string;
  createTime: string;
}

/**
 * The fields of a list row are all optional here except the title, which is declared again as
 * required.
 */
export interface AnnouncementDetail extends Partial<Announcement> {
  title: string;
  publisher?: string;
  /** HTML. */
  content?: string;
  files?: AnnouncementFile[];
  comments?: AnnouncementComment[];
  isLike?: Flag;
  likeCount?: number;
  isCollect?: Flag;
  collectCount?: number;
}

interface AnnouncementAction {
  /**
   * Takes the values of `ANNOUNCEMENT_ACTION`, not its keys, so an entry added there is accepted
   * here without a change.
   */
  action: (typeof ANNOUNCEMENT_ACTION)[keyof typeof ANNOUNCEMENT_ACTION];
  noticeId: string;
  comment?: string;
}

export const announcementApi = {
  announcementList: (params: AnnouncementQuery) =>
    request<PagedListReply<Announcement>>({
      url: DEFAULT_API.ANNOUNCEMENT_LIST,
      method: 'POST',
      params,
      isNotCheckRequest: true,
    }),
  /** Marks it read. `isRead` tells whether it was so before. */
  getAnnouncementDetail: (id: string) =>
    request<AnnouncementDetail>({ url: path(DEFAULT_API.ANNOUNCEMENT_DETAIL, id) }),
  // The reply may be null instead of an empty list, so check it before looking through the
  // categories.
  announcementUnreadCount: (params: FromApp) =>
    request<{ category: number | string; count: number }[] | null>({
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
