export const callCentrePaths = {};

/** On the aggregation host. */
export const callCentreBffPaths = {};
