import { accountPaths } from '@/core/api/accountPaths';
import { post, request } from '@/core/http/request';

const isShowLoading = true;

/** Closes the user's account for good, once a code has proved that its number is his. */
export const accountLogoffService = {
  /** Gives what to tell the user. */
  sendAccountLogoff: (params: { phone: string }) =>
    post<string>(accountPaths.USER_ACCOUNT_LOG_OFF_SEND, params, { isShowLoading }),

  checkAccountLogoff: (params: { phone: string; code: string }) =>
    post(accountPaths.USER_ACCOUNT_LOG_OFF_CHECK, params, { isShowLoading }),

  sureAccountLogoff: () => request<void>({ url: accountPaths.USER_ACCOUNT_LOG_OFF_APPLY }),
};
