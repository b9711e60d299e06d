export const transactionPaths = {
  GET_CONTRACT_PHOTO: '/appapi/warrant/contract/photos',
};

/** On the aggregation host. */
export const transactionBffPaths = {};
