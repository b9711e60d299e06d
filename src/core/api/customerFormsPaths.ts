export const customerFormsPaths = {};

/** On the aggregation host. */
export const customerFormsBffPaths = {};
