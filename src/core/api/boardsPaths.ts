export const boardsPaths = {};

/** On the aggregation host. */
export const boardsBffPaths = {};
