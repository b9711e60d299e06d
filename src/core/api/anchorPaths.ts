export const anchorPaths = {
  /** One address for several interfaces of the live-stream system, which the body names. */
  KWB_API_COMMON: '/appapi/kwb/common',
  GET_ANCHOR_REPORT_LIST_DATA: '/appapi/kwb/anchor/report/list',
};

/** On the aggregation host. */
export const anchorBffPaths = {};
