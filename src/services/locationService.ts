/*
 * Looks up a store's location and obtains a QR code through the shared `request`; the two calls
 * are independent and keep no state here.
 */
import { path } from '@/core/api/path';
import { systemPaths } from '@/core/api/systemPaths';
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
    request<StoreLocation>({ url: path(systemPaths.USER_LOCATION, { userId }) }),

  // Reads the `C_API` domain at each call, so a later configuration change takes effect; without a
  // configured domain, `baseUrl` is undefined.
  getXCXQrCode: (params: XcxQrCodeRequest) =>
    request<{ qrCode: string }>({
      url: systemPaths.XCX_QR_CODE,
      method: 'POST',
      baseUrl: config.getDomain()?.C_API,
      params,
      noToken: true,
    }),
};
