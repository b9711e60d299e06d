import { path } from '@/core/api/path';
import { postersPaths } from '@/core/api/postersPaths';
import { post, request } from '@/core/http/request';
import { log } from './houseDetailService';

export interface ShareTextTemplate {
  templateName: string;
  templateContent: string;
}

/** A customer has got a house. */
export interface ShareStatisticsRecord {
  houseId: string;
  type: 1;
  userId: string;
}

/** Houses that agents pass on. */
export const houseShareRequests = {
  getHouseShareStatistics: (params: ShareStatisticsRecord) => log(postersPaths.POST_HOUSE_SHARE_STATISTICS, params),

  /** "1" for sale, "2" for rent. */
  getShareTextList: (houseId: string, houseKind: '1' | '2') =>
    request<ShareTextTemplate[] | null>({ url: path(postersPaths.GET_SHARE_TEXT_LIST, houseId, houseKind) }),

  /** Registers houses, their ids joined by ",", as one recommendation; gives its id. */
  postPosterPushId: (params: { houseId: string; userId: string; type: 0 }) =>
    post<string | number>(postersPaths.POST_POSTER_PUSH_ID, params, { isSilent: false }),
};
