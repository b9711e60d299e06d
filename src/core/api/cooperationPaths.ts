/*
 * Names the request addresses for working on customers with others: the partner invitation, pushed
 * customers with their follow-ups, and clue orders on the aggregation host.
 */
import { apiPrefixes } from '../apiPrefixes';

/**
 * Only the invitation is here; listing partners and answering are in customerPaths, under the same
 * /appapi/customer/partner path.
 */
export const cooperationPaths = {
  CUSTOMER_PARTNER_INVITE: '/appapi/customer/partner/invite',
  GET_CUSTOMER_FOLLOW_UP_LIST: '/appapi/customer/pushed/list',
  GET_CUSTOMER_SOURCE_FOLLOW_UP_INFO_LIST: '/appapi/customer/pushed/followUps',
  ADD_CUSTOMER_FOLLOW_UP: '/appapi/customer/pushed/followUp/add',
  GET_CUSTOMER_FOLLOW_UP_VIRTUAL_NUMBER: '/appapi/customer/pushed/number',
};

/** On the aggregation host. */
export const cooperationBffPaths = {
  POST_CLUE_TAKE_LOOK_LIST: `${apiPrefixes.API_BFF}/clue/take/look/order/list`,
  POST_CLUE_CLUE_MOBILE: `${apiPrefixes.API_BFF}/clue/mobile`,
  POST_CLUE_ORDER_FINISH: `${apiPrefixes.API_BFF}/clue/order/finish`,
  /** Followed by the order's id. */
  POST_CLUE_ORDER_CONFIRM: `${apiPrefixes.API_BFF}/clue/order/confirm`,
};
