export const houseVerificationPaths = {};

/** On the aggregation host. */
export const houseVerificationBffPaths = {};
