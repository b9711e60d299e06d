import { AppStorage } from '@/core/AppStorage';
import { DEFAULT_API, IM_API } from '@/core/api';
import { config } from '@/core/config';
import type { ReplyEnvelope, RequestOptions } from '@/core/http/RequestOptions';
import { request } from '@/core/http/request';
import type { ConversationRecord } from '@/im/imTables';
import type { ConversationType, ImGroupMember, ImImageBody } from '@/im/messageTypes';

/** What a request of the message server resolves with when it failed; the user has read why. */
export const FAILED = -1;
type Failed = typeof FAILED;

export interface ImRegistration {
  token: string;
  account: string;
  clientId: string;
}

/** A conversation as the server lists it. */
export interface ConversationInfoReply
  extends Pick<ConversationRecord, 'conversationId' | 'conversationType' | 'top' | 'lastActTime'> {
  conversationInfo: Pick<
    ConversationRecord,
    'publishTopic' | 'name' | 'avatar' | 'account' | 'extras' | 'status' | 'top'
  > &
    Partial<Pick<ConversationRecord, 'lastMessage' | 'messageType' | 'messageId' | 'preString'>> & {
      members?: ImGroupMember[];
    };
}

/** A group as the list of the own groups names it. */
export interface MyGroup {
  id: string;
  conversationInfo: Pick<ConversationRecord, 'conversationId' | 'name'> &
    Partial<Pick<ConversationRecord, 'avatar' | 'extras'>>;
}

export interface ImHistoryRecord {
  /** One frame, as Base64. */
  payload: string;
  /** 0 while the other side has not read it. */
  readStatus: number;
  from: string;
  name: string;
  avatar: string;
  timestamp: number;
  msgId: string;
}

export interface CreateGroupRequest {
  name: string;
  avatar: string;
  /** Everybody but the creator. */
  memberAccounts: string[];
  editGroupType?: string;
}

/** A colleague in the address book of the chat. */
export interface ContactUser {
  publicId: string;
  name: string;
  groupName: string;
  onePhotoUrl?: string;
  fourPhotoUrl?: string;
}

/** Where the accounts of this app come from, as the message server names it. */
const accountSource = 'ZF_AGENT';

/** A photo of some megabytes takes its time on the way. */
const UPLOAD_TIMEOUT = 120_000;

type Conversation = { conversationId: string };

const chatToken = () => ({ token: AppStorage.get('imToken') ?? '' });

/** The answer for a user who has signed out meanwhile counts as none: it must not reach the next one's messages. */
async function ask<T>(options: Omit<RequestOptions, 'method' | 'baseUrl'>): Promise<T | Failed> {
  const user = AppStorage.get('publicId');
  const reply = await request<T | Failed>({
    method: 'POST',
    baseUrl: config.getDomain()?.imDomain,
    noToken: true,
    needResponse: true,
    headers: chatToken(),
    ...options,
  });
  return AppStorage.get('publicId') === user ? reply : FAILED;
}

/** The message server. Requests that fail resolve with `FAILED` unless said otherwise. */
export const imService = {
  /** The only one that is asked with the session's own token. */
  registerIM: (params: { avatar: string; name: string; deviceUUID: string; extras: string }) =>
    ask<ImRegistration>({
      url: IM_API.IM_REGISTER,
      params: { ...params, accountSource, accountChannel: 'ZF', platform: 'APP' },
      noToken: false,
      headers: {},
      isNotCheckRequest: true,
    }),

  /** The whole reply, whatever its code. */
  createSession: (params: { account: string; isService: number }) =>
    ask<ReplyEnvelope<ConversationRecord>>({ url: IM_API.CREATE_SESSION, params: { ...params, accountSource } }),

  createGroupSession: (params: CreateGroupRequest) => ask<Conversation>({ url: IM_API.CREATE_GROUP_SESSION, params }),

  deleteConversion: (params: Conversation & { token: string }) =>
    ask<void>({ url: IM_API.DELETE_CONVERSATION, params }),

  setConversionTopOrCancleTop: (params: Conversation & { token: string }, top: boolean) =>
    ask<void>({ url: top ? IM_API.SET_CONVERSATION_TOP : IM_API.CANCEL_CONVERSATION_TOP, params }),

  getAllSessionIdList: () => ask<ConversationInfoReply[]>({ url: IM_API.GET_ALL_SESSIONS, isNotCheckRequest: true }),

  getConversionInfo: (params: Conversation & { conversationType: ConversationType }, isSilent = false) =>
    ask<ConversationInfoReply>({ url: IM_API.GET_CONVERSATION_INFO, params, isNotCheckRequest: true, isSilent }),

  /** Rejects when it fails. */
  getMyGroupList: (params: { page: number; size: number }, isShowLoading = false) =>
    ask<MyGroup[]>({ url: IM_API.GET_MY_GROUPS, params, needResponse: false, isShowLoading }),

  groupInviteMember: (params: Conversation & { inviteMemberAccounts: string[] }) =>
    ask<void>({ url: IM_API.GROUP_INVITE_MEMBER, params }),

  groupRemoveMember: (params: Conversation & { removeMemberAccounts: string[] }) =>
    ask<void>({ url: IM_API.GROUP_REMOVE_MEMBER, params }),

  groupEditName: (params: Conversation & { name: string }) => ask<void>({ url: IM_API.GROUP_EDIT_NAME, params }),

  groupEditAvatar: (params: Conversation & { avatar: string }) => ask<void>({ url: IM_API.GROUP_EDIT_AVATAR, params }),

  groupDismissMember: (params: Conversation) => ask<void>({ url: IM_API.GROUP_DISMISS, params }),

  /** What is older than `lastMessageId`, the newest first. */
  getHistoryMessageList: (params: Conversation & { token: string; page: 0; lastMessageId: string }, isSilent = false) =>
    ask<ImHistoryRecord[]>({ url: IM_API.GET_HISTORY_MESSAGES, params, isNotCheckRequest: true, isSilent }),

  getOfflineMessageList: (params: { conversationIds: string[] }) =>
    ask<ImHistoryRecord[]>({ url: IM_API.GET_OFFLINE_MESSAGES, params }),

  getOfflineMessageNums: (params: { conversationIds: string[] }) =>
    ask<Record<string, number>>({ url: IM_API.GET_OFFLINE_MESSAGE_NUMS, params }),

  uploadMessageImage: (form: FormData) =>
    ask<ImImageBody>({
      url: IM_API.UPLOAD_MESSAGE_IMAGE,
      params: form,
      isUploadFile: true,
      isNotCheckRequest: true,
      timeout: UPLOAD_TIMEOUT,
    }),

  /** The message server asks the approval system. */
  getOAMessageStatus: (params: { targetId: string }, callbackUrl: string) =>
    ask<{ status?: number; statusName?: string }>({
      url: IM_API.GET_OA_MESSAGE_STATUS,
      params,
      isNotCheckRequest: true,
      headers: { ...chatToken(), callback: callbackUrl },
    }),

  /** The colleagues by the initial letter of their names. */
  getAgenListForIM: (params: { searchInfo: string }) =>
    request<Record<string, ContactUser[]>>({
      url: DEFAULT_API.GET_AGENT_LIST_FOR_IM,
      method: 'POST',
      params,
      isShowLoading: true,
    }),
};
