export const houseDetailPaths = {};

/** On the aggregation host. */
export const houseDetailBffPaths = {};
