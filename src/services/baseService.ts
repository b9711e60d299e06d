import { baseBffPaths, basePaths } from '@/core/api/basePaths';
import { path } from '@/core/api/path';
import { sessionMidPaths } from '@/core/api/sessionPaths';
import { systemBffPaths, systemConsumerPaths, systemPaths } from '@/core/api/systemPaths';
import { config } from '@/core/config';
import type { RequestOptions } from '@/core/http/RequestOptions';
import { read, request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { appendFile } from '@/device/formFile';
import type { SystemEnums } from './systemEnums';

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
  district?: string;
  address: string;
  distance?: string;
  /** "120.61,31.29", the longitude first. */
  location: string;
}

export interface CustomerServiceConfig {
  /** Whether the floating service button may show. */
  cusSer: boolean;
  cusPNumber: string;
  /** Address of the picture to scan with WeChat. */
  cusQrCode?: string;
}

/** Mini-program name to its package. */
export type MiniAppPackage = Record<string, { appId: string; version: string; wgtUrl: string } | undefined>;

interface Switch {
  available: boolean;
}

/** Where a house can be offered besides. */
export interface ThirdPlatform {
  code: number;
  name: string;
  open: boolean;
  /** The address of a picture. */
  logo: string;
}

/** What the network has set up, by key. */
export interface Configurations {
  /** Which fields of the profile the user may edit. */
  app_user_info: Switch & { phone: boolean; name: boolean; certificate: boolean; avatar: boolean };
  /** Whether a house's address is shown. */
  house_show_address: Switch;
  third_platform_select: { configThirdPlatformSelectList: ThirdPlatform[] };
  /** A notice shows so many days before a certificate expires. */
  certificate_other_role_upload_certificate: { otherRoleUploadCertificateTime: number };
  /** Whether written entrust agreements begin as type 1. */
  certificate_delegate_type: Switch;
  /** Whether the pictures of projects may be saved, how many at once, and whether they carry the network's mark. */
  new_house_picture_download: Switch & { maxDownloadNum: number; isWatermark: boolean };
}

/** A customer whom the network has just given to the user. */
export interface PushedCustomer {
  customerName: string;
  phone: string;
  liveTitle: string;
}

/** A picked or taken photo, by its address on this device. */
type LocalPhoto = { url: string } | { path: string };

const PICTURE_NAME = 'image.png';

/** The form of one picture on this device. */
export async function uploadForm(address: string, field = 'file') {
  const form = new FormData();
  await appendFile(form, field, address, PICTURE_NAME);
  return form;
}

/** A photo may have 10 MB. Two equal pictures are two uploads, so the duplicate guard stays out of it. */
const upload = { method: 'POST', timeout: 120_000, isNotCheckRequest: true } as const;

/** What many areas ask for. */
export const baseApi = {
  uploadFile: (params: FormData, options: { timeout?: number; isSilent?: boolean } = {}, isShowLoading = false) =>
    request<UploadReply>({
      url: systemPaths.POST_UPLOAD_FILE,
      params,
      isUploadFile: true,
      isShowLoading,
      ...upload,
      ...options,
    }),

  uploadFileCommon: async (photo: LocalPhoto) =>
    request<CommonUploadReply>({
      url: basePaths.POST_UPLOAD_FILE_COMMON,
      params: await uploadForm('url' in photo ? photo.url : photo.path),
      ...upload,
    }),

  getSystemEnum: <Type extends keyof SystemEnums>(
    params: { type: Type },
    isShowLoading = false,
    headers?: RequestOptions['headers'],
  ) =>
    request<SystemEnums[Type]>({
      url: systemBffPaths.GET_SYSTEM_ENUM,
      baseUrl: config.getDomain(headers?.region)?.BFF_API,
      params,
      isShowLoading,
      headers,
    }),

  /** What is not set up reads as an empty record. */
  async getConfigByKeys<Key extends keyof Configurations>(keys: Key[]) {
    const reply = await request<Partial<Configurations> | null>({
      url: basePaths.GET_CONFIG_BY_KEYS,
      method: 'POST',
      params: keys,
      isNotCheckRequest: true,
    });
    return Object.fromEntries(keys.map((key) => [key, reply?.[key] ?? {}])) as {
      [Each in Key]: Partial<Configurations[Each]>;
    };
  },

  getCityArea: (regionCode: string) => request<Named[]>({ url: path(basePaths.GET_CITY_AREA, regionCode) }),
  getTradeArea: (areaId: string) => request<Named[]>({ url: path(basePaths.GET_TRADE_AREA, areaId) }),
  getAreaAndTrade: (regionCode: string) =>
    request<AreaWithTrades[]>({ url: path(basePaths.GET_AREA_AND_TRADE, regionCode) }),

  getMetroLineList: () => request<{ subwayLineNames: string[] }>({ url: basePaths.GET_METRO_LINE_LIST }),
  getMetroSiteList: (line: string) => request<MetroSite[]>({ url: path(basePaths.GET_METRO_SITE_LIST, line) }),

  getBrandList: () => request<Named[]>({ url: basePaths.GET_BRAND_LIST }),
  /** Of the user's own region, unless another is named. */
  getBrandListPage: (
    region: string | undefined,
    params: { isValid: true; page?: number; size: number; name: string },
  ) =>
    request<PagedListReply<Named>>({
      url: basePaths.GET_BRAND_LIST_PAGE,
      method: 'POST',
      params,
      headers: region ? { region } : undefined,
    }),

  sendOauthSmsCode: (params: { phone: string; t: number }, isShowLoading = true) =>
    request<void>({
      url: sessionMidPaths.SEND_OAUTH_SMS_CODE,
      method: 'POST',
      urlType: config.URL_TYPE_COMMON,
      params,
      noToken: true,
      isShowLoading,
    }),

  getMiniPackage: (params: object = {}) =>
    request<MiniAppPackage>({
      url: systemConsumerPaths.GET_MINIAPP_PACKAGE_LIST,
      params,
      baseUrl: config.getDomain()?.C_API,
    }),
  getMiniAppQrCode: (params: object, isShowLoading = false) =>
    read<{ qrCode: string }>(baseBffPaths.GET_MINIAPP_QRCODE, params, {
      baseUrl: config.getDomain()?.BFF_API,
      isShowLoading,
    }),

  mapKeyWordsSearch: (params: { keyword: string; location: string | null }, isShowLoading = false) =>
    request<FoundPlace[]>({ url: basePaths.MAP_KEYWORDS_SEARCH, method: 'POST', params, isShowLoading }),
  getLocationInfoByLocation: (params: { longitude: number; latitude: number }) =>
    request<{ locationBody: { formatted_address: string } }>({
      url: basePaths.GET_LOCATION_INFO,
      method: 'POST',
      params,
    }),

  getTencentSign: () => request<string>({ url: basePaths.GET_TENCENT_SIGN }),

  getOnlineServiceUserId: (isShowLoading = false) =>
    request<{ userId: string; photoId: string; name: string }>({
      url: basePaths.GET_ONLINE_SERVICE_USER,
      isShowLoading,
    }),
  getCustomerServiceConfig: () => request<CustomerServiceConfig>({ url: basePaths.GET_CUSTOMER_SERVICE_CONFIG }),
  getUserPrivatePhone: (userId: string) => request<string>({ url: path(basePaths.GET_USER_PRIVATE_PHONE, userId) }),

  /** Asked every 30 seconds, unasked by the user: a failure shows nothing. */
  getKwcCustomerPush: () => request<PushedCustomer[]>({ url: basePaths.GET_KWC_CUSTOMER_PUSH, isSilent: true }),
};
