export const paperAuditPaths = {};

/** On the aggregation host. */
export const paperAuditBffPaths = {};
