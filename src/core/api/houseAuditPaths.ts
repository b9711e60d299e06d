export const houseAuditPaths = {};

/** On the aggregation host. */
export const houseAuditBffPaths = {};
