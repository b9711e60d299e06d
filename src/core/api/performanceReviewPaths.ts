export const performanceReviewPaths = {};

/** On the aggregation host. */
export const performanceReviewBffPaths = {};
