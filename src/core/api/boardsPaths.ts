/**
 * Names the request addresses for the data boards, store targets, charts, reports, the data
 * screens and the figures of single agents. Charts and screens have similar keys but separate
 * addresses: POST_COMMISSION_AREA_CHART is under /chart, POST_COMMISSION_ECHART_DATA_SCREEN under
 * /screen. The notes "The same." refer back to the agent's id at GET_AGENT_SCORE_INFO, past
 * entries without such a note, so keep the order or write the note out when moving a line. For
 * agent 42 the caller adds the separator and the id, as in /agent/cloud/score/detail/42, since the
 * stored text ends without a slash.
 */
export const boardsPaths = {
  DATA_BOARD_DONE: '/data/board/done',
  DATA_BOARD_HOUSE: '/data/board/house',
  DATA_BOARD_SURVEY: '/data/board/survey',
  DATA_BOARD_SUBSCRIBE: '/data/board/subscribe',
  PROFIT_BOARD: '/data/board/profit',
  TARGET_MANAGE_LIST: '/target/store/list',
  GET_STORE_TARGET: '/target/store/detail',
  SAVE_STORE_TARGET: '/target/store/save',
  POST_COMMISSION_AREA_CHART: '/chart/commission/area',
  POST_GMV_COMMISSION_AREA_CHART: '/chart/gmv/area',
  POST_COMMISSION_COLUMN_CHART: '/chart/commission/column',
  GET_STORE_ADN_USERREPORT: '/report/store/user',
  GET_TRADE_HOTHOUSETOP: '/report/hot/trade',
  GET_NEW_HOTHOUSETOP: '/report/hot/new',
  POST_COMMISSION_ECHART_DATA_SCREEN: '/screen/commission/chart',
  POST_GMV_ECHART_DATA_SCREEN: '/screen/gmv/chart',
  POST_HOUSE_ECHART_DATA_SCREEN: '/screen/house/chart',
  POST_STORE_USER_STATISTICS_SCREEN: '/screen/store/statistics',
  POST_STORE_USER_DATA_SCREEN: '/screen/store/trend',
  POST_CUSTOMER_ECHART_DATA_SCREEN: '/screen/customer/chart',
  POST_CLIENT_CUSTOMER_DATA_SCREEN: '/screen/client/user',
  POST_CLIENT_VIDEO_DATA_SCREEN: '/screen/client/video',
  POST_CLIENT_SURVEY_NEW_DATA_SCREEN: '/screen/client/new',
  POST_CLIENT_SURVEY_ACTIVE_DATA_SCREEN: '/screen/client/active',
  GET_CITY_LIST_FILTER_DATA_SCREEN: '/screen/city/list',
  GET_CITY_NAME_BY_LA_LO: '/screen/city/position',
  POST_COMMISSION_GMV_DATA_DETAIL_SCREEN: '/screen/gmv/detail',
  POST_CUSTOMER_DATA_DETAIL_SCREEN: '/screen/customer/detail',
  POST_STORE_DATA_DETAIL_SCREEN: '/screen/store/detail',
  POST_HOUSE_DATA_DETAIL_SCREEN: '/screen/house/detail',
  /** Followed by the agent's id. */
  GET_AGENT_SCORE_INFO: '/agent/cloud/score/detail',
  POST_TACK_LOOK_TOP: '/agent/look/top',
  /** The same. */
  GET_AGENT_TOP_DISTRICT: '/agent/district/top',
  POST_AGENT_TRADE_AREA_TOP: '/agent/trade/area/top',
  /** The same. */
  GET_AGENT_LOOK_STATISTICS: '/agent/look/statistics',
  /** The same. */
  GET_AGENT_FOLLOW_UPS: '/agent/follow/trend',
};

/** On the aggregation host. */
export const boardsBffPaths = {};
