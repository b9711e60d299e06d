import { apiPrefixes } from '../apiPrefixes';

export const newHomePaths = {
  /** These are followed by the project's id. */
  NEW_HOUSE_DETAIL: '/appapi/newHouse/detail',
  NEW_HOUSE_ESTATESELLING: '/appapi/newHouse/sellingPoint',
  NEW_HOUSE_DETAIL_TIME: '/appapi/newHouse/detailTime',
  NEW_HOUSE_STATUS: '/appapi/newHouse/status',

  NEW_HOUSE_ESTATE_LEVEL_LIST: '/appapi/newHouse/level/list',
  NEW_HOUSE_DYNAMIC: '/appapi/newHouse/dynamic/list',
  NEW_HOUSE_FOLLOW: '/appapi/newHouse/follow',
  NEW_HOUSE_FOLLOW_CANCEL: '/appapi/newHouse/follow/cancel',
  DELETE_HOUSE_VIDEO: '/appapi/house/video/delete',
  POST_TAKE_LOOK_BONUS_INFO: '/appapi/newHouse/takeLookBonus/list',
};

/** On the aggregation host. */
export const newHomeBffPaths = {
  NEW_HOUSE_TAG_LIST: `${apiPrefixes.API_BFF}/newHouse/tag/list`,
};
