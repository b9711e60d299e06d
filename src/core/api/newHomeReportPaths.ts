export const newHomeReportPaths = {};

/** On the aggregation host. */
export const newHomeReportBffPaths = {};
