/** Both are followed by an id. */
export const expansionPaths = {
  TZ_GET_COMPANY_DETAILS: '/appapi/expansion/company/detail',
  TZ_GET_STORE_DETAILS: '/appapi/expansion/store/detail',
};

/** On the aggregation host. */
export const expansionBffPaths = {};
