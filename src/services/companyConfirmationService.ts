import { DEFAULT_API, path } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { CompanyAccount, Picture } from './expansionService';

export interface OwnedCompany {
  id: string;
  name: string;
  /** 1 once its owner has confirmed what was entered about it. */
  confirm?: number;
  storeId?: string;
}

export interface OwnedCompanyDetail extends Pick<OwnedCompany, 'name' | 'confirm'> {
  brand?: string;
  legalPerson?: string;
  legalPersonPhone?: string;
  attachmentList?: Picture[];
}

interface OwnedCompaniesRequest extends PagedListRequest {
  shopkeeper: 1;
  isValid: 1;
  storeOwnerId: string;
}

/** What was entered about the user's own companies, which he reads and confirms. */
export const companyConfirmationApi = {
  /** Asked by the home page for itself, so that a failure says nothing. */
  getCompanyAuditState: (params: object = {}, isShowLoading = false) =>
    read<{ isWaiting: boolean }>(DEFAULT_API.GET_COMPANY_AUDIT_STATE, params, { isShowLoading, isSilent: true }),
  getCompanyList: (params: OwnedCompaniesRequest, isShowLoading = false) =>
    read<PagedListReply<OwnedCompany>>(DEFAULT_API.GET_COMPANY_LIST, params, { isShowLoading }),
  getCompanyDetails: (companyId: string, isShowLoading = false) =>
    request<OwnedCompanyDetail>({ url: path(DEFAULT_API.GET_COMPANY_DETAILS, companyId), isShowLoading }),
  getCompanyAccount: (params: PagedListRequest & { companyId: string }, isShowLoading = false) =>
    read<PagedListReply<CompanyAccount>>(DEFAULT_API.GET_COMPANY_ACCOUNT_LIST, params, { isShowLoading }),
  confirmCompanyInfo: (id: string, isShowLoading = false) =>
    post(DEFAULT_API.COMPANY_INFOS_AUDIT, { id, confirm: 1 }, { isShowLoading }),
};
