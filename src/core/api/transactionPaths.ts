export const transactionPaths = {};

/** On the aggregation host. */
export const transactionBffPaths = {};
