export const newHomePaths = {};

/** On the aggregation host. */
export const newHomeBffPaths = {};
