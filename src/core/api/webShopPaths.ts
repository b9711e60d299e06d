/**
 * Names the paths of an agent's web shop, all of them below /agent/online/shop and without a host.
 * Houses come in three kinds, trade, rent and new, and each kind has its own paths to list what is
 * selected, to remove, to list the candidates and to bind one; a new kind would need the same
 * four. Sorting has a single path for the three kinds. The two paths that an id follows end
 * without a slash, so whatever separates the id has to come from the caller.
 */
export const webShopPaths = {
  ONLINE_SHOP_DETAILS: '/agent/online/shop/detail',
  ONLINE_SHOP_EDIT: '/agent/online/shop/edit',
  ONLINE_SHOP_TAGS_LIST: '/agent/online/shop/tags',
  ONLINE_SHOP_STATUS: '/agent/online/shop/status',
  ONLINE_SHOP_STATUS_CHANGE: '/agent/online/shop/status/change',
  /** Followed by the id of any agent. */
  ONLINE_SHOP_ALLSTATUS: '/agent/online/shop/status/all',
  ONLINE_SHOP_RECOMMEND_HOUSE_STATUS: '/agent/online/shop/recommend/status',
  SWITCH_ONLINE_SHOP_RECOMMEND_HOUSE_STATUS: '/agent/online/shop/recommend/switch',

  /** What the shop shows. */
  POST_TRADE_SELECTED_LIST: '/agent/online/shop/trade/selected',
  POST_RENT_SELECTED_LIST: '/agent/online/shop/rent/selected',
  POST_NEW_SELECTED_LIST: '/agent/online/shop/new/selected',
  SHOP_HOUSE_SORT: '/agent/online/shop/house/sort',
  POST_REMOVE_TRADE_HOUSE: '/agent/online/shop/trade/remove',
  POST_REMOVE_RENT_HOUSE: '/agent/online/shop/rent/remove',
  POST_REMOVE_NEW_HOUSE: '/agent/online/shop/new/remove',
  /** What it could show as well. */
  SHOP_TRADE_LIST: '/agent/online/shop/trade/list',
  SHOP_RENT_LIST: '/agent/online/shop/rent/list',
  SHOP_NEW_LIST: '/agent/online/shop/new/list',
  SHOP_TRADE_BIND: '/agent/online/shop/trade/bind',
  SHOP_RENT_BIND: '/agent/online/shop/rent/bind',
  SHOP_NEW_BIND: '/agent/online/shop/new/bind',

  ONLINE_SHOP_USER_MAINTAIN: '/agent/online/shop/visitor/maintain',
  ONLINE_SHOP_USER_ENTER: '/agent/online/shop/visitor/entered',
  /** Followed by the visitor's id. */
  ONLINE_SHOP_DELETE_USER_MAINTAIN: '/agent/online/shop/visitor/delete',
  ONLINE_SHOP_INCREASE_CALL_NUMS: '/agent/online/shop/visitor/call',
  ONLINE_SHOP_CHECK_VISITOR_STATUS: '/agent/online/shop/visitor/check',
  ONLINE_SHOP_VISITOR_DETAIL: '/agent/online/shop/visitor/detail',
  ONLINE_SHOP_VISITOR_DETAIL_HOUSE_LIST: '/agent/online/shop/visitor/house/list',
};

/** On the aggregation host. */
export const webShopBffPaths = {};
