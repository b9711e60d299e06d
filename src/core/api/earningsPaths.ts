export const earningsPaths = {};

/** On the aggregation host. */
export const earningsBffPaths = {};
