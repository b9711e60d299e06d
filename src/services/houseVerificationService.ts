import { DEFAULT_API, path } from '@/core/api';
import { post, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { OnlineEntrustment } from './entrustRecords';

/** A read that goes out as a POST: two equal ones may run at once. */
const list = <Row>(url: string, params: object) =>
  request<PagedListReply<Row>>({ url, method: 'POST', params, isNotCheckRequest: true });

/** Which ways of proving a house are on. */
export interface VerifyWays {
  phone: boolean;
  sms: boolean;
  uploadWrittenAuthorization: boolean;
  uploadHouseRoomAndIdentityInfo: boolean;
}

export interface VerifiedHouse {
  houseCode?: string;
  /** 1 sale, 2 rent. */
  houseType?: number;
  houseName?: string;
  block?: string;
  cell?: string;
  floor?: string | number;
  doorplate?: string;
}

export interface VerifyRejectReason {
  createTime: string;
  /** 2 property certificate, 3 written, 5 key and 6 VIP entrust, 8 the owner's voice. */
  verifyWay: number;
  remark: string;
}

interface ListedHouse {
  houseId: string;
  /** 0 sale, 1 rent. */
  businessType: 0 | 1;
  houseName?: string;
  houseCode?: string;
  /** Of its picture. */
  houseImgId?: string;
  rooms?: number;
  parlor?: number;
  bathroom?: number;
  area?: number;
  /** 万 for a sale, 元 a month for a rent. */
  price?: number;
}

/** A house that its maintainer has to prove, or has proven. */
export interface VerificationTask extends ListedHouse {
  id: string;
  tags?: number[];
  createTime?: string;
  /** While the task is open: when it ends. */
  houseExpirationTime?: string;
  /** 0 open, 1 ended, 2 overdue. */
  taskStatus: 0 | 1 | 2;
  /** 2: a proof is under review. */
  examinStatus: 0 | 1 | 2;
  /** 1: the house is new, 0: it comes from stock. */
  reasonsOfProof: 0 | 1;
  /** Why the last proof was rejected. */
  remarks?: string;
}

/** A recorded call that waits for its judgement. */
export interface VoiceProof extends ListedHouse {
  /** Of the task that it is to prove. */
  id: string;
  voiceUrl?: string;
  /** Its length in seconds. */
  times?: number;
  callTime?: string;
  /** Who has called. */
  createBy?: string;
  createByPhone?: string;
  storeName?: string;
}

/** 0 sale, any other value rent. */
interface Verified {
  houseId: string;
  businessType: number;
}

/** Proving that a listed house is on offer. */
export const houseVerificationApi = {
  pendingProofList: (params: PagedListRequest & { taskStatus?: number[]; examinStatus?: number }) =>
    list<VerificationTask>(DEFAULT_API.HOUSE_VERIFY_LIST, params),
  getPhoneVerification: (params: PagedListRequest) => list<VoiceProof>(DEFAULT_API.HOUSE_VERIFY_PHONEINFO, params),
  voiceCallRejection: (params: { houseVerifyId: string; remark: string }) =>
    post(DEFAULT_API.HOUSE_VERIFY_REJECTED, params),
  voiceCallRejectionReason: (params: PagedListRequest & { houseVerifyId: string }) =>
    list<VerifyRejectReason>(DEFAULT_API.HOUSE_VERIFY_REJECTEDREASONS, params),
  getHouseInfo: (houseId: string) =>
    request<VerifiedHouse>({ url: path(DEFAULT_API.GET_OBTAIN_LIST_VERIFICATION, houseId) }),
  /** The owner's. */
  postphoneNumber: (params: Verified) => post<string>(DEFAULT_API.POST_PHONE_NUMBER, params),
  postSendSmsVerification: (params: { phone: string; verifyInfoId: string; businessType: number }) =>
    post(DEFAULT_API.POST_SENDSMS_VERIFICATION, params),
  postVerifySmsVerification: (params: { phone: string; code: string; verifyInfoId: string; businessType: number }) =>
    post(DEFAULT_API.POST_VERIFY_VERIFICATION, params),
  /** Through which the owner is called for the proof. */
  privacyNumber: (params: Verified & { houseVerifyId: string }) =>
    post<string>(DEFAULT_API.POST_PRIVACY_NUMBER, params),
  sendOnLineWrittenEntrustVerify: (params: OnlineEntrustment & { reason: 1 }, isShowLoading = false) =>
    post(DEFAULT_API.SEND_ON_LINE_WRITTEN_ENTRUST_VERIFY, params, { isShowLoading }),
  getVerifyWayData: () => request<VerifyWays>({ url: DEFAULT_API.HOUSE_VERIFY_WAYDATA }),
};
