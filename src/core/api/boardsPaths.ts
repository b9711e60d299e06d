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
};

/** On the aggregation host. */
export const boardsBffPaths = {};
