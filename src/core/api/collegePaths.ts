/*
 * Names the request addresses of the college: courses, browsing history, favorites and enrolment,
 * all under one prefix.
 */
import { apiPrefixes } from '../apiPrefixes';

/**
 * Read once while the module loads, so the paths below keep the prefix they were built with.
 */
const { API_COLLEGE } = apiPrefixes;

/**
 * The SIGNUP keys and POST_ENROLL_GETPAGE belong together: all three point below /enroll.
 */
export const collegePaths = {
  GET_ROTATION_CHART_LIST: `${API_COLLEGE}/rotationChart/list`,
  GET_COURSE_CATEGORY_LIST: `${API_COLLEGE}/courseCategory/list`,
  GET_COURSEROLE_LIST: `${API_COLLEGE}/courseRole/list`,
  POST_COURSE_PAGE: `${API_COLLEGE}/course/page`,
  GET_COURSE_DETAIL: `${API_COLLEGE}/course/detail`,
  GET_USER_INFO_BUCOURSE: `${API_COLLEGE}/course/userInfo`,
  POST_BROWSE_LISTBYPAGE: `${API_COLLEGE}/browse/page`,
  POST_BROWSE_ADD: `${API_COLLEGE}/browse/add`,
  POST_FAVORITES_PAGE: `${API_COLLEGE}/favorites/page`,
  POST_FAVORITES_ADD: `${API_COLLEGE}/favorites/add`,
  POST_FAVORITES_CANCEL: `${API_COLLEGE}/favorites/cancel`,
  POST_ENROLL_GETPAGE: `${API_COLLEGE}/enroll/page`,
  POST_SIGNUP_ADD: `${API_COLLEGE}/enroll/add`,
  POST_SIGNUP_CANCEL: `${API_COLLEGE}/enroll/cancel`,
};

/** On the aggregation host. */
export const collegeBffPaths = {};
