export const personalCenterPaths = {
  /** Followed by the user's id. */
  GET_PERSON_DETAIL: '/user/person/detail',
};
