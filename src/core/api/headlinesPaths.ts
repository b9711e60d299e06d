/*
 * Names the request addresses for the help center, the knowledge base and the headlines. Each of
 * the three has its own base: bare paths, the API_SYSTEM prefix and the API_BFF prefix.
 */
import { apiPrefixes } from '../apiPrefixes';

/**
 * POST_KNOWLEDGE_BASE_PRAISE goes to the address ending in /comment, so look at the path, not the
 * key, when searching for it.
 */
export const headlinesPaths = {
  POST_HELPCENTER_LIST: '/help/topic/list',
  POST_HELPCENTER_UPDATE_LIST: '/help/update/list',
  /** Followed by the id of a topic's content. */
  GET_HELPCENTER_CONTENT_DETAIL: '/help/content/detail',
  GET_KNOWLEDGE_BASE_TAG_LIST: `${apiPrefixes.API_SYSTEM}/knowledge/base/valid/tag/list`,
  GET_KNOWLEDGE_BASE_LIST: `${apiPrefixes.API_SYSTEM}/knowledge/base/app/query/page`,
  GET_KNOWLEDGE_BASE_DETAILS: `${apiPrefixes.API_SYSTEM}/knowledge/base/info`,
  POST_KNOWLEDGE_BASE_PRAISE: `${apiPrefixes.API_SYSTEM}/knowledge/base/comment`,
};

/** On the aggregation host. */
export const headlinesBffPaths = {
  GET_PQ_HEADLINES_LIST: `${apiPrefixes.API_BFF}/pqHeadlines/list`,
  GET_PQ_HEADLINES_VIDEO_DETAIL: `${apiPrefixes.API_BFF}/pqHeadlines/video/detail`,
  GET_PQ_HEADLINES_ARTICLE_DETAIL: `${apiPrefixes.API_BFF}/pqHeadlines/article/detail`,
  GET_PQ_HEADLINES_RECOMMEND_ARTICLE_LIST: `${apiPrefixes.API_BFF}/pqHeadlines/article/recommend`,
};
