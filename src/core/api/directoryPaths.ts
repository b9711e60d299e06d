export const directoryPaths = {
  GET_USER_LIST_BY_AGENT_OR_TALENT: '/appapi/user/directory/list',
  /** The person's id follows. */
  GET_USER_MEMBER_DAREN: '/appapi/user/member/daren',
};

/** On the aggregation host. */
export const directoryBffPaths = {};
