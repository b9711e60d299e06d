export const webShopPaths = {};

/** On the aggregation host. */
export const webShopBffPaths = {};
