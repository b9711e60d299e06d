import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';

/** Whether somebody has proved who he is: not yet, under review, certified, refused. */
type RealNameStatus = 0 | 1 | 2 | 3;

export interface PersonRecord {
  id: string;
  status: RealNameStatus;
  userName: string;
}

export const personalCenterApi = {
  getPersonDetail: (userId: string) =>
    request<PersonRecord | null>({ url: path(DEFAULT_API.GET_PERSON_DETAIL, userId) }),
};
