export const personalCenterPaths = {
  /** Followed by the user's id. */
  GET_PERSON_DETAIL: '/user/person/detail',
  /** The same. */
  GET_USER_DETAIL_CARD_INFO: '/user/card/detail',
};

/** On the aggregation host. */
export const personalCenterBffPaths = {};
