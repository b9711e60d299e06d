export const newHomeMoneyPaths = {
  POST_SHOPSETTLEMENT_LIST: '/appapi/newHouse/settlement/list',
  /** The id of the statement follows as a query. */
  GET_SHOPSETTLEMENT_DETAIL: '/appapi/newHouse/settlement/detail',
  POST_SHOPSETTLEMENT_UPDATE: '/appapi/newHouse/settlement/update',

  POST_CEN_APPLY_PROJECT_LIST: '/appapi/newHouse/lookPrize/canApply/list',
  POST_HAD_APPLY_PROJECT_LIST: '/appapi/newHouse/lookPrize/hadApply/list',
  POST_APPLY_TAKE_LOOK_BONUS: '/appapi/newHouse/lookPrize/apply',
  /** The take-look's id follows; it is asked for with a GET. */
  POST_TAKE_LOOK_PROJECT_DETAIL: '/appapi/newHouse/lookPrize/detail',
};

/** On the aggregation host. */
export const newHomeMoneyBffPaths = {};
