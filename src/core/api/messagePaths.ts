export const messagePaths = {
  ANNOUNCEMENT_LIST: '/notice/list',
  /** Followed by the announcement's id. */
  ANNOUNCEMENT_DETAIL: '/notice/detail',
  ANNOUNCEMENT_UNREAD_COUNT: '/notice/unread/count',
  ANNOUNCEMENT_READ_ALL: '/notice/read/all',
  ANNOUNCEMENT_ACTION: '/notice/action',

  GET_UNREAD_COUNT: '/message/unread/count',
  GET_ALL_MESSAGE_COUNT: '/message/category/count',
  POST_ALL_MESSAGE: '/message/list',
  GET_ALL_HAS_READ: '/message/read/all',
  /** Followed by the category's id. */
  GET_LIST_ALLREAD: '/message/read/type',
  /** Followed by the message's id. */
  GET_MESSAGE_DETAIL: '/message/detail',
  POST_HAS_READ: '/message/read/one',
  POST_MESSAGE_SEARCH: '/message/search',

  PRIVATE_LETTER_LIST: '/private/letter/list',
  /** Followed by the letter's id. */
  PRIVATE_LETTER_DETAIL: '/private/letter/detail',
};
