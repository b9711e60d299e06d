export const anchorPaths = {};

/** On the aggregation host. */
export const anchorBffPaths = {};
