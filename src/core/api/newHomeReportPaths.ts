import { apiPrefixes } from '../apiPrefixes';

export const newHomeReportPaths = {
  NEW_REPORT_LIST: '/appapi/report/list',
  /** Followed by the report's id. */
  NEW_REPORT_DETAIL: '/appapi/report/detail',
  NEW_REPORT_ADD: '/appapi/report/add',
  REPORT_REVIEW_V2: '/appapi/report/review',
  REPORT_PROGRESS_V2: '/appapi/report/progress',
  REPORT_EDIT_V2: '/appapi/report/edit',
  /** Followed by the report's id. */
  GET_REPORT_DETAIL_THIRD: '/appapi/report/v3/detail',
  ADD_HOUSE_REPORT_THIRD: '/appapi/report/v3/add',
  ADD_HOUSE_REPORT_FOLLOW_UP: '/appapi/report/followUp/add',
  GET_HOUSE_REPORT_FOLLOW_UP_LIST: '/appapi/report/followUp/list',
  GET_HOUSE_REPORT_CONFIG_ADD: '/appapi/report/config/add',
  GET_HOUSE_REPORT_CONFIG_DETAIL: '/appapi/report/config/detail',
  CHECK_STORE_MODEL_ENABLE: '/appapi/report/storeModel/enabled',
  DECLARATION_REPORT_LIST: '/appapi/report/own/list',

  NEW_TAKE_LIST_V2: '/appapi/newTakeLook/list',
  /** These two are followed by the take-look's id. */
  NEW_TAKE_DETAIL_V2: '/appapi/newTakeLook/detail',
  NEW_TAKE_TIME: '/appapi/newTakeLook/times',
  NEW_TAKE_SAVE: '/appapi/newTakeLook/add',
  NEW_TAKE_EDIT: '/appapi/newTakeLook/edit',
  NEW_TAKE_REVIEW: '/appapi/newTakeLook/review',
  NEW_TAKE_LOOK_AGAIN_LIST: '/appapi/newTakeLook/again/list',
  /** Followed by the revisit's id. */
  NEW_TAKE_LOOK_AGAIN_Detail: '/appapi/newTakeLook/again/detail',
  TAKE_LOOK_AGAIN_SAVE: '/appapi/newTakeLook/again/add',
  NEW_TAKE_LOOK_AGAIN_EDIT: '/appapi/newTakeLook/again/edit',

  DECLARATION_LIST_V2: '/appapi/subscription/list',
  /** Followed by the subscription's id. */
  DECLARATION_DETAIL_V2: '/appapi/subscription/detail',
  DECLARATION_ADD_V2: '/appapi/subscription/save',
  DECLARATION_PASS: '/appapi/subscription/pass',
  DECLARATION_BACK: '/appapi/subscription/back',
  DECLARATION_EDIT_BY_R: '/appapi/subscription/amounts',
};

/** On the aggregation host. */
export const newHomeReportBffPaths = {
  POST_CUSTOMER_RULES: `${apiPrefixes.API_BFF}/confirmRole/list`,
  POST_CUSTOMER_SUBSCRIBE: `${apiPrefixes.API_BFF}/reporting/subscribeList`,
};
