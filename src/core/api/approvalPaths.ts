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
  /** These two ask for the task by their query. */
  GET_KEY_RETURN_DETAIL_INFO: '/approval/key/return/detail',
  GET_HOUSE_VERIFY_DETAIL: '/approval/house/verify/detail',
  /** Answers with the reasons for which a paper may be rejected. */
  GET_APPROVAL_REJECT_REASON_LIST: '/approval/reject/reasons',
  POST_HOUSE_REPORT_VOICE_LIST: '/approval/house/report/calls',
  /** All that follow are followed by the task's id. */
  GET_COMPANY_DETAIL_INFO: '/approval/company/detail',
  GET_STORE_APPLY_DETAIL: '/approval/store/detail',
  GET_CONTRACT_DETAIL_INFO: '/approval/contract/detail',
  GET_ACHIEVEMENT_DETAIL_INFO: '/approval/commission/detail',
  GET_RENT_ATTACHMENT_UPLOAD_EXAMINE_DETAIL: '/approval/rent/papers/detail',
  GET_HOUSE_REPORT_DETAIL_INFO: '/approval/house/report/detail',
  GET_CERTIFICATE_DETAIL_HOUSE_INFO: '/approval/certificate/detail',
  GET_CERTIFICATE_REPORT_DETAIL_INFO: '/approval/certificate/report/detail',
  GET_HOUSE_INVALID_DETAIL_INFO: '/approval/house/invalid/detail',
  GET_APPROVAL_HOUSE_PROTECT_DETAIL: '/approval/house/protect/detail',
  GET_APPROVAL_HOUSE_LABEL_DETAIL: '/approval/house/label/detail',
  GET_APPROVAL_HOUSE_TYPE_DIAGRAM_DETAIL: '/approval/house/plan/detail',
  GET_HOUSE_VIDEO_DETAIL_INFO: '/approval/house/video/detail',
  GET_HOUSE_CHARACTERISTIC_DETAIL: '/approval/house/characteristic/detail',
  GET_SURVEY_AUDIT_DETAIL: '/approval/house/photos/detail',
  GET_LOCATION_AUDIT_DETAIL: '/approval/house/address/detail',
  /** These two are followed by the id of what was written about the address. */
  GET_PRE_HOUSE_LOCATION_AUDIT_DETAIL: '/approval/house/address/trade',
  GET_RENT_HOUSE_LOCATION_AUDIT_DETAIL: '/approval/house/address/rent',
};

/** On the aggregation host. */
export const approvalBffPaths = {};
