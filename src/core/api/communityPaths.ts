export const communityPaths = {};

/** On the aggregation host. */
export const communityBffPaths = {};
