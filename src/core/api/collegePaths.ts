export const collegePaths = {};

/** On the aggregation host. */
export const collegeBffPaths = {};
