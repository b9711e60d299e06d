import { DEFAULT_API, NO_TOKEN_API, path } from '@/core/api';
import { config } from '@/core/config';
import type { RequestOptions } from '@/core/http/RequestOptions';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import { surroundings } from '@/core/surroundings';

export interface RegisterCity {
  cityName: string;
  /** The short code, which chooses the host that the application goes to. */
  abbreviated: string;
}

export interface RegisterStore {
  groupId: string;
  companyId: string;
  storeId: string;
  storeName: string;
  provinceName?: string;
  cityName?: string;
  countryName?: string;
  address?: string;
  principleList?: { username: string }[];
}

/** What an applicant tells about themselves. */
export interface PersonalInformation {
  cellPhone?: string;
  name?: string;
  clanType?: number | string;
  maritalStatus?: number | string;
  accountType?: number | string;
  /** Codes of the household's place. */
  provinceId?: string;
  cityId?: string;
  countryId?: string;
  /** The names to these codes, joined by ",". */
  accountLocation?: string;
  address?: string;
  certificateType?: number | string;
  certificateNumber?: string;
  age?: number | string;
  birthday?: string;
  attachmentUrlList?: string[];
  /** Highest education. */
  type?: number | string;
  school?: string;
  major?: string;
  isGraduate?: boolean;
  graduateDate?: string;
  eduAttachmentUrlList?: string[];
}

/** An application that the platform holds already. */
export interface HeldApplication extends PersonalInformation {
  /** 0 being checked, 1 accepted, 2 refused. */
  status?: number | string;
  /** Why it was refused. */
  reason?: string;
}

export interface RegisterApplication extends PersonalInformation {
  region: string;
  /** The SMS code that proved the phone. */
  code: string;
  groupId: string;
  companyId: string;
  storeId: string;
  /** Only of a talent. */
  brandId?: string;
  brandName?: string;
}

export interface RegisterBrand {
  id: string;
  name: string;
}

const NOT_OFFERED = '该城市暂不支持注册';

/** No applicant has a session, and one left over from an account that stopped half-way is none of that city's. */
async function ask<T>(region: string | undefined, isShowLoading: boolean, options: RequestOptions): Promise<T> {
  const baseUrl = region ? config.getDomain(region)?.API : undefined;
  if (!baseUrl) {
    surroundings.showError(NOT_OFFERED);
    throw { code: -1, errorMsg: NOT_OFFERED };
  }
  return request<T>({ ...options, baseUrl, noToken: true, isShowLoading });
}

/** Applying for an account; each request goes to the city that the applicant chose. */
export const registerApi = {
  QueryStoreInfoAccordinToInvitationCode: (code: string, region?: string, isShowLoading = false) =>
    ask<RegisterStore>(region, isShowLoading, {
      url: path(DEFAULT_API.QUERY_STORE_INFO_ACCORDIN_TO_INVITATION_CODE, code),
    }),

  sendUserVerifyCode: (region: string, params: { phone: string }, isShowLoading = false) =>
    ask<void>(region, isShowLoading, {
      url: DEFAULT_API.SEND_AGENT_REGISTER_PHONE_VERIFY_CODE,
      method: 'POST',
      params,
    }),

  /** Answers with the id of the application that the platform holds for the phone, if any. */
  checkUserVerifyCode: (region: string, params: { phone: string; code: string }, isShowLoading = false) =>
    ask<string | null>(region, isShowLoading, {
      url: DEFAULT_API.CHECK_AGENT_REGISTER_PHONE_VERIFY_CODE,
      method: 'POST',
      params,
    }),

  getInductionUserInfos: (region: string, userId: string, isShowLoading = false) =>
    ask<HeldApplication>(region, isShowLoading, { url: path(DEFAULT_API.GET_INDUCTION_USER_INFOS, userId) }),

  registerAgent: (region: string, params: RegisterApplication, isShowLoading = false) =>
    ask<void>(region, isShowLoading, {
      url: DEFAULT_API.POST_REGISTER_VOCATIONAL_WORK_ROLE,
      method: 'POST',
      params,
    }),

  sendEnablingUserVerifyCode: (region: string, params: { phone: string }, isShowLoading = false) =>
    ask<void>(region, isShowLoading, {
      url: DEFAULT_API.SEND_ENABLING_REGISTER_PHONE_VERIFY_CODE,
      method: 'POST',
      params,
    }),

  checkEnablingUserVerifyCode: (region: string, params: { phone: string; code: string }, isShowLoading = false) =>
    ask<{ userId?: string; status?: number | string } | null>(region, isShowLoading, {
      url: DEFAULT_API.CHECK_ENABLING_REGISTER_PHONE_VERIFY_CODE,
      method: 'POST',
      params,
    }),

  getBrandList: (region: string, params: PagedListRequest & { isValid: true }, isShowLoading = false) =>
    ask<PagedListReply<RegisterBrand>>(region, isShowLoading, {
      url: DEFAULT_API.GET_ENABLING_REGISTER_BRAND_LIST,
      method: 'POST',
      params,
    }),

  registerEnablingUser: (region: string, params: RegisterApplication, isShowLoading = false) =>
    ask<void>(region, isShowLoading, { url: DEFAULT_API.POST_REGISTER_ENABLING_ROLE, method: 'POST', params }),

  /** Two equal pictures are two uploads, so the duplicate guard stays out of it. On a slow line one takes its time. */
  uploadImage: (
    form: FormData,
    { region, folder = 'BAppImages' }: { region: string; folder?: string },
    isShowLoading = false,
  ) =>
    ask<{ path: string }>(region, isShowLoading, {
      url: path(DEFAULT_API.UPLOAD_IMAGE_NO_TOKEN, folder),
      method: 'POST',
      params: form,
      timeout: 120_000,
      isNotCheckRequest: true,
    }),
};

export const registerCityApi = {
  /** The cities that accept applications. */
  getCityList: (params: object = {}) =>
    request<RegisterCity[]>({
      url: NO_TOKEN_API.GET_CITY_LIST,
      method: 'POST',
      baseUrl: config.getDomain(config.DEFAULT_REGION)?.commonApi,
      params,
      noToken: true,
    }),

  post: (params: object) => request<unknown>({ url: DEFAULT_API.POST_URL, method: 'POST', params, noToken: true }),
};
