export const houseCarePaths = {
  /** The newest photos of a house, judged or not. Followed by its kind and its id. */
  HOUSE_SURVEY_PICTURES: '/appapi/house/survey/pictures',
  GET_INITIATE_INTERVIEW_ID: '/appapi/house/interview/begin',
  GET_INITIATE_INTERVIEW_LOG: '/appapi/house/interview/list',
};

/** On the aggregation host. */
export const houseCareBffPaths = {};
