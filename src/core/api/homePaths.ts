import { apiPrefixes } from '../apiPrefixes';

export const homePaths = {
  HOME_ICON: '/home/icon/list',
  HOME_APPLICATION_BUTTON_LIST: '/home/application/button/list',
  /** Followed by the version of the list. */
  HOME_IMAGE_LIST: '/home/image/list',
  HOME_AGENT_HONOR_LIST: '/home/agent/honor/list',
  HOME_TRIP_PAIHANG: '/home/trip/ranking',
  HOME_QUOTATION_ANALYSIS_DATA: '/home/quotation/analysis',
  GET_PQ_VIDEO_LIST: '/home/video/list',
  REPORT_TAB: '/home/report/level',
  HOME_NEW_STAT_TRADE_MORE: '/home/stat/trade/list',
  HOME_NEW_STAT_TRADE_TOTAL: '/home/stat/trade/total',
  HOME_NEW_STAT_RENT_MORE: '/home/stat/rent/list',
  HOME_NEW_STAT_RENT_TOTAL: '/home/stat/rent/total',
  HOME_NEW_STAT_CUSTOM_MORE: '/home/stat/custom/list',
  HOME_NEW_STAT_CUSTOM_TOTAL: '/home/stat/custom/total',
  HOME_NEW_STAT_NEWS_MORE: '/home/stat/new/list',
  HOME_NEW_STAT_NEWS_TOTAL: '/home/stat/new/total',
  /** Of somebody else with his id behind it. */
  QUALIFICATION_DETAIL: '/agent/qualification/detail',
};

export const homeMidPaths = {
  /** Followed by the version of the order. */
  DEFAULT_ICON_ORDER: '/system/cfg/common/app_icon_order_num',
  HOME_COMMISSON_NEW: '/home/stat/commission',
  HOME_NEW_STAT_PERF_MORE: '/home/stat/performance/list',
};

export const homeBffPaths = {
  GET_HOME_BANNER_LIST: `${apiPrefixes.API_BFF}/common/getBannerList`,
};

/** Answered on the consumer host. */
export const homeConsumerPaths = {
  POST_SHORT_VIDEO_CATEGORIZE: '/short/video/categorize',
};

/** Answered on the host that the regions configure together. */
export const rankingPaths = {
  GET_RANKING_STORE_LIST: '/ranking/store/list',
  GET_RANKING_AGENT_LIST: '/ranking/agent/list',
};
