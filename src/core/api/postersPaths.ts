import { apiPrefixes } from '../apiPrefixes';

export const postersPaths = {
  POST_HOUSE_SHARE_STATISTICS: '/house/share/statistics',
  /** Followed by the house's id and the kind of house. */
  GET_SHARE_TEXT_LIST: '/house/share/text/list',
  POST_POSTER_PUSH_ID: '/poster/push/create',
  POST_POSTER_BACKGROUND_IMAGE: '/poster/background/list',
  GET_CONTRACTCOMMISSIONINFO: '/poster/contract/commission',
  POST_MATERIAL_LIST: '/poster/material/list',
  GET_MATERIAL_MARK: '/poster/material/mark',
  POST_MATERIAL_CALENDARLIST: '/poster/material/calendar',
};

/** On the aggregation host. */
export const postersBffPaths = {
  GET_LUCKY_CHARM_INVITE_USER_NUMS: `${apiPrefixes.API_BFF}/activity/luckyCharm/inviteNums`,
  GET_LUCKY_CHARM_LOG: `${apiPrefixes.API_BFF}/activity/luckyCharmLog`,
};
