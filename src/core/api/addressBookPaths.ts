export const addressBookPaths = {};

/** On the aggregation host. */
export const addressBookBffPaths = {};
