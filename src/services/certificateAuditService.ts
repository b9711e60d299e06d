import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type {
  IdentityPaper,
  KeyEntrustPaper,
  PropertyPaper,
  VipEntrustPaper,
  WrittenEntrustPaper,
} from './paperReviewRecords';

interface AuditState {
  /** 0 waits, 1 audited. */
  examinationStatus: number;
  /** Once it is audited: 0 rejected, 1 passed, 2 passed and run out by now. */
  examinationResult?: number;
}

/** `examinationResult` names all that are asked for. */
export interface CertificateAuditQuery extends PagedListRequest {
  examinationStatus?: number;
  examinationResult?: number[];
}

/** A paper as its audit is named by. */
interface AuditedPaper {
  approvalId: string;
  /** As `certificateTypeEnum` names them. */
  certificateType: number;
  /** 0 a sale. */
  businessType: number;
  houseId: string;
}

export interface CertificateAuditRow extends AuditedPaper, AuditState {
  id: string;
  houseImgId?: string;
  houseName?: string;
  rooms?: number;
  parlor?: number;
  bathroom?: number;
  kitchen?: number;
  houseArea?: number;
  /** In 万 for a sale, in 元 a month for a rent. */
  housePrice?: number;
  submitTime: string;
}

export interface CertificateHouseInfo {
  houseId: string;
  /** 1 a sale. */
  houseType: number;
  houseImgId?: string;
  houseName?: string;
  houseCode?: string;
  rooms?: number;
  parlor?: number;
  bathroom?: number;
  kitchen?: number;
  houseArea?: number;
  housePrice?: number;
}

type OfHouse<Paper> = Paper & { houseDetail?: CertificateHouseInfo };

export type VipEntrustDetail = OfHouse<VipEntrustPaper>;
export type KeyInfoEntrustDetail = OfHouse<KeyEntrustPaper>;
export type WrittenEntrustDetail = OfHouse<Omit<WrittenEntrustPaper, 'houseDetail'>>;
export type HousePropertyAndIdentityDetail = OfHouse<{
  housePropertyVO?: PropertyPaper;
  identityPropertyVO?: IdentityPaper;
}>;

/** A certificate without its owner's identity. */
export interface HousePropertyDetail extends OfHouse<Omit<PropertyPaper, 'createName' | 'createTime' | 'isOwned'>> {
  submitBy?: string;
  submitTime?: string;
  /** In words. */
  isOwned?: string;
}

export interface CertificateAuditDecision extends AuditedPaper {
  /** 0 rejects, 1 passes. */
  examinationResult: 0 | 1;
  remark: string;
  /** Ids of the list of reasons. */
  rejectReasonList?: string[];
}

export interface CertificateRejectReason {
  rejectReasonTextList?: string[];
  remark?: string;
}

const read = <T>(constant: string, approvalId: string) => request<T>({ url: path(constant, approvalId) });

export const certificateAuditApi = {
  certificateExamination: (params: CertificateAuditQuery) =>
    request<PagedListReply<CertificateAuditRow>>({ url: DEFAULT_API.POST_CERTIFICATE_LIST, method: 'POST', params }),

  getvipEntrustDetail: (approvalId: string) => read<VipEntrustDetail>(DEFAULT_API.GET_VIPENTRUSDETAIL, approvalId),
  gethousePropertyDetail: (approvalId: string) => read<HousePropertyDetail>(DEFAULT_API.GET_HOUSEPROPERTY, approvalId),
  getkeyInfoEntrustDetail: (approvalId: string) =>
    read<KeyInfoEntrustDetail>(DEFAULT_API.GET_KEYINFOENTRUST, approvalId),
  getwrittenEntrustDetail: (approvalId: string) =>
    read<WrittenEntrustDetail>(DEFAULT_API.GET_WRITTENENTRUST, approvalId),
  getHousePropertyAndIdentityDetail: (approvalId: string) =>
    read<HousePropertyAndIdentityDetail>(DEFAULT_API.GET_HOUSE_PROPERTY_AND_IDENTITY_DETAIL, approvalId),

  /** Empty where nothing was rejected. */
  getRejectReason: (approvalId: string) =>
    read<CertificateRejectReason>(DEFAULT_API.GET_APPROVAL_REJECT_REASON_CONTENT, approvalId),
  /** The reasons for which a paper may be rejected, by their ids. */
  getRejectReasonList: () =>
    request<Record<string, string>>({ url: DEFAULT_API.GET_APPROVAL_REJECT_REASON_LIST, method: 'POST' }),
  examineAdopt: (params: CertificateAuditDecision) =>
    request<void>({ url: DEFAULT_API.POST_CERTIFICATE_REJECT, method: 'POST', params }),
};
