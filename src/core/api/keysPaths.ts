export const keysPaths = {};

/** On the aggregation host. */
export const keysBffPaths = {};
