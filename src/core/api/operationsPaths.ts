export const operationsPaths = {};

/** On the aggregation host. */
export const operationsBffPaths = {};
