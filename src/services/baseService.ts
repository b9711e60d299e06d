import { BFF_API, C_BFF_API, DEFAULT_API, MID_API, path } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';

export interface UploadReply {
  id: string;
  httpPath: string;
}

export interface CommonUploadReply {
  fileId: string;
  fileUrl: string;
}

interface Named {
  id: string;
  name: string;
}

interface Place {
  latitude: number;
  longitude: number;
}

export interface AreaWithTrades extends Place {
  areaId: string;
  areaName: string;
  tradeAreaList: (Named & Place)[];
}

export interface MetroSite {
  subwaySiteId: string;
  subwaySiteName: string;
  gcjLatitude: number;
  gcjLongitude: number;
}

export interface FoundPlace {
  name: string;
  address: string;
  distance?: string;
  /** "120.61,31.29", the longitude first. */
  location: string;
}

export interface CustomerServiceConfig {
  /** Whether the floating service button may show. */
  cusSer: boolean;
  cusPNumber: string;
}

/** Mini-program name to its package. */
export type MiniAppPackage = Record<string, { appId: string; version: string; wgtUrl: string } | undefined>;

/** A photo may have 10 MB. */
const UPLOAD_TIMEOUT = 120_000;

/** The form of one picture; the file keeps its own type, the back end asks for this name. */
export function uploadForm(file: Blob | { uri: string }) {
  const form = new FormData();
  if ('uri' in file) {
    form.append('file', { ...file, type: 'multipart/form-data', name: 'image.png' } as unknown as Blob);
  } else form.append('file', file, 'image.png');
  return form;
}

/** What many areas ask for. */
export const baseApi = {
  uploadFile: (params: FormData, options: { timeout?: number } = {}, isShowLoading = false) =>
    request<UploadReply>({
      url: DEFAULT_API.POST_UPLOAD_FILE,
      method: 'POST',
      params,
      isUploadFile: true,
      timeout: UPLOAD_TIMEOUT,
      isShowLoading,
      ...options,
    }),

  uploadFileCommon: (params: FormData) =>
    request<CommonUploadReply>({
      url: DEFAULT_API.POST_UPLOAD_FILE_COMMON,
      method: 'POST',
      params,
      timeout: UPLOAD_TIMEOUT,
    }),

  getSystemEnum: <T>(params: { type: string }) =>
    request<T>({ url: BFF_API.GET_SYSTEM_ENUM, params, baseUrl: config.getDomain()?.BFF_API }),

  getConfigByKeys: <Key extends string>(params: Key[]) =>
    request<Partial<Record<Key, Record<string, unknown>>>>({
      url: DEFAULT_API.GET_CONFIG_BY_KEYS,
      method: 'POST',
      params,
      isNotCheckRequest: true,
    }),

  getCityArea: (regionCode: string) => request<Named[]>({ url: path(DEFAULT_API.GET_CITY_AREA, regionCode) }),
  getTradeArea: (areaId: string) => request<Named[]>({ url: path(DEFAULT_API.GET_TRADE_AREA, areaId) }),
  getAreaAndTrade: (regionCode: string) =>
    request<AreaWithTrades[]>({ url: path(DEFAULT_API.GET_AREA_AND_TRADE, regionCode) }),

  getMetroLineList: () => request<{ subwayLineNames: string[] }>({ url: DEFAULT_API.GET_METRO_LINE_LIST }),
  getMetroSiteList: (line: string) => request<MetroSite[]>({ url: path(DEFAULT_API.GET_METRO_SITE_LIST, line) }),

  getBrandList: () => request<Named[]>({ url: DEFAULT_API.GET_BRAND_LIST }),
  getBrandListPage: (region: string, params: { isValid: true; page: number; size: number; name: string }) =>
    request<PagedListReply<Named>>({
      url: DEFAULT_API.GET_BRAND_LIST_PAGE,
      method: 'POST',
      params,
      headers: { region },
    }),

  sendOauthSmsCode: (params: { phone: string; t: number }, isShowLoading = true) =>
    request<void>({
      url: MID_API.SEND_OAUTH_SMS_CODE,
      method: 'POST',
      urlType: config.URL_TYPE_COMMON,
      params,
      noToken: true,
      isShowLoading,
    }),

  getMiniPackage: (params: object = {}) =>
    request<MiniAppPackage>({ url: C_BFF_API.GET_MINIAPP_PACKAGE_LIST, params, baseUrl: config.getDomain()?.C_API }),
  getMiniAppQrCode: (params: object) =>
    request<{ qrCode: string }>({
      url: BFF_API.GET_MINIAPP_QRCODE,
      method: 'POST',
      params,
      baseUrl: config.getDomain()?.BFF_API,
    }),

  mapKeyWordsSearch: (params: { keyword: string; location: string | null }, isShowLoading = false) =>
    request<FoundPlace[]>({ url: DEFAULT_API.MAP_KEYWORDS_SEARCH, method: 'POST', params, isShowLoading }),
  getLocationInfoByLocation: (params: { longitude: number; latitude: number }) =>
    request<{ locationBody: { formatted_address: string } }>({
      url: DEFAULT_API.GET_LOCATION_INFO,
      method: 'POST',
      params,
    }),

  getTencentSign: () => request<string>({ url: DEFAULT_API.GET_TENCENT_SIGN }),

  getOnlineServiceUserId: (isShowLoading = false) =>
    request<{ userId: string; photoId: string; name: string }>({
      url: DEFAULT_API.GET_ONLINE_SERVICE_USER,
      isShowLoading,
    }),
  getCustomerServiceConfig: () => request<CustomerServiceConfig>({ url: DEFAULT_API.GET_CUSTOMER_SERVICE_CONFIG }),
  getUserPrivatePhone: (userId: string) => request<string>({ url: path(DEFAULT_API.GET_USER_PRIVATE_PHONE, userId) }),

  /** Asked every 30 seconds, unasked by the user: a failure shows nothing. */
  getKwcCustomerPush: () => request<object[]>({ url: DEFAULT_API.GET_KWC_CUSTOMER_PUSH, isSilent: true }),
};
