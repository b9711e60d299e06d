export const surveyPaths = {};

/** On the aggregation host. */
export const surveyBffPaths = {};
