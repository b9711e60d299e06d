export const colleaguesPaths = {
  SUBMIT_QUALIFICATION: '/agent/qualification/submit',
  ORGANIZATIONAL_STRUCTURE_LEVEL: '/organization/structure/level',
  ORGANIZATIONAL_STRUCTURE_USERS: '/organization/structure/users',
  STORE_ADDRESS_LIST: '/organization/store/list',
  STORE_GROUP_ADDRESS_LIST: '/organization/store/group/list',
};

/** On the aggregation host. */
export const colleaguesBffPaths = {};
