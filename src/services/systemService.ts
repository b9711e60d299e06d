import { DEFAULT_API } from '@/core/api';
import type { Authenticate } from '@/core/api/Authenticate';
import { request } from '@/core/http/request';

export interface AuthorityRequest {
  server: 'App';
  resource: string[];
}

export const systemApi = {
  /** Explicit headers ask for somebody whose session is not stored yet. */
  getAuthority: (params: AuthorityRequest, headers?: Record<string, string>) =>
    request<Authenticate>({
      url: DEFAULT_API.GET_AUTHENTICATE,
      method: 'POST',
      params,
      headers,
      isNotCheckRequest: true,
    }),
};
