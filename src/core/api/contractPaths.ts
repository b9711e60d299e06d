export const contractPaths = {};

/** On the aggregation host. */
export const contractBffPaths = {};
