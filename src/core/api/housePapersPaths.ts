export const housePapersPaths = {};

/** On the aggregation host. */
export const housePapersBffPaths = {};
