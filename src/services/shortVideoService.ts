/*
 * Wraps the server calls for short videos: binding Douyin and Kuaishou accounts, reading their
 * figures and videos, managing the user's own videos, and looking up scripts and publishing. The
 * methods only put together an address and parameters and hand back the promise of `request`,
 * `read` or `post`. They keep no state and catch nothing, so a rejection reaches the caller. Where
 * a method takes `isShowLoading`, it is off unless the caller asks for it.
 */
import { DEFAULT_API, path } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type {
  AccountBinding,
  AccountVideosQuery,
  AgentVideoSummary,
  DouyinOverview,
  DouyinVideo,
  DraftSaveRequest,
  KuaishouOverview,
  KuaishouVideo,
  PublishingAccount,
  PublishRequest,
  UserVideo,
  UserVideosQuery,
  VideoTopic,
} from './shortVideoRecords';
import type {
  AccountTrend,
  AccountTrendQuery,
  AgentVideos,
  AgentVideosQuery,
  FansChart,
  FansChartKind,
  FansPortrait,
  StoreVideos,
} from './videoFigureRecords';
import type { ScriptDetail, ScriptQuery, ScriptRow, ScriptType, TextCheck } from './videoToolRecords';

/**
 * An entry does not say which platform it belongs to; only the list it stands in does, so whoever
 * merges the two has to tag the accounts first. Either list may be absent.
 */
interface Bindings {
  douyinOauthList?: AccountBinding[];
  kuaishouOauthList?: AccountBinding[];
}

/** Accounts at Douyin and Kuaishou, and the user's own videos. */
export const shortVideoApi = {
  /** Binds the account that has given the code to the user. */
  dyAuth: (code: string, isShowLoading = false) =>
    request<void>({ url: DEFAULT_API.DOUYIN_AUTH, params: { code }, isShowLoading, isWrite: true }),
  // `isWrite` marks a call that changes something, which the options would not show otherwise, as
  // they name no method.
  ksAuth: (code: string, isShowLoading = false) =>
    request<void>({ url: DEFAULT_API.KUAISHOU_AUTH, params: { code }, isShowLoading, isWrite: true }),
  unBindAuth: (id: string, isShowLoading = false) =>
    request<void>({ url: DEFAULT_API.UN_BIND_USER_AUTH, params: { id }, isShowLoading, isWrite: true }),

  getBindUserList: (isShowLoading = false) => request<Bindings>({ url: DEFAULT_API.BIND_USER_LIST, isShowLoading }),
  // Uses the same address as `getBindUserList`; the parameters are a bare `object`, so the
  // compiler checks none of their fields.
  getMyBindAccountList: (params: object, isShowLoading = false) =>
    request<Bindings>({ url: DEFAULT_API.BIND_USER_LIST, params, isShowLoading }),
  getBindUserBaseInfos: (id: string, isShowLoading = false) =>
    request<AccountBinding>({ url: DEFAULT_API.BIND_USER_BASE_INFOS, params: { id }, isShowLoading }),

  getDyUserDataOverview: (id: string, isShowLoading = false) =>
    request<DouyinOverview>({ url: DEFAULT_API.DOUYIN_USER_DATA_OVERVIEW, params: { id }, isShowLoading }),
  getDyUserDataTrend: (params: AccountTrendQuery, isShowLoading = false) =>
    read<AccountTrend>(DEFAULT_API.DOUYIN_USER_DATA_TREND, params, { isShowLoading }),
  getDyFansDataLineChart: (params: AccountTrendQuery & { type: FansChartKind }, isShowLoading = false) =>
    post<FansChart>(DEFAULT_API.DOUYIN_FANS_DATA_LINE_CHART, params, { isShowLoading }),
  getDyFansDataPortrait: (params: { id: string }, isShowLoading = false) =>
    request<FansPortrait>({ url: DEFAULT_API.DOUYIN_FANS_DATA_PORTRAIT, params, isShowLoading }),
  // The id goes out twice, in the address and in the body. Likes come as `zanNum` and there is no
  // `proportion`, so the reply has to be mapped before it fits `AccountOverview`.
  getKsUserDataOverview: (id: string, isShowLoading = false) =>
    post<KuaishouOverview>(path(DEFAULT_API.KUSISHOU_USER_DATA_OVERVIEW, { id }), { id }, { isShowLoading }),

  // Pages by offset: with 20 videos loaded, cursor 20 and count 10 ask for the next ten. The list
  // comes wrapped in an object and may be absent, while `getKsVideoList` resolves to a bare array.
  getDyVideoList: (params: AccountVideosQuery, isShowLoading = false) =>
    post<{ list?: DouyinVideo[] }>(path(DEFAULT_API.GET_DOUYIN_VIDEO_LIST, pieceOf(params)), params, { isShowLoading }),
  getDyVideoDetails: (params: { id: string; itemIds: string[] }, isShowLoading = false) =>
    post<{ title?: string; shareUrl?: string }[]>(DEFAULT_API.GET_DOUYIN_VIDEO_DETAILS, params, { isShowLoading }),
  getKsVideoList: (params: AccountVideosQuery, isShowLoading = false) =>
    post<KuaishouVideo[]>(path(DEFAULT_API.GET_KS_VIDEO_LIST, pieceOf(params)), params, { isShowLoading }),

  getMyShortVideoList: (params: UserVideosQuery, isShowLoading = false) =>
    post<PagedListReply<UserVideo>>(DEFAULT_API.GET_MY_SHORT_VIDEO_LIST, params, { isShowLoading }),
  /** Deletes a published work as well. */
  delShortVideoDraft: (id: string, isShowLoading = false) =>
    request<void>({ url: path(DEFAULT_API.DELETE_MY_SHORT_VIDEO_LIST, id), isShowLoading, isWrite: true }),
  getShortVideoTagList: (params: PagedListRequest & { text: string }, isShowLoading = false) =>
    post<PagedListReply<VideoTopic>>(DEFAULT_API.GET_SHORT_VIDEO_TAG_LIST, params, { isShowLoading }),

  postScriptTypeList: () => post<ScriptType[]>(DEFAULT_API.POST_SCRIPT_LIST_TYPE),
  getScriptPage: (params: ScriptQuery, isShowLoading = false) =>
    post<PagedListReply<ScriptRow>>(DEFAULT_API.POST_SCRIPT_PAGE, params, { isShowLoading }),
  /** `isMark` counts it as read. */
  getScriptDetail: (params: { scriptId: string; isMark?: 1 }, isShowLoading = false) =>
    post<ScriptDetail>(DEFAULT_API.POST_SCRIPT_DATEIL, params, { isShowLoading }),

  getMyAgentData: () => request<AgentVideoSummary>({ url: DEFAULT_API.GET_MYAGENT_VIDEO_DATA, isShowLoading: true }),
  getMyAgentUserData: (params: AgentVideosQuery) =>
    read<PagedListReply<AgentVideos>>(DEFAULT_API.POST_MYAGENT_VIDEO_AGENT_DATA, params, { isShowLoading: true }),
  getMyAgentStoreData: (params: AgentVideosQuery) =>
    read<PagedListReply<StoreVideos>>(DEFAULT_API.POST_MYAGENT_VIDEO_STORE_DATA, params, { isShowLoading: true }),
};

