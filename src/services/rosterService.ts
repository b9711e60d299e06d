import { DEFAULT_API, path } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import { codeOf } from '@/core/utils/labels';

/** Somebody on the books of a store or of the office. Lists leave out what stands in his papers. */
export interface RosterMember {
  id: string;
  /** His chat account. */
  publicId?: string;
  name?: string;
  photoUrl?: string;
  photoId?: string;
  /** The square portrait. */
  onePhotoUrl?: string;
  onePhotoId?: string;
  /** 1 works here, 2 has left. */
  status?: number;
  /** The account is sealed. */
  disabled?: boolean;
  userCode?: string;
  /** The name of the account. */
  itCode?: string;
  cellPhone?: string;
  /** 1: the identity card. */
  certificateType?: number;
  certificateNumber?: string;
  /** The addresses of its pictures. */
  attachmentUrlList?: string[];
}

/** One of the things that somebody has to hand over before he may leave. */
export interface QuitCheckItem {
  id: string;
  pendingInfo: string;
  /** Of his roles, those that it is about. */
  roles: string;
  /** 1 or true: nothing is left. */
  adopt: number | boolean;
  result?: string;
  /** In place of the result where there are several; in each text `num` stands for what is between its "%" signs. */
  agentResult?: { adopt: number | boolean; result: string; num?: number }[];
}

export interface RosterQuery {
  name?: string;
  status?: number;
  disabled?: boolean;
  storeId?: string;
}

/** With the numbers that the screens compare. */
const withStatus = (member: RosterMember): RosterMember => member && { ...member, status: codeOf(member.status) };

/** An outcome may come as the text "0", which would count as passed. */
const withOutcome = <Check extends { adopt: number | boolean }>(check: Check): Check => ({
  ...check,
  adopt: Number(check.adopt),
});

export const rosterApi = {
  postMemberList: (params: PagedListRequest & RosterQuery) =>
    read<PagedListReply<RosterMember>>(DEFAULT_API.POST_MEMBER_LIST, params).then(
      (reply) => reply && { ...reply, data: reply.data?.map(withStatus) },
    ),
  getMemberDetail: (id: string) =>
    request<RosterMember>({ url: path(DEFAULT_API.GET_MEMBER_DATEIL, { userId: id || undefined }) }).then(withStatus),
  postMemberUpdata: (params: {
    id: string;
    attachmentUrlList: string[];
    photoUrl: string | null;
    onePhotoUrl: string | null;
  }) => post(DEFAULT_API.POST_MEMBER_UPDATA, params),
  /** What is checked before somebody may leave. */
  getRosterQuitInfo: (id: string) =>
    request<QuitCheckItem[]>({ url: path(DEFAULT_API.GET_ROSTER_QUIT_INFO, id), isShowLoading: true }).then((checks) =>
      checks?.map((check) => ({ ...withOutcome(check), agentResult: check.agentResult?.map(withOutcome) })),
    ),
  /** Lets him go. */
  getRosterQuitAction: (id: string) =>
    request<void>({ url: path(DEFAULT_API.GET_ROSTER_QUIT_ACTION, id), isShowLoading: true, isWrite: true }),
  /** Seals an account that is open, and opens a sealed one. */
  getRosterDisabledChange: (id: string) =>
    request<void>({
      url: path(DEFAULT_API.GET_ROSTER_DISABLED_CHANGE, { userId: id || undefined }),
      isShowLoading: true,
      isWrite: true,
    }),
};
