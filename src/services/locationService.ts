import { DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';

export interface StoreLocation {
  countryId: string;
  countryName: string;
  staticMapUrl: string;
}

export interface XcxQrCodeRequest {
  page: string;
  targetPage: string;
  width: number;
  scene: string;
  type?: number;
}

export const locationApi = {
  /** Without a user the signed-in one's store. */
  getAgentOfStoreLocation: ({ userId }: { userId?: string } = {}) =>
    request<StoreLocation>({ url: path(DEFAULT_API.USER_LOCATION, { userId }) }),

  getXCXQrCode: (params: XcxQrCodeRequest) =>
    request<{ qrCode: string }>({
      url: DEFAULT_API.XCX_QR_CODE,
      method: 'POST',
      baseUrl: config.getDomain()?.C_API,
      params,
      noToken: true,
    }),
};
