import { path } from '@/core/api/path';
import { sessionMidPaths, sessionPaths } from '@/core/api/sessionPaths';
import { config } from '@/core/config';
import { read, request } from '@/core/http/request';
import { isScanLogin } from '@/core/ownAddress';
import { baseApi } from './baseService';

export interface LoginRequest {
  account: string;
  /** Enciphered together with `s`, so that no two requests carry the same text. */
  password: string;
  /** When the user pressed the button, in milliseconds. */
  s: number;
  scope: 3;
  deviceInfo: { uuid: string; uniqueId: string };
  smsCode?: string;
}

export interface LoginResult {
  token: string;
  /** The public id, by which chat and push know the user. */
  userId: string;
  name: string;
  /** The numeric role code. */
  role: string;
  region?: string;
  details?: { regionCode?: string; regionName?: string };
  /** The account has to choose a password of its own first. */
  firstLogin?: boolean;
  /** The programmes that the account may use: without this one it does not get in. */
  programScope: string | string[];
}

export interface UserInfo {
  id: string;
  name: string;
  brandId?: string;
  brandWatermark?: string;
  brandLogo?: string;
  userCode: string;
  /** Of the square portrait, and its address. */
  onePhotoId?: string;
  onePhotoUrl?: string;
  /** The same of the upright one. */
  photoId?: string;
  photo?: string;
  /** Of the picture by which others add the user in WeChat, and whether his card shows it. */
  weChatUrl?: string;
  isShow?: 0 | 1;
  cellPhone: string;
  /** Of the identity card. */
  certificateNumber?: string;
  groupId?: string;
  groupName?: string;
  companyId?: string;
  storeId?: string;
  roleName?: string;
  /** 1 for somebody of a department, 2 for somebody of a store. */
  roleType?: number;
  departmentName?: string;
  departmentList?: string[];
  isAMaster?: boolean;
  douyinUserId?: string;
  orgnzInfoVO?: {
    storeInfo?: {
      ogzStoreId?: string;
      ogzStoreName?: string;
      storeCode?: string;
      provinceName?: string;
      cityName?: string;
      countryName?: string;
      address?: string;
    };
    storeGroupInfo?: { ogzGroupName?: string };
  };
}

export interface SuperLoginResult {
  token: string;
  userId: string;
  role: string;
  details: UserInfo & { levelApp?: string };
}

export interface UserCity {
  /** The six-digit area code. */
  cityCode: string;
  cityName: string;
  pinyin: string;
  region: string;
}

export interface UserBrand {
  /** Null stands for the roles that belong to no brand. */
  brandId: string | null;
  brandName: string;
}

export interface UserRole {
  roleCode: string;
  roleName?: string;
  brandId?: string;
}

export interface UserRoleGroup {
  groupName: string;
  roles: UserRole[];
}

type Headers = Record<string, string>;

const common = { urlType: config.URL_TYPE_COMMON };

/** Signing in and out, passwords, and what an account may choose to work as. */
export const accountService = {
  login: (params: LoginRequest, isShowLoading = false) =>
    request<LoginResult>({
      url: sessionMidPaths.LOGIN_V2,
      method: 'POST',
      ...common,
      params,
      noToken: true,
      isShowLoading,
    }),

  logout: () =>
    request<void>({ url: path(sessionMidPaths.LOGOUT, { scope: 3 }), method: 'POST', isShowLoading: true, ...common }),

  changePassword: (params: { oldPassWord: string; newPassWord: string; newPassWordConfirm: string }) =>
    request<void>({ url: sessionMidPaths.CHANGE_PASSWORD, method: 'POST', ...common, params }),

  findPassword: (params: { phone: string; code: string; freshPassword: string }) =>
    request<void>({ url: sessionMidPaths.FIND_PASSWORD, method: 'POST', ...common, params }),

  fpSendVerCode: (params: { phone: string }, headers: { sign: string; t: string }) =>
    request<void>({ url: sessionMidPaths.FP_SEND_VERCODE, method: 'POST', ...common, params, headers, noToken: true }),

  qrCodeLogin: (code: string) =>
    request<void>({ url: path(sessionMidPaths.POST_CODE_LOGIN, { code }), method: 'POST', ...common }),

  qrCodeLoginCancel: (code: string) =>
    request<void>({ url: path(sessionMidPaths.POST_CODE_CANCEL, { code }), method: 'POST', ...common }),

  /** Tells the platform that its code was scanned; whoever asks shows the failure. */
  commitScan: (address: string) =>
    isScanLogin(address)
      ? request<void>({ url: '', baseUrl: new URL(address).href, method: 'POST', isSilent: true })
      : Promise.reject({ code: -1, errorMsg: '登录失败，二维码未识别' }),

  /** Explicit headers ask for somebody whose session is not stored yet. */
  getUserInfo: (isShowLoading = false, headers?: Headers) =>
    request<UserInfo>({ url: sessionPaths.GET_SELF_INFO, isShowLoading, headers }),

  /** Only agents have one. */
  getUserCreditScore: (userId: string) =>
    request<{ creditScore?: number }>({ url: path(sessionPaths.GET_GOID_COINS, userId) }),

  registerPushNotification: (params: object) =>
    request<void>({
      url: sessionPaths.REGISTER_PUSH_NOTIFICATION,
      method: 'POST',
      ...common,
      params,
      isNotCheckRequest: true,
    }),

  unRegisterPushNotification: () => request<void>({ url: sessionPaths.UNREGISTER_PUSH_NOTIFICATION, ...common }),

  superLogin: (params: { userId: string }, isShowLoading = false) =>
    request<SuperLoginResult>({ url: sessionPaths.SUPER_LOGIN, method: 'POST', params, isShowLoading }),

  getUserRoleName: baseApi.getSystemEnum<'userRoleCodeToAbbr'>,

  userCityList: (isShowLoading = false) =>
    request<UserCity[]>({ url: sessionMidPaths.GET_USER_CITY_LIST, ...common, isShowLoading }),

  getUserBrandList: (params: { region: string }, isShowLoading = false) =>
    request<UserBrand[]>({ url: sessionMidPaths.GET_USER_BRAND_LIST, ...common, params, isShowLoading }),

  getUserRoleList: (params: { brandId: string; region: string }, isShowLoading = false) =>
    read<UserRoleGroup[]>(sessionMidPaths.GET_USER_ROLE_LIST, params, { ...common, isShowLoading }),

  switchUserRole: (params: { brandId: string; region: string; roleCode: string }, isShowLoading = false) =>
    request<LoginResult>({ url: sessionMidPaths.SWITCH_USER_ROLE, method: 'POST', ...common, params, isShowLoading }),

  loginCallback: (address: string, params: object) =>
    request<unknown>({ url: '', baseUrl: address, method: 'POST', params, noToken: true }),

  registerFake: (params: object) =>
    request<unknown>({ url: sessionPaths.REGISTER_FAKE, method: 'POST', params, noToken: true }),

  getUserAllRoles: () => request<unknown>({ url: sessionPaths.GET_ROLE }),

  userChangeRole: (params: object) => request<unknown>({ url: sessionPaths.CHANGE_ROLE, method: 'POST', params }),
};
