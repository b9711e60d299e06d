export const performanceReviewPaths = {
  POST_EXAMINE_LIST: '/appapi/commission/examine/list',
  POST_EXAMINE_DETAIL: '/appapi/commission/examine/detail',
  POST_COMMISSION_QUERY: '/appapi/commission/shares',
  POST_EXAMINE_REJECT: '/appapi/commission/examine/reject',
  POST_EXAMINE_ADOPT: '/appapi/commission/examine/adopt',
  POST_EXAMINE_LOG_LIST: '/appapi/commission/examine/log',
};

/** On the aggregation host. */
export const performanceReviewBffPaths = {};
