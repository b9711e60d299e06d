export const approvalPaths = {
  POST_APPROVAL_CENTER_LIST: '/approval/center/list',
  GET_APPROVAL_TYPE_LIST: '/approval/type/list',
  /** Followed by the task's id. */
  POST_APPROVAL_PROGRESS_LIST: '/approval/progress/list',
  POST_EXAMINE_APPROVAL: '/approval/examine',
  POST_ORGANIZATION_TREE: '/approval/organization/tree',
  POST_TRANSFER_CURRENT_USER: '/approval/transfer',
  /** These two are followed by the task's id. */
  GET_WORKFLOW_TASK_DEPARTMENT_DETAIL: '/approval/department/detail',
  GET_WORKFLOW_TASK_STORE_DETAIL: '/approval/store/staff/detail',
  /** Followed by the person's id. */
  GET_USERS_DETAIL: '/approval/staff/person',
};

/** On the aggregation host. */
export const approvalBffPaths = {};
