export const shortVideoPaths = {};

/** On the aggregation host. */
export const shortVideoBffPaths = {};

/** On the consumer host. */
export const shortVideoConsumerPaths = {};
