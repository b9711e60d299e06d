export const cooperationPaths = {};

/** On the aggregation host. */
export const cooperationBffPaths = {};
