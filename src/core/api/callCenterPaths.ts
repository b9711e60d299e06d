/**
 * Names the request addresses for house clues, customer clues, a store's agent quota and its
 * wallet. The two clue groups mirror each other, and either kind can turn into a formal house or a
 * formal customer. They differ in editing: a house clue has one address each for basic
 * information, owner's name and answer number, while a customer clue sends all three to
 * EDIT_CALL_CENTER_CUSTOMER and depends on `editType`. Two quota keys are easily swapped:
 * GET_STORE_QUOTA_CONFIGURE_AGENT_LIST is /quota/agents, GET_STORE_QUOTA_AGENT_LIST is
 * /quota/agents/free. Recharging on iOS has its own address beside the general one.
 */
export const callCenterPaths = {
  GET_CALL_CENTER_HOUSE_LIST: '/call-centre/house/list',
  GET_CALL_CENTER_HOUSE_DETAIL: '/call-centre/house/detail',
  EDIT_CALL_CENTER_HOUSE_BASIC_INFOS: '/call-centre/house/edit',
  EDIT_CALL_CENTER_HOUSE_OWNER_NAME: '/call-centre/house/owner/name',
  QUERY_HOUSE_CLUE_ANSWER_NUMBER: '/call-centre/house/answer-number',
  SET_HOUSE_CLUE_ANSWER_NUMBER: '/call-centre/house/answer-number/set',
  QUERY_HOUSE_CLUE_OWNER_PHONE: '/call-centre/house/owner/phone',
  CALL_CENTER_HOUSE_CLUE_CALL_OWNER: '/call-centre/house/call',
  GET_CALL_CENTER_HOUSE_CLUE_OPERATION_LOG: '/call-centre/house/log',
  ADD_CALL_CENTER_HOUSE_CLUE_FOLLOW_UP: '/call-centre/house/follow-up',
  GET_CALL_CENTER_HOUSE_CLUE_TO_FORMAL_HOUSE_INFOS: '/call-centre/house/to-house',
  GET_CALL_CENTER_HOUSE_CLUE_TO_FORMAL_CUSTOMER_INFOS: '/call-centre/house/to-customer',

  GET_CALL_CENTER_CUSTOMER_LIST: '/call-centre/customer/list',
  GET_CALL_CENTER_CUSTOMER_DETAIL: '/call-centre/customer/detail',
  /** Answer number, base information or the owner's name, told apart by `editType`. */
  EDIT_CALL_CENTER_CUSTOMER: '/call-centre/customer/edit',
  QUERY_CUSTOMER_CLUE_ANSWER_NUMBER: '/call-centre/customer/answer-number',
  QUERY_CUSTOMER_CLUE_OWNER_PHONE: '/call-centre/customer/owner/phone',
  CALL_CENTER_CUSTOMER_CLUE_CALL_OWNER: '/call-centre/customer/call',
  GET_CALL_CENTER_CUSTOMER_CLUE_OPERATION_LOG: '/call-centre/customer/log',
  ADD_CALL_CENTER_CUSTOMER_CLUE_FOLLOW_UP: '/call-centre/customer/follow-up',
  GET_CALL_CENTER_CUSTOMER_CLUE_TO_FORMAL_HOUSE_INFOS: '/call-centre/customer/to-house',
  GET_CALL_CENTER_CUSTOMER_CLUE_TO_FORMAL_CUSTOMER_INFOS: '/call-centre/customer/to-customer',

  GET_STORE_QUOTA_CONFIGURE_AGENT_LIST: '/call-centre/quota/agents',
  GET_STORE_QUOTA_STATISITICS: '/call-centre/quota/statistics',
  GET_STORE_PURCHASED_QUOTA_LIST: '/call-centre/quota/free',
  GET_STORE_QUOTA_AGENT_LIST: '/call-centre/quota/agents/free',
  SUBMIT_STORE_OPEN_AGENT_QUOTA: '/call-centre/quota/open',
  SUBMIT_CHANGE_BIND_AGENT_QUOTA: '/call-centre/quota/move',
  SUBMIT_STORE_CLOSE_AGENT_QUOTA: '/call-centre/quota/close',
  GET_STORE_QUOTA_OPERATION_RECORD_LIST: '/call-centre/quota/records',

  GET_CALL_CENTER_STORE_DETAIL: '/call-centre/wallet/detail',
  VALUE_ADDED_SERVICES_PURCHASE_QUOTA: '/call-centre/wallet/quota',
  VALUE_ADDED_SERVICES_STORE_PAY: '/call-centre/wallet/recharge',
  VALUE_ADDED_SERVICES_STORE_PAY_IOS: '/call-centre/wallet/recharge/ios',
  GET_VALUE_ADDED_SERVICES_STORE_RECHARGERECORD_LIST: '/call-centre/wallet/records',

  /** Calls to the owners of houses, with their recordings. */
  POST_PHONE_LIST: '/owner-calls/list',
};

/** On the aggregation host. */
export const callCenterBffPaths = {};
