/**
 * Names the server paths of the survey feature, each beginning with /appapi/survey and written
 * without a host. Key and path do not always resemble each other: SURVEY_CHANGE_V2_3 leads to
 * "step" and SURVEY_GIVE_SKM to "cancel", so look a path up by its value. A key with a version
 * suffix is not interchangeable with its plain sibling: SURVEY_RESERVE_LIST ends in "list",
 * SURVEY_RESERVE_LIST_V2_3 in "page".
 */
export const surveyPaths = {
  GET_DAY_LIST: '/appapi/survey/day/list',
  GET_DAYS_LIST: '/appapi/survey/day/marks',
  SURVEY_LIST: '/appapi/survey/list',
  SURVEY_DETAIL_V2_3: '/appapi/survey/detail',
  SURVEY_CHANGE_V2_3: '/appapi/survey/step',
  SURVEY_GIVE_SK: '/appapi/survey/giveUp/photographer',
  SURVEY_GIVE_UP: '/appapi/survey/giveUp',
  SURVEY_CHARGEBACK_MARK_LOG: '/appapi/survey/giveUp/log',
  SURVEY_GIVE_SKM: '/appapi/survey/cancel',
  SURVEY_FEEDBACK_LIST: '/appapi/survey/feedback/list',
  SURVEY_FEEDBACK_ADD: '/appapi/survey/feedback/add',
  SURVEY_RESERVE_LIST: '/appapi/survey/reserve/list',
  SURVEY_RESERVE_LIST_V2_3: '/appapi/survey/reserve/page',
  SURVEY_RESERVE_LIST_SEARCH: '/appapi/survey/reserve/search',
  SURVEY_USER_LIST: '/appapi/survey/photographer/list',
  SURVEY_TIME_QUANTUM: '/appapi/survey/photographer/slots',
  SURVEY_ADD: '/appapi/survey/add',
  SURVEY_STATE_BY_HOUSE: '/appapi/survey/house/state',
  SURVEY_RESERVE_BY_HOUSE: '/appapi/survey/house/qualification',
  SURVEY_RESERVE_BY_HOUSE_V2_3: '/appapi/survey/house/button',
  SURVEY_GETCHANGECLAIM_TIME: '/appapi/survey/time/slots',
  SURVEY_CHANGE_TIME: '/appapi/survey/time/change',
  SURVEY_POST_REPORT_FORM: '/appapi/survey/report',
  SURVEY_CLAIM_REPORT: '/appapi/survey/report/orders',
};

/** On the aggregation host. */
export const surveyBffPaths = {};
