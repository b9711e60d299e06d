/** The details and the opening steps are followed by an id. */
export const expansionPaths = {
  TZ_GET_COMPANY_LIST: '/appapi/expansion/company/list',
  TZ_GET_COMPANY_DETAILS: '/appapi/expansion/company/detail',
  TZ_COMPANY_AUDIT: '/appapi/expansion/company/audit',
  TZ_GET_STORE_LIST: '/appapi/expansion/store/list',
  TZ_GET_STORE_DETAILS: '/appapi/expansion/store/detail',
  TZ_STORE_AUDIT: '/appapi/expansion/store/audit',
  TZ_IS_CREATE_STORE: '/appapi/expansion/store/isCreate',
  TZ_CREATE_STORE: '/appapi/expansion/store/create',
  TZ_UPDATE_STORE: '/appapi/expansion/store/update',
  TZ_STORE_OPENLIST: '/appapi/expansion/store/openList',
  TZ_STORE_OPENING_STEPS_DETAILS: '/appapi/expansion/store/openingSteps',

  POST_COMPANY_LIST: '/appapi/company/list',
  GET_COMPANY_DETAIL: '/appapi/company/detail',
  POST_ADD_COMPANY: '/appapi/company/add',
  POST_EDIT_COMPANY: '/appapi/company/edit',

  GET_COMPANY_AUDIT_STATE: '/appapi/company/owner/state',
  GET_COMPANY_LIST: '/appapi/company/owner/list',
  GET_COMPANY_DETAILS: '/appapi/company/owner/detail',
  GET_COMPANY_ACCOUNT_LIST: '/appapi/company/owner/accounts',
  COMPANY_INFOS_AUDIT: '/appapi/company/owner/confirm',
};

/** On the aggregation host. */
export const expansionBffPaths = {};
