export const houseEntryPaths = {};

/** On the aggregation host. */
export const houseEntryBffPaths = {};
