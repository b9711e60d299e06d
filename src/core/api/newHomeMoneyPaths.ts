export const newHomeMoneyPaths = {};

/** On the aggregation host. */
export const newHomeMoneyBffPaths = {};
