/**
 * Names the request addresses for customers: their lists, the single customer, demands,
 * statistics, phone numbers, follow-ups, memos, viewings and partners. Keys and paths use
 * different words in places: CUSTOMER_SOURCE_LIST is the linkage list and CUSTOMER_BUSINESS_LIST
 * the lead list. Keys ending in _LINKAGE are variants below /appapi/customer/linkage, and the
 * caller has to pick the right one. Viewings have such a variant for add, update and delete, but
 * not for the list, the located ones or the houses. CUSTOMER_DEMAND_DELETE has no kind in its
 * path, whereas saving has one address per kind, two of them in customerFormsPaths.
 */
export const customerPaths = {
  CUSTOMER_LIST: '/appapi/customer/own/list',
  CUSTOMER_SOURCE_LIST: '/appapi/customer/linkage/list',
  CUSTOMER_BUSINESS_LIST: '/appapi/customer/lead/list',
  CUSTOMER_POOL_LIST: '/appapi/customer/pool/list',
  /** An agent of the store gets a row of the pool. */
  CUSTOMER_POOL_DISTRIBUTE: '/appapi/customer/pool/distribute',
  CUSTOMER_POOL_AGENTS: '/appapi/customer/pool/agents',

  CUSTOMER_DETAIL: '/appapi/customer/detail',
  CUSTOMER_STATE: '/appapi/customer/state',
  CUSTOMER_NUMBER_VALID: '/appapi/customer/number/valid',
  CUSTOMER_CHECK_TEL: '/appapi/customer/tel/check',
  CUSTOMER_ADD: '/appapi/customer/add',
  CUSTOMER_MODIFY: '/appapi/customer/modify',
  CUSTOMER_INVALID: '/appapi/customer/invalid',
  CUSTOMER_FEEDBACK: '/appapi/customer/feedback',
  CUSTOMER_TRADE_DEMAND: '/appapi/customer/demand/trade',
  CUSTOMER_DEMAND_DELETE: '/appapi/customer/demand/delete',
  CUSTOMER_RECOMMENDED_HOUSES: '/appapi/customer/recommended',
  CUSTOMER_WANTED_HOUSES: '/appapi/customer/wanted/list',

  GET_CUSTOM_SCORE: '/appapi/customer/score',
  POST_CUSTOM_STATISTICS_LOOK_HOUSE_REPORT: '/appapi/customer/statistics/viewings',
  POST_CUSTOM_STATISTICS_LOOK_HOUSE_DETAIL: '/appapi/customer/statistics/viewedHouses',
  POST_CUSTOM_STATISTICS_CHANNEL_REPORT: '/appapi/customer/statistics/channels',

  CUSTOMER_VIRTUAL_NUMBER: '/appapi/customer/virtualNumber',
  CUSTOMER_VIRTUAL_NUMBER_LINKAGE: '/appapi/customer/linkage/virtualNumber',
  CUSTOMER_LEAD_PARTNER_NUMBER: '/appapi/customer/lead/partnerNumber',

  CUSTOMER_FOLLOW_LIST: '/appapi/customer/follow/list',
  CUSTOMER_FOLLOW_ADD: '/appapi/customer/follow/add',
  CUSTOMER_MEMO_LIST: '/appapi/customer/memo/list',
  CUSTOMER_MEMO_ADD: '/appapi/customer/memo/add',

  CUSTOMER_TAKE_LOOK_LIST: '/appapi/customer/takeLook/list',
  CUSTOMER_TAKE_LOOK_LOCATED: '/appapi/customer/takeLook/located',
  CUSTOMER_TAKE_LOOK_HOUSES: '/appapi/customer/takeLook/houses',
  CUSTOMER_TAKE_LOOK_ADD: '/appapi/customer/takeLook/add',
  CUSTOMER_TAKE_LOOK_UPDATE: '/appapi/customer/takeLook/update',
  CUSTOMER_TAKE_LOOK_DELETE: '/appapi/customer/takeLook/delete',
  CUSTOMER_TAKE_LOOK_ADD_LINKAGE: '/appapi/customer/linkage/takeLook/add',
  CUSTOMER_TAKE_LOOK_UPDATE_LINKAGE: '/appapi/customer/linkage/takeLook/update',
  CUSTOMER_TAKE_LOOK_DELETE_LINKAGE: '/appapi/customer/linkage/takeLook/delete',

  CUSTOMER_PARTNER_LIST: '/appapi/customer/partner/list',
  CUSTOMER_PARTNER_COLLEAGUES: '/appapi/customer/partner/colleagues',
  CUSTOMER_PARTNER_ANSWER: '/appapi/customer/partner/answer',
  CUSTOMER_PARTNER_UNREAD: '/appapi/customer/partner/unread',
  CUSTOMER_PARTNER_RECEIVED: '/appapi/customer/partner/received',
};

/** On the aggregation host. */
export const customerBffPaths = {};