/**
 * Keeps any further fields of the caller's object out of the address; the body still gets the
 * whole object. As a `const` below `shortVideoApi` it can be used only inside that object's
 * functions, which run later; a call while the object is being built would throw.
 */
const pieceOf = ({ id, cursor, count }: AccountVideosQuery) => ({ id, cursor, count });

export const videoPublishApi = {
  getSecurityValidate: (params: { text: string }, isShowLoading = false) =>
    post<TextCheck>(DEFAULT_API.GET_VALIDATE_TEXT, params, { isShowLoading }),
  postUserVideoDraftSave: (params: DraftSaveRequest, isShowLoading = false) =>
    post(DEFAULT_API.POST_USER_VIDEO_DRAFT_SAVE, params, { isShowLoading }),
  // The consumer side has a flag of its own and is no entry of the account list:
  // `thirdAccountList: ['dy']` with `sendC: true` means Douyin and the consumer side.
  postUserVideoPublish: (params: PublishRequest, isShowLoading = false) =>
    post(DEFAULT_API.POST_USER_VIDEO_PUBLISH, params, { isShowLoading }),
  postUserThirdAccountList: (params: object, isShowLoading = false) =>
    post<PublishingAccount[]>(DEFAULT_API.POST_USER_THIRD_ACCOUNT_LIST, params, { isShowLoading }),
  getUserVideoDyShareId: (params: object, isShowLoading = false) =>
    request<string>({ url: DEFAULT_API.GET_USER_VIDEO_DY_SHARE_ID, params, isShowLoading }),
};
