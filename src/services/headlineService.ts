import { BFF_API, path } from '@/core/api';
import { config } from '@/core/config';
import { read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

interface Told {
  id: string;
  author?: string;
  createTime?: string;
  /** A word that stands out before the title, on a ground of its own colour. */
  tagF?: string;
  tagColor?: string;
}

export interface HeadlineArticle extends Told {
  articleTitle: string;
  titleImg?: string;
  /** 1 and 2 stand outside, at `articleLink`; 3 is the platform's own. */
  articleSourceType?: number;
  /** A web page with the article, which needs no app. */
  articleLink?: string;
  /** HTML of the platform's own articles; lists leave it out. */
  articleContent?: string;
}

export interface HeadlineVideo extends Told {
  videoTitle: string;
  videoTitleImg?: string;
  videoLink?: string;
  /** A web page that plays it, which needs no app. */
  videoPage?: string;
}

export interface HeadlineRecord {
  /** 1 an article, 2 a video. */
  informationType: number;
  articleInfoVO?: HeadlineArticle;
  videoInfoVO?: HeadlineVideo;
}

const host = () => ({ baseUrl: config.getDomain()?.BFF_API });

export const headlineApi = {
  getPQHeadlinesList: (params: PagedListRequest) =>
    read<PagedListReply<HeadlineRecord>>(BFF_API.GET_PQ_HEADLINES_LIST, params, host()),
  getHeadlinesVideoDetail: (videoId: string) =>
    request<HeadlineVideo>({ ...host(), url: path(BFF_API.GET_PQ_HEADLINES_VIDEO_DETAIL, { videoId }) }),
  getHeadlinesArticleDetail: (articleId: string) =>
    request<HeadlineArticle>({ ...host(), url: path(BFF_API.GET_PQ_HEADLINES_ARTICLE_DETAIL, { articleId }) }),
  getRecommendArticleList: (params: PagedListRequest & { cityCode?: string | null }) =>
    read<{ data?: HeadlineArticle[] | null }>(BFF_API.GET_PQ_HEADLINES_RECOMMEND_ARTICLE_LIST, params, host()),
};
