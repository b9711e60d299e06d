import { apiPrefixes } from '../apiPrefixes';

/**
 * A house, its community and the work on them. Where houses for sale and for rent differ, the path is followed by
 * "trade" or "rent"; the id of the house or community comes last.
 */
export const houseDetailPaths = {
  HOUSE_DETAILS: '/appapi/house/details',
  HOUSE_DETAILS_MARK_LOG: '/appapi/house/details/log',
  HOUSE_STATUS: '/appapi/house/status',
  HOUSE_STATUS_MARK_LOG: '/appapi/house/status/log',
  HOUSE_STATUS_INVALID: '/appapi/house/status/invalid',
  HOUSE_UNION: '/appapi/house/union',
  HOUSE_BASIS_INFO: '/appapi/house/basis',
  HOUSE_LOCATION_DETAIL: '/appapi/house/location',
  HOUSE_OWNER_DETAIL: '/appapi/house/owner',
  HOUSE_CONTACT_ALLOWED: '/appapi/house/owner/allowed',
  HOUSE_PRIVACY_PHONE: '/appapi/house/owner/privacyPhone',
  HOUSE_PRIVACY_PHONE_MARK_LOG: '/appapi/house/owner/privacyPhone/log',

  HOUSE_PRICE: '/appapi/house/price',
  HOUSE_PRICE_MARK_LOG: '/appapi/house/price/log',
  HOUSE_PRICE_HISTORY: '/appapi/house/price/history',
  HOUSE_MINIMUM_PRICE: '/appapi/house/price/minimum',

  HOUSE_FOLLOW_UP: '/appapi/house/followUp',
  HOUSE_FOLLOW_UP_LIST: '/appapi/house/followUp/list',
  HOUSE_FOLLOW_UP_TEMPLATES: '/appapi/house/followUp/templates',
  HOUSE_TAKE_LOOK_LIST: '/appapi/house/takeLook/list',
  HOUSE_PERSONS: '/appapi/house/persons',
  HOUSE_SIMILAR: '/appapi/house/similar',

  HOUSE_SURVEY: '/appapi/house/survey',
  HOUSE_SURVEY_BUTTON: '/appapi/house/survey/button',
  HOUSE_SURVEY_LIMITS: '/appapi/house/survey/limits',
  HOUSE_SURVEY_RENT_MINIMUM: '/appapi/house/survey/rentMinimum',
  HOUSE_SURVEY_ROOMS: '/appapi/house/survey/rooms',
  HOUSE_SURVEY_UPLOAD: '/appapi/house/survey/upload',
  HOUSE_SURVEY_UPDATE: '/appapi/house/survey/update',
  HOUSE_SURVEY_UPDATE_MARK_LOG: '/appapi/house/survey/update/log',

  HOUSE_SCORE: '/appapi/house/score',
  HOUSE_SCORE_CHART: '/appapi/house/score/chart',
  HOUSE_FEEDBACK: '/appapi/house/feedback',
  HOUSE_CODE: '/appapi/house/code',
  HOUSE_CODE_CLEAN: '/appapi/house/code/clean',
  HOUSE_LABEL_LIST: '/appapi/house/label/list',
  HOUSE_LABEL_SAVE: '/appapi/house/label/save',
  HOUSE_CERTIFICATE_REPORT: '/appapi/house/certificate/report',
  HOUSE_TIP_OFF: '/appapi/house/tipOff',

  HOUSE_BASE_DETAIL: '/appapi/house/base',
  HOUSE_BASE_SAVE: '/appapi/house/base/save',
  HOUSE_MAINTAIN_INFO: '/appapi/house/maintain',
  HOUSE_LOCATION_VALID: '/appapi/house/location/valid',

  HOUSE_SYNC: '/appapi/house/sync',
  HOUSE_SYNC_RECORDS: '/appapi/house/sync/records',
  HOUSE_SYNC_RESULT: '/appapi/house/sync/result',
  HOUSE_ZOZI_SHARE: '/appapi/house/zozi/share',

  ESTATE_SCHOOLS: '/appapi/estate/schools',
  SCHOOL_DETAIL: '/appapi/school/details',
  ESTATE_ROUND: '/appapi/estate/round',
  ESTATE_ROUND_DETAIL: '/appapi/estate/round/details',
  POI_FATHER_TYPE: '/appapi/estate/round/types',
};

/** On the aggregation host. */
export const houseDetailBffPaths = {
  GET_DEAL_RECIRD_INFO: `${apiPrefixes.API_BFF}/dealRecord/getDealRecordInfo`,
  POST_DEAL_LIST: `${apiPrefixes.API_BFF}/dealRecord/getDealtList`,
  GET_DEAL_RECORD_DETAIL: `${apiPrefixes.API_BFF}/dealRecord/getDealRecordDetail`,
  GET_DEAL_RECORD_PRICE_TREND: `${apiPrefixes.API_BFF}/dealRecord/getDealPriceTrendResponse`,
  GET_DEAL_CYCLE: `${apiPrefixes.API_BFF}/dealRecord/getDealCycle`,
  GET_AREA_DIS: `${apiPrefixes.API_BFF}/dealRecord/getAreaDis`,
  PREOWNED_FLOOR: `${apiPrefixes.API_BFF}/preOwnedHouse/floor`,
  RENT_FLOOR: `${apiPrefixes.API_BFF}/rentHouse/floor`,
};
