export const rentalSigningPaths = {};

/** On the aggregation host. */
export const rentalSigningBffPaths = {};
