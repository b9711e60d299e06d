export const customerPaths = {};

/** On the aggregation host. */
export const customerBffPaths = {};
