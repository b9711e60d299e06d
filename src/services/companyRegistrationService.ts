import { DEFAULT_API, path } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { CompanyAccount, CompanyListRequest, CompanyRecord, CompanyRow, CompanyUser } from './expansionService';

/** What the registration begins with when a company is corrected. */
export type StoredCompany = Pick<
  CompanyRecord,
  | 'id'
  | 'name'
  | 'uccCode'
  | 'legalPerson'
  | 'legalPersonPhone'
  | 'certificateCode'
  | 'brandId'
  | 'brandName'
  | 'countryId'
  | 'countryName'
  | 'tradeId'
  | 'tradeName'
  | 'address'
  | 'isCloud'
  | 'orgnzCompanyUserList'
  | 'accountVOList'
  | 'pictureMap'
>;

export interface CompanySubmission {
  company: Omit<StoredCompany, 'id' | 'brandName' | 'orgnzCompanyUserList' | 'accountVOList' | 'pictureMap'> & {
    /** 1 for an identity card. */
    certificateType: number;
  };
  users: (CompanyUser & { cardType: number })[];
  accounts: Omit<CompanyAccount, 'id'>[];
  /** Ids of files. */
  attachments: {
    legalPersonUp: string;
    legalPersonDown: string;
    tradeLicense: string;
    publicAccount: string;
    joinContracts: string[];
  };
  /** Of the company that is corrected; a new one has none. */
  companyId?: string;
}

/** Hands in what was entered about a company that wants to join the network. */
export const companyApi = {
  postCompanyList: (params: CompanyListRequest) =>
    read<PagedListReply<CompanyRow>>(DEFAULT_API.POST_COMPANY_LIST, params),
  getCompanyDetail: (companyId: string) =>
    request<StoredCompany>({ url: path(DEFAULT_API.GET_COMPANY_DETAIL, companyId) }),
  postAddCompany: (company: CompanySubmission) => post(DEFAULT_API.POST_ADD_COMPANY, company),
  postEditCompany: (company: CompanySubmission) => post(DEFAULT_API.POST_EDIT_COMPANY, company),
};
