export const performancePaths = {};

/** On the aggregation host. */
export const performanceBffPaths = {};
