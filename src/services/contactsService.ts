import { DEFAULT_API } from '@/core/api';
import { read } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** A colleague. Lists name him by `userId`, the organisation by `id`. */
export interface Contact {
  id?: string;
  userId?: string;
  /** By which the chat knows him. */
  publicId?: string;
  name?: string;
  userCode?: string;
  onePhotoId?: string;
  photoId?: string;
}

/** A district, a store, one of its groups, or a department. */
export interface ContactGroup {
  level: 0;
  id: string;
  name?: string;
  /** Everybody below it. */
  count?: number;
  type?: number;
}

export type ContactNode = ContactGroup | (Contact & { level: 1 });

interface LevelRequest {
  /** The level below this group; the highest one without it. */
  parentId?: string | null;
  /** Everything below whose name has this text, at whatever depth. */
  name?: string | null;
}

interface ContactsRequest extends PagedListRequest {
  name?: string;
}

/** The teams that sell new homes. */
export interface Station {
  totalNum?: number;
  organizationList?: StationDepartment[];
}

export interface StationDepartment {
  deptId: string;
  deptName: string;
  deptPeopleNum?: number;
  /** Of the channel department. */
  channel?: StationChannel[];
}

export interface StationChannel {
  channelName: string;
  channelPeopleNum?: number;
  channelType: number;
}

export interface StationMember {
  userId: string;
  userName?: string;
  userCode?: string;
  onePhotoUrl?: string;
  photoUrl?: string;
  roleInfoList?: { roleCode: string; roleName: string }[];
  cellPhone?: string;
  cityName?: string;
  storeName?: string;
}

interface StationMembersRequest extends PagedListRequest {
  deptId: string;
  /** Null but for the channel department. */
  channelType: number | null;
}

export const contactsApi = {
  getContactLists: (params: LevelRequest, isShowLoading = false) =>
    read<ContactNode[]>(DEFAULT_API.GET_CONTACTS_PAGELIST, params, { isShowLoading }),
  /** Everybody of the city. */
  postUserContactList: (params: ContactsRequest, isShowLoading = false) =>
    read<PagedListReply<Contact>>(DEFAULT_API.POST_CONTACTS_USERS, params, { isShowLoading }),
  /** Those who belong to no group yet. */
  postNotUserContactList: (params: ContactsRequest, isShowLoading = false) =>
    read<PagedListReply<Contact>>(DEFAULT_API.POST_CONTACTS_NOTGROUPED_USERS, params, { isShowLoading }),
  getContactList: (params: LevelRequest, isShowLoading = false) =>
    read<ContactNode[]>(DEFAULT_API.GET_CONTACTS_LIST, params, { isShowLoading }),
  getDepartmentOrUserList: (params: LevelRequest, isShowLoading = false) =>
    read<ContactNode[]>(DEFAULT_API.GET_DEPARTMENT_OR_USER_LIST, params, { isShowLoading }),
  queryUserList: (params: ContactsRequest) => read<PagedListReply<Contact>>(DEFAULT_API.POST_PERSONBYNAME, params),

  getContactFunctionList: () => read<Station>(DEFAULT_API.GET_CONTACT_FUNCTION_LIST),
  getContactFunctionUserList: (params: StationMembersRequest) =>
    read<PagedListReply<StationMember>>(DEFAULT_API.GET_CONTACT_FUNCTION_USERS, params),
};
