/*
 * Fetches what the app needs to know about itself and its user, namely skin, updates, permissions
 * and switches by region, and passes error reports to a chat robot. All calls but `getAuthority`
 * set `urlType` or `baseUrl` themselves, so a change to one leaves the others' target alone.
 */
import type { Authenticate } from '@/core/api/Authenticate';
import { path } from '@/core/api/path';
import { systemMidPaths, systemPaths } from '@/core/api/systemPaths';
import { config } from '@/core/config';
import { request } from '@/core/http/request';

export interface AuthorityRequest {
  server: 'App';
  resource: string[];
}

/**
 * The two digits for minor and patch hold only up to 99: 3.4.100 would add up to 30500, the same
 * tag as 3.5.0.
 */
export interface UpdateCheck {
  appVersion: string;
  /** Major, then minor and patch as two digits each: 3.4.12 gives 30412. */
  versionTag: number;
  platform: 'iOS' | 'Android';
}

export interface UpdateCheckReply {
  update: boolean;
  /** What is new. */
  memo?: string;
  url: string;
  currentVersion: string;
  force: boolean;
  mandatoryLogin?: boolean;
}

interface Switch {
  available: boolean;
}

/**
 * Each part may be absent, so read it with `?.`. The rent switch is called `rentAvailable`, the
 * others `available`.
 */
export interface UserConfig {
  configHouseInformationDto?: { rentAvailable: boolean };
  configRentContractSimpleModeDto?: Switch;
  configContractSignModeDto?: Switch;
  configWarrantAllocationDto?: Switch;
}

export const systemApi = {
  /** JSON text. */
  getSkinResource: () =>
    request<string>({ url: path(systemMidPaths.SKIN, 'V1_1'), urlType: config.URL_TYPE_COMMON, isSilent: true }),

  /** The robot's reply has no code, so it must not read as a failure. */
  ddJSExceptionHandler: (report: object, environment: typeof config.APP_ENV = 'prod') =>
    request<void>({
      url: environment === 'prod' ? systemMidPaths.DD_WEBHOOK : systemMidPaths.DD_WEBHOOK_UAT,
      method: 'POST',
      baseUrl: config.chatRobotDomain,
      params: report,
      noToken: true,
      isSilent: true,
    }),

  // Goes out without a token, so it does not depend on a session.
  checkUpdate: (params: UpdateCheck) =>
    request<UpdateCheckReply>({
      url: systemMidPaths.CHECK_UPDATE,
      method: 'POST',
      urlType: config.URL_TYPE_COMMON,
      params,
      noToken: true,
      isSilent: true,
    }),

  /** Explicit headers ask for somebody whose session is not stored yet. */
  getAuthority: (params: AuthorityRequest, headers?: Record<string, string>, isSilent = false) =>
    request<Authenticate>({
      url: systemPaths.GET_AUTHENTICATE,
      method: 'POST',
      params,
      headers,
      isSilent,
      isNotCheckRequest: true,
    }),

  // The domain is looked up at each call, so a changed one counts from the next request. Without a
  // domain `baseUrl` is undefined.
  getUserConfigList: (region: string) =>
    request<UserConfig>({
      url: path(systemPaths.GET_USER_CONFIG_LIST, { region }),
      baseUrl: config.getDomain()?.commonApi,
      isNotCheckRequest: true,
    }),
};
