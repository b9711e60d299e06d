import { apiPrefixes } from '../apiPrefixes';

/** What many areas ask for: places of the city, brands, configuration, codes and the customer service. */
export const basePaths = {
  POST_UPLOAD_FILE_COMMON: '/file/common/upload',
  GET_CONFIG_BY_KEYS: '/system/cfg/keys',
  /** These three are followed by the city's or the area's code. */
  GET_CITY_AREA: '/region/area/list',
  GET_TRADE_AREA: '/region/trade/list',
  GET_AREA_AND_TRADE: '/region/areaWithTrade/list',
  GET_METRO_LINE_LIST: '/region/subway/line',
  /** Followed by the line's name. */
  GET_METRO_SITE_LIST: '/region/subway/site',
  GET_BRAND_LIST: '/brand/list',
  GET_BRAND_LIST_PAGE: '/brand/page',
  MAP_KEYWORDS_SEARCH: '/map/place/search',
  GET_LOCATION_INFO: '/map/location/info',
  GET_TENCENT_SIGN: '/vod/upload/sign',
  GET_ONLINE_SERVICE_USER: '/im/online/service',
  GET_CUSTOMER_SERVICE_CONFIG: '/system/cfg/customer/service',
  /** Followed by the colleague's id. */
  GET_USER_PRIVATE_PHONE: '/user/private/phone',
  GET_KWC_CUSTOMER_PUSH: '/kwc/customer/push',
};

export const baseBffPaths = {
  GET_MINIAPP_QRCODE: `${apiPrefixes.API_BFF}/common/miniapp/qrcode`,
};
