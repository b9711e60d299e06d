/*
 * Names the paths of warrant orders in two groups: plain ones below /appapi/warrant, and ones that
 * carry the /bff prefix in themselves, as "/bff/warrant/submitMaterial".
 */
import { apiPrefixes } from '../apiPrefixes';

/**
 * The two order-flow keys differ in more than their version: one leads to "flow", the other to
 * "steps".
 */
export const transactionPaths = {
  WARRANT_LIST: '/appapi/warrant/list',
  WARRANT_DETAIL_LIST: '/appapi/warrant/detail',
  CHANGE_WARRANT_STATUS_V2_2_7: '/appapi/warrant/status/change',
  GET_WARRANT_ORDER_FLOW_V2_2_7: '/appapi/warrant/flow',
  GET_WARRANT_ORDER_FLOW_V2_8_4: '/appapi/warrant/steps',
  GET_ATTACHMENT_LIST: '/appapi/warrant/attachments',
  GET_CONTRACT_PHOTO: '/appapi/warrant/contract/photos',
  UPDATE_HOUSE_APPRAISAL: '/appapi/warrant/appraisal',
  WARRANT_ALLOCATION_USER: '/appapi/warrant/officer/assign',
  GET_WARRANT_USER_LIST: '/appapi/warrant/officer/list',
};

/** On the aggregation host. */
export const transactionBffPaths = {
  POST_CHANGE_WARRANT_STATUS: `${apiPrefixes.API_BFF}/warrant/changeWarrantStatusNew`,
  POST_SUBMITMATERIAL: `${apiPrefixes.API_BFF}/warrant/submitMaterial`,
  GET_WARRANT_MATERIAL: `${apiPrefixes.API_BFF}/warrant/getWarrantMaterial`,
};
