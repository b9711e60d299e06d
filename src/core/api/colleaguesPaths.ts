export const colleaguesPaths = {
  SUBMIT_QUALIFICATION: '/agent/qualification/submit',
  ORGANIZATIONAL_STRUCTURE_LEVEL: '/organization/structure/level',
  ORGANIZATIONAL_STRUCTURE_USERS: '/organization/structure/users',
};

/** On the aggregation host. */
export const colleaguesBffPaths = {};
