import { DEFAULT_API } from '@/core/api';
import { post } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

type Text = string;

/** Somebody says that a paper of a house is false. */
export interface AccusationRecord {
  id: string;
  houseId: string;
  /** 0 a sale, 1 a rent. */
  houseType: 0 | 1;
  /** 0 waits, 1 approved, 2 rejected. */
  status: number;
  /** As `CERTIFICATE_KIND` names the papers. */
  certificateType: number;
  /** An address. */
  imgUrl?: Text;
  estateName?: Text;
  houseCode?: Text;
  rooms?: number;
  parlor?: number;
  bathroom?: number;
  kitchen?: number;
  area?: number;
  /** In 万 for a sale, in 元 a month for a rent. */
  salePrice?: number;
  reportReason?: Text;
  createTime?: Text;
  /** Addresses or ids of the accuser's pictures. */
  attachmentList?: string[];
}

export interface AccusationDecision {
  houseId: string;
  id: string;
  /** 1 approves, 2 rejects. */
  status: 1 | 2;
  rejectReason?: string;
}

export const accusationAuditApi = {
  getCertificateAccusationList: (params: PagedListRequest & { status: number }, isShowLoading = false) =>
    post<PagedListReply<AccusationRecord>>(DEFAULT_API.HOUSE_CERTIFICATE_ACCUSATION_LIST, params, { isShowLoading }),
  auditApproved: (params: AccusationDecision, isShowLoading = false) =>
    post<void>(DEFAULT_API.HOUSE_CERTIFICATE_ACCUSATION_AUDIT_APPROVED, params, { isShowLoading }),
};
