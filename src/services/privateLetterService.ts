import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

export type LetterBox = 'initiated' | 'received';

export interface LetterReceiver {
  id: string;
  name: string;
  avatar?: string;
  hasRead: boolean;
}

export interface PrivateLetter {
  id: string;
  title: string;
  /** 1: some receivers have read it; 2: nobody has; 3: everybody has. */
  status: 1 | 2 | 3;
  /** The same in words, as it reads for the user who asks. */
  statusText: string;
  createTime: string;
  receivers?: LetterReceiver[];
}

export interface PrivateLetterDetail extends PrivateLetter {
  houseInfo?: string;
  customerInfo?: string;
  content?: string;
  /** Addresses of pictures. */
  images?: string[];
}

interface LetterListRequest extends PagedListRequest {
  box: LetterBox;
  /** Of letters sent: 1 read by all, 2 by nobody, 3 by some. Of letters received: 1 read, 2 unread. */
  status?: number;
}

export const privateLetterApi = {
  getPrivateLetterList: (params: LetterListRequest) =>
    request<PagedListReply<PrivateLetter>>({ url: DEFAULT_API.PRIVATE_LETTER_LIST, method: 'POST', params }),
  /** Opening a letter marks it as read by its receiver. */
  getPrivateLetterDetail: (id: string) =>
    request<PrivateLetterDetail>({ url: path(DEFAULT_API.PRIVATE_LETTER_DETAIL, id) }),
};
