export const approvalPaths = {};

/** On the aggregation host. */
export const approvalBffPaths = {};
