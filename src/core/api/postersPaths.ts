export const postersPaths = {};

/** On the aggregation host. */
export const postersBffPaths = {};
