export const personalCenterPaths = {
  /** Followed by the user's id. */
  GET_PERSON_DETAIL: '/user/person/detail',
  /** The same. */
  GET_USER_DETAIL_CARD_INFO: '/user/card/detail',
  /** The same. */
  GET_BROKER_HOME_PAGE_PERMISSION: '/user/homepage/permission',
  /** The same. */
  GET_AGENT_SCORE: '/agent/cloud/score',
  GET_SOME_MY_DATA: '/user/work/count',
  POST_SIGN_NUM_TOP: '/estate/sign/top',
  GET_MY_USER_AUTHENTICATE: '/user/authenticate/list',
  AGENT_CHANGE_SAGE: '/user/role/talent',
  SAVE_PERSONAL_INFO: '/user/self/save',
  SAVE_WECHAT_INFO: '/user/self/wechat/save',
  GET_STORE_QRCODE: '/store/qrcode',
  BIND_DY_ACCOUNT: '/user/douyin/bind',
  MY_DY_VIDEO_LIST: '/user/douyin/video/list',
};

/** On the aggregation host. */
export const personalCenterBffPaths = {};
