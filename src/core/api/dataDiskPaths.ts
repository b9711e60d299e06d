/** The data bank: houses that are not on the market. */
export const dataDiskPaths = {
  DATAPLATE_LIST: '/appapi/dataplate/trade/list',
  DATAPLATE_RENT_LIST: '/appapi/dataplate/rent/list',
  DATAPLATE_DDETAIL_KNOW: '/appapi/dataplate/trade/know',
  DATAPLATE_DDETAILREACT_KNOW: '/appapi/dataplate/rent/know',
  /** Followed by the house's id. */
  DATAPLATE_HOUSEDETAIL: '/appapi/dataplate/trade/details',
  DATAPLATE_HOUSEDETAILREACT: '/appapi/dataplate/rent/details',
};
