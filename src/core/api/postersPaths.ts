export const postersPaths = {
  POST_HOUSE_SHARE_STATISTICS: '/house/share/statistics',
};

/** On the aggregation host. */
export const postersBffPaths = {};
