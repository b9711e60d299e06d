export const sessionMidPaths = {
  LOGIN_V2: '/oauth/auth/v2/account/password',
  SEND_OAUTH_SMS_CODE: '/oauth/auth/sms/send/code',
  LOGOUT: '/oauth/auth/logout',
  CHANGE_PASSWORD: '/system/password/change',
  FIND_PASSWORD: '/system/password/retrieve',
  FP_SEND_VERCODE: '/system/password/retrieve/send/code',
  POST_CODE_LOGIN: '/oauth/code/accept',
  POST_CODE_CANCEL: '/oauth/code/cancel',
  GET_USER_CITY_LIST: '/oauth/auth/v2/city/list',
  GET_USER_ROLE_LIST: '/oauth/auth/v2/role/list',
  GET_USER_BRAND_LIST: '/oauth/auth/v2/brand/list',
  SWITCH_USER_ROLE: '/oauth/auth/v2/switch/role',
};

export const sessionPaths = {
  GET_SELF_INFO: '/user/self/info',
  GET_GOID_COINS: '/user/gold/coins',
  GET_ROLE: '/user/role/list',
  CHANGE_ROLE: '/user/role/change',
  SUPER_LOGIN: '/user/super/login',
  REGISTER_FAKE: '/user/register/fake',
  REGISTER_PUSH_NOTIFICATION: '/system/device/register',
  UNREGISTER_PUSH_NOTIFICATION: '/system/device/unregister',
};
