export const approvalPaths = {
  POST_APPROVAL_CENTER_LIST: '/approval/center/list',
  GET_APPROVAL_TYPE_LIST: '/approval/type/list',
  /** Followed by the task's id. */
  POST_APPROVAL_PROGRESS_LIST: '/approval/progress/list',
  POST_EXAMINE_APPROVAL: '/approval/examine',
};

/** On the aggregation host. */
export const approvalBffPaths = {};
