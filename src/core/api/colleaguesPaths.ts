export const colleaguesPaths = {};

/** On the aggregation host. */
export const colleaguesBffPaths = {};
