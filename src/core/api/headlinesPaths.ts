export const headlinesPaths = {};

/** On the aggregation host. */
export const headlinesBffPaths = {};
