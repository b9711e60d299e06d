/** The account itself: closing it, the phones it is used on, and what its user reports. */
export const accountPaths = {
  USER_ACCOUNT_LOG_OFF_SEND: '/user/account/logoff/send/code',
  USER_ACCOUNT_LOG_OFF_CHECK: '/user/account/logoff/check/code',
  USER_ACCOUNT_LOG_OFF_APPLY: '/user/account/logoff/apply',
  GET_DEVICE_LIST: '/system/device/list',
  GET_FEEDBACK_TYPE: '/feedback/type/list',
  GET_FEEDBACK_SAVE: '/feedback/save',
};
