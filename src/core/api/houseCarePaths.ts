export const houseCarePaths = {};

/** On the aggregation host. */
export const houseCareBffPaths = {};
