/**
 * Names the request addresses for an agent's wallet, the accounts it pays out to, and the partners
 * with whom commission is split. Splits exist at two levels: AGENT_DIVIDE_LIST and
 * AGENT_DIVIDE_DETAILS lie below /linkage/partner, the QY_ pair below /linkage/account, so the
 * totals of one don't stand for the other.
 */
export const earningsPaths = {
  GET_AGENT_WALLET_RECORDS_LIST: '/wallet/agent/bills',
  GET_AGENT_WALLET_STATISICS: '/wallet/agent/statistics',
  GET_AGENT_ALI_AUTH_INFO: '/wallet/alipay/authorization',
  BIND_AGENT_ALI_ID: '/wallet/alipay/bind',
  GET_BIND_ACCOUNT_LIST: '/wallet/payee/list',
  UNBIND_ACCOUNT: '/wallet/payee/unbind',

  /** Partners who have brought something, and those who have not. */
  AGENT_LIST: '/linkage/partner/list',
  INVALID_AGENT_LIST: '/linkage/partner/waiting',
  GET_AGENT_DETAILS: '/linkage/partner/contact',
  AGENT_HOUSE_LIST: '/linkage/partner/houses',
  AGENT_CUSTOMER_LIST: '/linkage/partner/customers',
  AGENT_DIVIDE_LIST: '/linkage/partner/splits',
  AGENT_DIVIDE_DETAILS: '/linkage/partner/splits/summary',
  AGENT_HOUSE_AND_CUSTOMER_DETAILS: '/linkage/partner/stock',
  /** Of all partners together. */
  QY_SPLIT_ACCOUNT_STATISTICS: '/linkage/account/summary',
  QY_SPLIT_ACCOUNT_LIST: '/linkage/account/splits',
};

/** On the aggregation host. */
export const earningsBffPaths = {};
