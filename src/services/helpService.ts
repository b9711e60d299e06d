import { DEFAULT_API, path } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** How the app works: a chapter of the handbook, a film, or what an update has brought. */
export interface HelpTopic {
  id: string;
  topicName: string;
  contentId: string;
  videoUrl?: string;
  videoCover?: string;
}

/** One of the texts and films about an update. */
export interface IntroContent {
  id: string;
  title: string;
  /** Address of the page. */
  ossText?: string;
  videoUrl?: string;
  videoCover?: string;
}

export interface KnowledgeTag {
  id: string;
  name: string;
}

export interface KnowledgeRow {
  id: string;
  question?: string;
  answer?: string;
}

export interface KnowledgeEntry {
  id: string;
  question?: string;
  answer?: string;
  /** Address of a picture that belongs to the answer. */
  img?: string;
  /** The user's own mark. */
  myComment?: number;
  favourableCommentStr?: string;
  negativeCommentStr?: string;
}

interface KnowledgeRequest extends PagedListRequest {
  /** All of them when absent. */
  tagId?: string;
  searchText?: string;
}

export const helpApi = {
  /** 0 the handbook, 1 films, 2 updates. */
  helpCenterLisData: (params: PagedListRequest & { type: number }) =>
    read<PagedListReply<HelpTopic>>(DEFAULT_API.POST_HELPCENTER_LIST, params),
  /** What tells about the update of this id: 0 texts, 1 films. */
  helpCenterUpdateList: (params: PagedListRequest & { type: number; id: string }) =>
    read<PagedListReply<IntroContent>>(DEFAULT_API.POST_HELPCENTER_UPDATE_LIST, params),
  helpCenterContentDetail: (contentId: string, isSilent = false) =>
    request<{ ossText: string }>({ url: path(DEFAULT_API.GET_HELPCENTER_CONTENT_DETAIL, contentId), isSilent }),

  getKnowledgeBaseTagList: () => request<KnowledgeTag[]>({ url: DEFAULT_API.GET_KNOWLEDGE_BASE_TAG_LIST }),
  getKnowledgeBaseList: (params: KnowledgeRequest, isShowLoading = false) =>
    read<PagedListReply<KnowledgeRow>>(DEFAULT_API.GET_KNOWLEDGE_BASE_LIST, params, { isShowLoading }),
  getKnowledgeBaseDetails: (id: string, isShowLoading = false) =>
    request<KnowledgeEntry>({ url: path(DEFAULT_API.GET_KNOWLEDGE_BASE_DETAILS, { id }), isShowLoading }),
  /** Marks an answer as helpful (1) or not (2). */
  knowledgeBasePraise: (params: { id: string; type: 1 | 2 }, isShowLoading = false) =>
    post(DEFAULT_API.POST_KNOWLEDGE_BASE_PRAISE, params, { isShowLoading }),
};
