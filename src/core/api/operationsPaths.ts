export const operationsPaths = {
  POST_NEW_HOUSE_OPERATION_COUNT_STEWARD_APP: '/appapi/operation/steward/count',
  POST_NEW_HOUSE_OPERATION_STEWARD_DATA_APP: '/appapi/operation/steward/stores',
  POST_NEW_HOUSE_OPERATION_STEWARD_DATA_AGENT: '/appapi/operation/steward/agents',

  POST_NEW_HOUSE_OPERATION_REPORT_DATA: '/appapi/operation/report/list',
  POST_NEW_HOUSE_OPERATION_TAKELOOK_DATA: '/appapi/operation/takeLook/list',
  POST_NEW_HOUSE_OPERATION_SUBSCRIBE_DATA: '/appapi/operation/subscribe/list',
  POST_NEW_HOUSE_OPERATION_SIGN_DATA: '/appapi/operation/sign/list',
  POST_NEW_HOUSE_OPERATION_SELL_DATA: '/appapi/operation/sell/list',

  /** These are read, with the id in the query. */
  POST_NEW_HOUSE_OPERATION_REPORT_DETAIL: '/appapi/operation/report/detail',
  POST_NEW_HOUSE_OPERATION_TAKELOOK_DETAILl: '/appapi/operation/takeLook/detail',
  POST_NEW_HOUSE_OPERATION_SUBSCRIBE_DETAILl: '/appapi/operation/subscribe/detail',
  POST_NEW_HOUSE_OPERATION_SIGNUP_DETAILl: '/appapi/operation/sign/detail',
  POST_NEW_HOUSE_OPERATION_SELL_DETAILl: '/appapi/operation/sell/detail',
  GET_NEW_HOUSE_OPERATION_PROJECT_LOG: '/appapi/operation/project/log',
  POST_NEW_HOUSE_OPERATION_BTZ_WORKFLOW_FOLLOWUO: '/appapi/operation/workflow/followUp',
};

/** On the aggregation host. */
export const operationsBffPaths = {};
