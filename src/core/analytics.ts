import { systemPaths } from './api/systemPaths';
import { request } from './http/request';

interface BuriedPointReport {
  channel: 2;
  action: string;
}

export const postBuriedPoint = (params: BuriedPointReport) =>
  request<void>({ url: systemPaths.POST_BURIED_POINT, method: 'post', params, isSilent: true });

/** Reports a user action to product analytics; nobody waits for it or acts on its result. */
export const setPointParams = ({ action }: { action: string }) =>
  postBuriedPoint({ channel: 2, action }).catch(() => undefined);
