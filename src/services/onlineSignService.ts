/*
 * Turns each step of signing a contract online into one HTTP call, with one object for rentals,
 * whose addresses come from `BFF_API`, and one for sales, whose addresses come from `DEFAULT_API`.
 * Lookups go through the local `get`, while contracts, phone numbers and signature requests are
 * sent through the shared `post`. Nothing is kept between calls, so the caller carries the
 * contract's id or number from one step to the next. A rejected request is not caught here and
 * reaches the caller.
 */
import { BFF_API, DEFAULT_API, path } from '@/core/api';
import type { RequestOptions } from '@/core/http/RequestOptions';
import { post, request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type {
  ContractSignatory,
  DistrictOfCity,
  HousePropertyAddress,
  NotSignedContract,
  RentContractRecord,
  SavedRentContract,
  SignatureRequest,
  SigningAgent,
  SignProgress,
  TenantCandidate,
  TenantRequest,
  VerifySubject,
} from './onlineSignRecords';

type Flags = Pick<RequestOptions, 'isShowLoading' | 'isSilent' | 'isWrite'>;

/**
 * Sets no `method`, so the default of `request` applies. The flags are spread beside `url` and
 * `params`; left out, they add nothing.
 */
const get = <Reply>(url: string, params?: object, flags?: Flags) => request<Reply>({ url, params, ...flags });

/** Rental contracts that are drafted on the phone and signed online. */
export const rentOnlineSignApi = {
  // The house id goes into the address through `path`, so `params` is `undefined` just to reach
  // the flags behind it.
  getNotSignedContractList: (houseId: string, isSilent = false) =>
    get<NotSignedContract[]>(path(BFF_API.GET_NOT_SIGNED_CONTRACT_LIST, houseId), undefined, { isSilent }),
  // Takes the contract's number, whereas signatories, progress and confirmation below take its id;
  // the two cannot be swapped.
  getRentOnlineSignContractDetail: (contractNo: string, isShowLoading = false, isSilent = false) =>
    get<RentContractRecord>(BFF_API.GET_RENT_SIGNED_CONTRACT_DETAIL, { contractNo }, { isShowLoading, isSilent }),
  getRentOnlineSignContractVerifySubject: (houseCode: string) =>
    get<{ infoList: VerifySubject[] }>(BFF_API.GET_RENT_SIGNED_CONTRACT_VERIFY_SUBJECT, { houseCode }),
  getRentOnlineSignCustomerList: (params: TenantRequest) =>
    post<PagedListReply<TenantCandidate>>(BFF_API.GET_RENT_SIGNED_CUSTOMER_LIST, params),
  getHousePropertyAddress: (houseId: string) =>
    get<HousePropertyAddress>(BFF_API.GET_RENT_HOUSE_PROPERTY_ADDRESS, { houseId }),
  /** The first save gives id and number, which every later one carries. */
  addRentContract: (contract: RentContractRecord, isShowLoading = false) =>
    post<SavedRentContract>(BFF_API.ADD_RENT_CONTRACT, contract, { isShowLoading }),
  getCityId: (cityCode: string) => get<DistrictOfCity[]>(BFF_API.GET_CITY_ID, { cityCode }),
  verifyCustomInfo: (phones: string[]) =>
    post<ContractSignatory[]>(BFF_API.RENT_SIGNED_CONTRACT_VERIFY_CUSTOM, { phones }),
  getSignatoryList: (contractId: string) =>
    get<ContractSignatory[]>(path(BFF_API.GET_RENT_SIGNED_CONTRACT_SIGNATORY, contractId)),
  sendWithSealToSignatory: (params: SignatureRequest) =>
    post<void>(BFF_API.RENT_SIGNED_CONTRACT_SEND_TO_SIGNATORY, params),
  getRentContractSignProgress: (contractId: string) =>
    get<SignProgress>(path(BFF_API.GET_RENT_CONTRACT_SIGN_PROGRESS, contractId)),
  // Sent through `get` like a lookup, so `isWrite` has to mark it as a call that changes
  // something.
  confirmSignComplete: (contractId: string, isShowLoading = false) =>
    get<void>(path(BFF_API.CONFIRM_RENT_CONTRACT_SIGN_COMPLETE, contractId), undefined, {
      isShowLoading,
      isWrite: true,
    }),
  // `path` receives the code by name here, not as a bare value as in its neighbours.
  getOnlineSignedRendHouseInfo: (houseCode: string) =>
    get<{ ownerName?: string }>(path(BFF_API.GET_RENT_SIGNED_HOUSE_INFO, { houseCode })),
  getRentSignAgentList: () => get<SigningAgent[]>(BFF_API.GET_RENT_SIGED_HOUSE_AGENT_LIST),
  /** Whether the company may sign. */
  getRentSignRealNameAuth: (companyId: string) =>
    get<boolean>(path(BFF_API.GET_CHECK_COMPANY_CERT_AUTH_STATUS, companyId)),
};

/** Contracts of sales that are signed online. */
export const preOwnedOnlineSignApi = {
  getVerifyCustomInfo: (contractId: string) =>
    get<ContractSignatory[]>(path(DEFAULT_API.GET_VERIFY_CUSTOM_INFO, contractId)),
  sendPreOwnedSign: (params: SignatureRequest) => post<void>(DEFAULT_API.POST_PREOWENED_ONLINE_SIGN_SEND, params),
  // The loading flag is fixed to true, where the rental namesake leaves it to the caller and
  // defaults to false.
  confirmSignComplete: (contractId: string) =>
    get<void>(path(DEFAULT_API.GET_CONFIRM_PREOWNED_ONLINE_COMPLETE, contractId), undefined, {
      isShowLoading: true,
      isWrite: true,
    }),
  getPreOwendContractSignProgress: (contractId: string) =>
    get<SignProgress>(path(DEFAULT_API.GET_PREOWNED_SIGN_PROGRESS, contractId)),
};
