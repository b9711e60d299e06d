/*
 * Names the community addresses, split over two hosts: reading uses bare paths, while save and
 * cancel carry the API_BFF prefix.
 */
import { apiPrefixes } from '../apiPrefixes';

export const communityPaths = {
  GET_COMMUNITY_LIST: '/appapi/community/list',
  GET_ESTATE_SALES_CONTROL_CHART_DATA: '/appapi/estate/salesControlChart',
};

/** On the aggregation host. */
export const communityBffPaths = {
  GET_COMMUNITY_SAVE: `${apiPrefixes.API_BFF}/community/save`,
  GET_COMMUNITY_CANCEL: `${apiPrefixes.API_BFF}/community/cancel`,
};
