/*
 * Wraps the backend calls about new-home projects: details, tags, levels, news, selling points,
 * bonus rules and following. Lookups by id build the url with `path`, while paged lists send their
 * parameters through `read`. Only the tag list names a host of its own, read from the config at
 * each call. Nothing is cached here and no error is caught.
 */
import { BFF_API, DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import { read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { NewHouseDetailRecord, ProjectDynamic, SellingPointRecord } from './newHomeRecords';

export interface ProjectTag {
  tag: number;
  name: string;
}

export interface ProjectLevel {
  newHouseLevelId: number;
  newHouseLevel: string;
}

export interface DynamicRequest extends PagedListRequest {
  newHouseId: string;
  dynamicType?: number;
}

/** What a project pays its agents for a take-look between these days. */
export interface TakeLookBonusRule {
  id: string;
  startTime: string;
  endTime: string;
  /** 元 */
  inPrize: number;
}

/** New-home projects. */
export const newHouseApi = {
  houseDetail: (id: string, isShowLoading = false) =>
    request<NewHouseDetailRecord>({ url: path(DEFAULT_API.NEW_HOUSE_DETAIL, id), isShowLoading }),

  /** The tags of one project, or all that there are. */
  getTagLists: (houseId = '', isShowLoading = false) =>
    request<ProjectTag[]>({
      url: houseId ? path(`${BFF_API.NEW_HOUSE_TAG_LIST}/`, { houseId }) : BFF_API.NEW_HOUSE_TAG_LIST,
      baseUrl: config.getDomain()?.BFF_API,
      isShowLoading,
    }),

  // Takes paging only, without a filter, so a caller that needs all levels has to go on through
  // the pages.
  getEstateLevelList: (params: PagedListRequest, isShowLoading = false) =>
    read<PagedListReply<ProjectLevel>>(DEFAULT_API.NEW_HOUSE_ESTATE_LEVEL_LIST, params, { isShowLoading }),

  houseDynamic: (params: DynamicRequest, isShowLoading = false) =>
    read<PagedListReply<ProjectDynamic>>(DEFAULT_API.NEW_HOUSE_DYNAMIC, params, { isShowLoading }),

  // Null is an expected reply here, so check it before reading a field.
  houseSellingPoint: (id: string, isShowLoading = false) =>
    request<SellingPointRecord | null>({ url: path(DEFAULT_API.NEW_HOUSE_ESTATESELLING, id), isShowLoading }),

  houseDetailTime: (id: string, isShowLoading = false) =>
    request<{ startSaleTime: string; makingRoomTime: string }>({
      url: path(DEFAULT_API.NEW_HOUSE_DETAIL_TIME, id),
      isShowLoading,
    }),

  /** Whether the project can still be seen. */
  houseStatus: (id: string) =>
    request<{ status: boolean }>({ url: path(DEFAULT_API.NEW_HOUSE_STATUS, id), isShowLoading: true }),

  // Returns no new state: the caller has to update its own mark of a followed project, as after
  // `newHouseFollowCancel`.
  newHouseFollow: (newHouseId: string) =>
    request<void>({ url: DEFAULT_API.NEW_HOUSE_FOLLOW, method: 'POST', params: { newHouseId } }),

  newHouseFollowCancel: (newHouseId: string) =>
    request<void>({ url: DEFAULT_API.NEW_HOUSE_FOLLOW_CANCEL, method: 'POST', params: { newHouseId } }),

  // The project goes under the key `houseId` here, while `houseDynamic` and the follow calls send
  // `newHouseId`; swapping the names changes what is sent.
  getTakeLookBonusInfo: (params: PagedListRequest & { houseId: string }) =>
    read<PagedListReply<TakeLookBonusRule>>(DEFAULT_API.POST_TAKE_LOOK_BONUS_INFO, params),
};
