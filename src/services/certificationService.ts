import { BFF_API, DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** What somebody hands in to prove who he is; the photos by their addresses. */
export interface IdentityEntered {
  userName: string;
  identityNum: string;
  identityFront: string;
  identityBack: string;
}

export interface CompanyCertificate {
  companyId: string;
  companyName: string;
  /** 0 not certified, -1 refused, 1 under review, 100 certified. */
  certStatus: number;
  /** Whether a certified company lets contracts be signed online: 0 not yet, 99 it does. */
  authStatus: number;
  /** Why it was refused. */
  failReson?: string;
  companyLegalName?: string;
  companyCode?: string;
}

/** By which a company lets contracts be signed online. */
export interface SigningAgreement {
  autoAuthTransactionId?: string;
  /** The address of the document. */
  autoAuthViewpdfUrl?: string;
}

const ofAggregation = () => ({ baseUrl: config.getDomain()?.BFF_API });

const ask = <Reply>(constant: string, companyId: string) =>
  request<Reply>({ url: path(constant, companyId), ...ofAggregation() });

/** Pages of the platform, by their addresses, on which people and companies prove who they are. */
export const certificationApi = {
  getPersonVerified: (params: { userId: string; userName: string; verifiedWay: 9 }) =>
    read<string>(BFF_API.POST_PERSONVERIDIED_URL, params, ofAggregation()),
  postPersonInfor: (params: IdentityEntered & { userId: string }, isShowLoading = false) =>
    post(DEFAULT_API.POST_PERSON_INFO, params, { isShowLoading }),
  /** `id`: of the record that was refused. */
  postPersonInforAgain: (params: IdentityEntered & { id: string }, isShowLoading = false) =>
    post(DEFAULT_API.POST_PERSON_INFO_AGAIN, params, { isShowLoading }),

  getCompanysList: (params: PagedListRequest) =>
    read<PagedListReply<CompanyCertificate>>(BFF_API.GET_COMPANYS_LIST, params, ofAggregation()),
  postCompanyRealName: (params: { companyId: string; companyName: string }) =>
    read<string>(BFF_API.POST_COMPANY_REALNAME, params, ofAggregation()),
  getCompanyCert: (companyId: string) => ask<string>(BFF_API.GET_COMPANYS_CERT, companyId),
  getCompanyAuth: (companyId: string) => ask<string>(BFF_API.GET_COMPANYS_AUTH, companyId),
  getCompanyTransaction: (companyId: string) =>
    ask<SigningAgreement | null>(BFF_API.GET_COMPANYS_TRANSACTION, companyId),
};
