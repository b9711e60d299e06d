export const directoryPaths = {};

/** On the aggregation host. */
export const directoryBffPaths = {};
