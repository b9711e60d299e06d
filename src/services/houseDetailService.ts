import { BFF_API, DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import { post, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import { houseKindCodes } from './houseKindCodes';
import type {
  EstateBasisInfo,
  FollowUpEntry,
  FollowUpTemplate,
  HouseDetailRecord,
  HouseFollowUpRequest,
  HouseRoleData,
  HouseStatusCode,
  MaintainerContact,
  OwnerAddress,
  OwnerContact,
  SimilarHouse,
} from './houseRecords';

/** The address of one kind of houses, or of one house of it. */
export const pathOf = (constant: string, isForSale: boolean, ...ids: string[]) =>
  path(constant, houseKindCodes(isForSale).searchKind, ...ids);

/** A record of what was done; nobody waits for it, and nobody learns of its failure. */
export const log = (url: string, params: object = {}) =>
  request<void>({ url, method: 'POST', params, isSilent: true, isNotCheckRequest: true }).catch(() => undefined);

export interface StatusChangeLog {
  applyUserId: string;
  applyUserName: string;
  businessType: 0 | 1;
  fromType: 1;
  houseId: string;
  type: number;
}

export interface PriceChange {
  id: string;
  fromPrice?: number;
  toPrice?: number;
  diffPrice?: number;
  updateBy?: string;
  /** The number of the change. */
  code?: string;
  time?: string;
}

/** Somebody has shown the house to a customer. */
export interface TakeLookRow {
  id: string;
  /** Who showed it. */
  name: string;
  onePhotoId?: string;
  createTime: string;
  /** 0 has yet to join, 2 has left. */
  takeLookUserStatus: number;
  isValid: boolean;
  /** 0 interested, 1 thinks it over, else not content. */
  feedback: number;
}

/** One house: what it is, whose it is, and what is done with it. The last flag shows the loading toast. */
export const houseDetailRequests = {
  /** Nothing when there is no such house. */
  getHouseDetails: (houseId: string, isForSale: boolean) =>
    request<HouseDetailRecord | null>({ url: pathOf(DEFAULT_API.HOUSE_DETAILS, isForSale, houseId) }),
  getHouseDetailsMarkLog: (houseId: string, isForSale: boolean) =>
    log(pathOf(DEFAULT_API.HOUSE_DETAILS_MARK_LOG, isForSale, houseId)),
  getHouseStatus: (houseId: string, isForSale: boolean) =>
    request<{ status: HouseStatusCode }>({ url: pathOf(DEFAULT_API.HOUSE_STATUS, isForSale, houseId) }),
  getEstateBasisInfo: (houseId: string, isForSale: boolean) =>
    request<EstateBasisInfo>({ url: pathOf(DEFAULT_API.HOUSE_BASIS_INFO, isForSale, houseId) }),
  getFloorInfo: (houseId: string, isForSale: boolean, isShowLoading = false) =>
    request<{ floor: string | number; totalFloor?: string | number }>({
      url: path(isForSale ? BFF_API.PREOWNED_FLOOR : BFF_API.RENT_FLOOR, houseId),
      baseUrl: config.getDomain()?.BFF_API,
      isShowLoading,
    }),
  getHouseTakeLook: (params: PagedListRequest & { houseId: string }) =>
    request<PagedListReply<TakeLookRow>>({
      url: DEFAULT_API.HOUSE_TAKE_LOOK_LIST,
      method: 'POST',
      params,
      isNotCheckRequest: true,
    }),
  /** Everybody who plays a part for the house; the order of the keys is the order they stand in. */
  getHousePersons: (houseId: string, isForSale: boolean) =>
    request<HouseRoleData>({ url: pathOf(DEFAULT_API.HOUSE_PERSONS, isForSale, houseId) }),
  getSimilarHouses: (houseId: string, isForSale: boolean) =>
    request<SimilarHouse[]>({ url: pathOf(DEFAULT_API.HOUSE_SIMILAR, isForSale, houseId) }),

  isAllowedContactOwner: (houseId: string, businessType: 0 | 1) =>
    request<MaintainerContact>({ url: path(DEFAULT_API.HOUSE_CONTACT_ALLOWED, houseId, { businessType }) }),
  /** Counts as a look. */
  getLocationDetail: (houseId: string, isForSale: boolean) =>
    request<OwnerAddress>({ url: pathOf(DEFAULT_API.HOUSE_LOCATION_DETAIL, isForSale, houseId), isShowLoading: true }),
  getyezhuInforDetail: (houseId: string, isForSale: boolean) =>
    request<OwnerContact>({ url: pathOf(DEFAULT_API.HOUSE_OWNER_DETAIL, isForSale, houseId), isShowLoading: true }),
  /** Counts as a look. */
  getPrivacyPhone: (houseId: string, isForSale: boolean) =>
    request<{ cellPhone?: string }>({ url: pathOf(DEFAULT_API.HOUSE_PRIVACY_PHONE, isForSale, houseId) }),
  getPrivacyPhoneMarkLog: (houseId: string, isForSale: boolean) =>
    log(pathOf(DEFAULT_API.HOUSE_PRIVACY_PHONE_MARK_LOG, isForSale, houseId)),

  followHouse: (houseId: string, follow: boolean, isForSale: boolean) =>
    post<void>(pathOf(DEFAULT_API.HOUSE_FOLLOW, isForSale), { houseId, follow }),

  /** An application, which waits for approval. */
  updateHouseStatus: (params: { houseId: string; type: number }, isForSale: boolean, isShowLoading = false) =>
    post<void>(pathOf(DEFAULT_API.HOUSE_STATUS, isForSale), params, { isShowLoading }),
  updateHouseStatusMarkLog: (params: StatusChangeLog, isForSale: boolean) =>
    log(pathOf(DEFAULT_API.HOUSE_STATUS_MARK_LOG, isForSale), params),
  updateHouseStatusToInvalid: (params: { houseId: string }, isForSale: boolean, isShowLoading = false) =>
    post<void>(pathOf(DEFAULT_API.HOUSE_STATUS_INVALID, isForSale), params, { isShowLoading }),
  updateHouseUnionStatus: (params: { id: string; isUnion: 0 | 1 }, isForSale: boolean, isShowLoading = false) =>
    post<void>(pathOf(DEFAULT_API.HOUSE_UNION, isForSale), params, { isShowLoading }),

  /** In 万 for a sale, in 元 a month for a rent. */
  updateHousePrice: (params: { houseId: string; price: string }, isForSale: boolean, isShowLoading = false) =>
    post<void>(pathOf(DEFAULT_API.HOUSE_PRICE, isForSale), params, { isShowLoading }),
  updateHousePriceMarkLog: (houseId: string, isForSale: boolean) =>
    log(pathOf(DEFAULT_API.HOUSE_PRICE_MARK_LOG, isForSale, houseId)),
  getModifyPriceLog: (params: PagedListRequest & { houseId: string }, isForSale: boolean) =>
    request<PagedListReply<PriceChange>>({
      url: pathOf(DEFAULT_API.HOUSE_PRICE_HISTORY, isForSale),
      method: 'POST',
      params,
      isNotCheckRequest: true,
    }),
  /** What the owner would take at least; nothing when he has not said so. */
  getMinimumPrice: (houseId: string, isForSale: boolean) =>
    request<{ minimumPrice?: number }>({
      url: pathOf(DEFAULT_API.HOUSE_MINIMUM_PRICE, isForSale, houseId),
      isShowLoading: true,
    }),

  /** The pinned ones first, then the newest. */
  getHouseFollowUps: (params: PagedListRequest & { houseId: string }, isForSale: boolean) =>
    request<PagedListReply<FollowUpEntry>>({
      url: pathOf(DEFAULT_API.HOUSE_FOLLOW_UP_LIST, isForSale),
      method: 'POST',
      params,
      isNotCheckRequest: true,
    }),
  /** 1 for a sale, 2 for a rent. */
  getFollowUp: (kindNumber: 1 | 2) =>
    request<FollowUpTemplate[]>({ url: path(DEFAULT_API.HOUSE_FOLLOW_UP_TEMPLATES, kindNumber) }),
  /** 1: no more can be pinned, so it was saved as an ordinary one. */
  addFollowUp: (params: HouseFollowUpRequest, isForSale: boolean, isShowLoading = false) =>
    post<number>(pathOf(DEFAULT_API.HOUSE_FOLLOW_UP, isForSale), params, { isShowLoading }),
};
