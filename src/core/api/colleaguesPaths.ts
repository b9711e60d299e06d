/**
 * Names the request addresses for the organization, the roster of members and brand finance.
 * Leaving the roster takes two addresses, one for the checks and one to confirm, both followed by
 * the member's id. Finance goes from the brand's summary and list down to roles per store and per
 * contract.
 */
export const colleaguesPaths = {
  SUBMIT_QUALIFICATION: '/agent/qualification/submit',
  ORGANIZATIONAL_STRUCTURE_LEVEL: '/organization/structure/level',
  ORGANIZATIONAL_STRUCTURE_USERS: '/organization/structure/users',
  STORE_ADDRESS_LIST: '/organization/store/list',
  STORE_GROUP_ADDRESS_LIST: '/organization/store/group/list',
  POST_MEMBER_LIST: '/roster/member/list',
  GET_MEMBER_DATEIL: '/roster/member/detail',
  POST_MEMBER_UPDATA: '/roster/member/save',
  /** Followed by the member's id. */
  GET_ROSTER_QUIT_INFO: '/roster/quit/checks',
  /** The same. */
  GET_ROSTER_QUIT_ACTION: '/roster/quit/confirm',
  GET_ROSTER_DISABLED_CHANGE: '/roster/member/disabled',
  GET_BRAND_FINANCE_SUMMARY_V2: '/finance/brand/summary',
  GET_BRAND_FINANCE_LIST_DATA_V2: '/finance/brand/list',
  GET_BRAND_FINANCE_DETAIL_V2: '/finance/brand/store/roles',
  GET_BRAND_FINANCE_STORE_USER_DETAIL_V2: '/finance/brand/contract/roles',
};

/** On the aggregation host. */
export const colleaguesBffPaths = {};
