import { MID_API } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';

export const baseApi = {
  sendOauthSmsCode: (params: { phone: string; t: number }, isShowLoading = true) =>
    request<void>({
      url: MID_API.SEND_OAUTH_SMS_CODE,
      method: 'POST',
      urlType: config.URL_TYPE_COMMON,
      params,
      noToken: true,
      isShowLoading,
    }),
};
