import { apiPrefixes } from '../apiPrefixes';

export const keysPaths = {};

/** On the aggregation host. */
export const keysBffPaths = {
  POST_KEY_TRADE_LIST: `${apiPrefixes.API_BFF}/key/trade/pageList`,
  POST_KEY_RENT_LIST: `${apiPrefixes.API_BFF}/key/rent/pageList`,
  POST_KEY_RETURN: `${apiPrefixes.API_BFF}/key/return`,
  POST_KEY_BORROW: `${apiPrefixes.API_BFF}/key/borrow`,
  POST_KEY_AUDIT: `${apiPrefixes.API_BFF}/key/audit`,
};
