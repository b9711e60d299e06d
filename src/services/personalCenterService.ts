import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';

/** Whether somebody has proved who he is: not yet, under review, certified, refused. */
type RealNameStatus = 0 | 1 | 2 | 3;

export interface PersonRecord {
  id: string;
  status: RealNameStatus;
  userName: string;
}

/** Somebody else's card. */
export interface UserCardInfo {
  userName: string;
  phone: string;
}

export const personalCenterApi = {
  getUserDetailCardInfo: (userId: string) =>
    request<UserCardInfo>({ url: path(DEFAULT_API.GET_USER_DETAIL_CARD_INFO, userId) }),
  getPersonDetail: (userId: string) =>
    request<PersonRecord | null>({ url: path(DEFAULT_API.GET_PERSON_DETAIL, userId) }),
};
