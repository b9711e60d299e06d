import { accountPaths } from '@/core/api/accountPaths';
import { request } from '@/core/http/request';

/** A phone that the account has been used on. */
export interface SignedInDevice {
  /** As the app on that phone knows itself. */
  uniqueId: string;
  name: string;
  system: string;
  /** When it last told of itself, as YYYY-MM-DD HH:mm. */
  seenAt: string;
}

export const deviceApi = {
  getDeviceList: () => request<SignedInDevice[]>({ url: accountPaths.GET_DEVICE_LIST }),
};
