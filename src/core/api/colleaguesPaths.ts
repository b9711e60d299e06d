export const colleaguesPaths = {
  SUBMIT_QUALIFICATION: '/agent/qualification/submit',
};

/** On the aggregation host. */
export const colleaguesBffPaths = {};
