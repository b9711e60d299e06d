export const houseEntryPaths = {
  /** These two are followed by "trade" or "rent". */
  HOUSE_ADD: '/appapi/house/add',
  HOUSE_MAINTAIN_SAVE: '/appapi/house/maintain/save',

  POST_ESTATE_LIST: '/appapi/estate/list',
  GET_HOUSETYPE: '/appapi/estate/houseType',
  PREOWNED_PRICE_GUIDANCE: '/appapi/estate/guidancePrice',

  GET_HOUSEPREINPUT_LIST: '/appapi/housePreInput/list',
  POST_HOUSEPREINPUT_ADD: '/appapi/housePreInput/add',
  POST_HOUSEPREINPUT_EDIT: '/appapi/housePreInput/edit',
  GET_HOUSEPREINPUT_DELETE: '/appapi/housePreInput/delete',
  GET_HOUSEPREINPUT_DETAIL: '/appapi/housePreInput/detail',
  POST_HOUSEPREINPUT_UPLOADPROOF: '/appapi/housePreInput/proof',
  GET_HOUSEPREINPUT_COUNT: '/appapi/housePreInput/count',
};

/** On the aggregation host. */
export const houseEntryBffPaths = {};
