/**
 * Names the rent and new-home demand addresses; customerPaths has the trade one.
 */
export const customerFormsPaths = {
  CUSTOMER_RENT_DEMAND: '/appapi/customer/demand/rent',
  CUSTOMER_NEW_HOME_DEMAND: '/appapi/customer/demand/newHome',
};

/** On the aggregation host. */
export const customerFormsBffPaths = {};
