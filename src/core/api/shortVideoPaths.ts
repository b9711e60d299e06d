import { apiPrefixes } from '../apiPrefixes';

export const shortVideoPaths = {
  DOUYIN_AUTH: '/oauth/auth/douyin',
  KUAISHOU_AUTH: '/oauth/auth/kuaishou',
  /** Asked by phones without the platforms' own modules. */
  DOUYIN_CODE: '/oauth/code/douyin',
  KUAISHOU_CODE: '/oauth/code/kuaishou',
  BIND_USER_LIST: '/resource/third/platform/oauth/user/oauth/list',
  BIND_USER_BASE_INFOS: '/resource/third/platform/oauth/info',
  UN_BIND_USER_AUTH: '/resource/third/platform/oauth/invalid',
  DOUYIN_USER_DATA_OVERVIEW: '/resource/douyin/user/data/top/data',
  DOUYIN_USER_DATA_TREND: '/resource/douyin/user/data/get/data',
  DOUYIN_FANS_DATA_LINE_CHART: '/resource/douyin/user/data/fens/data',
  DOUYIN_FANS_DATA_PORTRAIT: '/resource/douyin/user/data/fens/portrait',
  GET_DOUYIN_VIDEO_LIST: '/resource/douyin/user/video/list',
  GET_DOUYIN_VIDEO_DETAILS: '/resource/douyin/user/video/info',
  KUSISHOU_USER_DATA_OVERVIEW: '/resource/kuaishou/user/video/summary',
  GET_KS_VIDEO_LIST: '/resource/kuaishou/user/video/list',
  GET_MY_SHORT_VIDEO_LIST: '/resource/user/video/page',
  /** Followed by the video's id. */
  DELETE_MY_SHORT_VIDEO_LIST: '/resource/user/video/delete',
  GET_SHORT_VIDEO_TAG_LIST: '/resource/user/video/tag/page',
  GET_MYAGENT_VIDEO_DATA: '/resource/user/video/agent/summary',
  POST_MYAGENT_VIDEO_AGENT_DATA: '/resource/user/video/agent/page',
  POST_MYAGENT_VIDEO_STORE_DATA: '/resource/user/video/agent/store/page',
  POST_SCRIPT_LIST_TYPE: `${apiPrefixes.API_RESOURCE}/script/list/type`,
  POST_SCRIPT_PAGE: `${apiPrefixes.API_RESOURCE}/script/page`,
  POST_SCRIPT_DATEIL: `${apiPrefixes.API_RESOURCE}/script/detail`,
  GET_VALIDATE_TEXT: '/resource/user/video/validate/text',
  POST_USER_VIDEO_DRAFT_SAVE: '/resource/user/video/draft/save',
  POST_USER_VIDEO_PUBLISH: '/resource/user/video/publish',
  POST_USER_THIRD_ACCOUNT_LIST: '/resource/user/video/third/account/list',
  GET_USER_VIDEO_DY_SHARE_ID: '/resource/user/video/dy/share/id',
  /** The cloud service that keeps the films. */
  CLOUD_VIDEO_UPLOAD: '/vod/upload',
};

/** On the aggregation host. */
export const shortVideoBffPaths = {};

/** On the consumer host. */
export const shortVideoConsumerPaths = {
  GET_C_SHORT_VIDEO_LIST: '/short/video/feed',
  /** Followed by the code of the city. */
  GET_C_SHORT_VIDEO_HOT_KEY_WORDS: '/short/video/hot/keywords',
  POST_C_SEARCH_SHORT_VIDEO: '/short/video/search',
  POST_C_SEARCH_SHORT_VIDEO_TAGS: '/short/video/search/tags',
  GET_HOUSE_SHORT_VIDEO_LIST: '/short/video/house/feed',
};
