import { apiPrefixes } from '../apiPrefixes';

export const housePaths = {
  PREOWNED_LIST: '/appapi/house/trade/list',
  RENT_LIST: '/appapi/house/rent/list',
  NEW_ES_LIST: '/appapi/house/new/list',
  /** Followed by the house kind and "search". */
  MAP_HOUSE: '/appapi/map/house',
  HOUSE_SEARCH_KEYWORD_ESTATE: '/appapi/house/keyword/estate',
  HOUSE_SEARCH_KEYWORD_AGENT: '/appapi/house/keyword/agent',
  HOUSE_SEARCH_KEYWORD_HOUSE: '/appapi/house/keyword/house',
  HOUSE_SEARCH_KEYWORD_SCHOOL: '/appapi/house/keyword/school',
  HOUSE_FEATURE_LABEL_LIST: '/appapi/house/feature/label',
  HOUSE_ROLE_LIST: '/appapi/house/role/list',
  HOUSE_LIST_VISITED: '/appapi/house/visited',
  HOUSE_FOLLOW: '/appapi/house/follow',
  HOUSE_ESTATE_FOLLOW: '/appapi/estate/follow',
  /** Whether a feature of the house pages is on for the user; followed by its key. */
  HOUSE_UNION_STATUS: '/system/cfg/house/switch',
  /** The city's configuration as JSON text, with its centre. */
  SYS_CONFIG_TO_JSON: '/system/cfg/city/json',

  HOUSE_ESTATE_Details: '/appapi/estate/details',
  HOUSE_SEARCH_ESTATE_NAME: '/appapi/estate/name/list',
  HOUSE_SEARCH_ESTATE_BLOCK: '/appapi/estate/block/list',
  HOUSE_SEARCH_ESTATE_FLOOR: '/appapi/estate/block/floor',
  GET_ESTATE_CELL_LIST: '/appapi/estate/cell/list',
  GET_ESTATE_FLOOR_LIST: '/appapi/estate/cell/floor',
};

export const houseBffPaths = {
  GET_HOUSE_HOT_ESTATE: `${apiPrefixes.API_BFF}/house/hotEstate`,
};
