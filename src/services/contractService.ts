/*
 * Turns calls from the contract pages into HTTP requests and gives their replies a type. Lists,
 * reviews, details and payments go through `post` or the local `get` to `DEFAULT_API` addresses,
 * while status changes and main body photos go to `BFF_API` addresses with the base URL that
 * `onBff` adds. Only the contract detail is reshaped on its way back, by `withCodes`; the other
 * replies keep the codes as they came. No state is held here, so the calls need no order among
 * themselves.
 */
import { BFF_API, DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import type { ContractStatus } from '@/core/contractStatus';
import { post, request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type {
  CollectionRecord,
  ContractChangeRecord,
  ContractDetailRecord,
  ContractListRequest,
  ContractListRow,
  ContractReviewDecision,
  ContractReviewRequest,
  ContractReviewRow,
  MainBodyPhoto,
  MainBodyUpload,
  StatusFlowEntry,
} from './contractRecords';

const get = <Reply>(url: string, params?: object) => request<Reply>({ url, params });

/** Contracts of sales. */
export const contractListApi = {
  // The rows skip `withCodes`, so a status that comes as text stays text despite its declared
  // type.
  loadContractList: (params: ContractListRequest) =>
    post<PagedListReply<ContractListRow>>(DEFAULT_API.CONTRACT_LIST, params),
  loadExamineContractList: (params: ContractReviewRequest) =>
    post<PagedListReply<ContractReviewRow>>(DEFAULT_API.CONTRACT_LEGAL, params),
};

/** The same of rentals. */
export const rentContractApi = {
  contractRentList: (params: ContractListRequest) =>
    post<PagedListReply<ContractListRow>>(DEFAULT_API.CONTRACT_RENT_LIST, params),
  contractReviewList: (params: ContractReviewRequest) =>
    post<PagedListReply<ContractReviewRow>>(DEFAULT_API.CONTRACT_RENT_LEGAL, params),
};

/** Passes or refuses a contract, or the papers of a rental. */
export const contractReviewApi = {
  // The decision has no field that tells a sale from a rental; both go to this one address, told
  // apart by `contractId` alone.
  approvedOrRejectContract: (decision: ContractReviewDecision) =>
    post<void>(DEFAULT_API.CONTRACT_REJECTINFORMATION, decision),
};

/**
 * A function rather than a constant, so that the domain is read anew at each call; without a
 * domain `baseUrl` is undefined.
 */
const onBff = (isShowLoading: boolean) => ({ baseUrl: config.getDomain()?.BFF_API, isShowLoading });
const UPLOAD_TIMEOUT = 20_000;

/** With the numbers that its pages compare. */
const withCodes = (contract: ContractDetailRecord): ContractDetailRecord =>
  contract && {
    ...contract,
    contractStatus: Number(contract.contractStatus) as ContractStatus,
    contractMode: Number(contract.contractMode ?? 1) as 1 | 2,
    contractSignMode: Number(contract.contractSignMode) as 1 | 2,
    signType: Number(contract.signType) as 1 | 2,
    isSelf: Number(contract.isSelf) as 0 | 1,
  };

/** One contract. */
export const contractApi = {
  // `withCodes` turns a `signType` of "2" into 2 and an absent `contractMode` into 1. An absent
  // `contractSignMode` would become NaN, as it has no default. An empty reply passes through
  // unchanged, so callers can still meet null.
  getContractDetail: (id: string, isRental: boolean) =>
    get<ContractDetailRecord>(isRental ? DEFAULT_API.CONTRACT_RENT : DEFAULT_API.CONTRACT_DETAIL, { id }).then(
      withCodes,
    ),

  /** The steps reached. */
  getOrderStatusFlow: (id: string, isRental: boolean) =>
    get<StatusFlowEntry[]>(isRental ? DEFAULT_API.CONTRACT_RENTTATUSFLOW : DEFAULT_API.CONTRACT_ORDERSTATUSFLOW, {
      id,
    }),

  /** 1 how it was changed, 2 how it was terminated. */
  getContractChangeInfo: ({ type, contractId }: { type: 1 | 2; contractId: string }) =>
    get<ContractChangeRecord>(path(DEFAULT_API.GET_CONTRACT_CHANGE_INFO, { type, contractId })),

  changeContractStatus: (params: { contractId: string; signTime: string; orderStatus: number }, isShowLoading = true) =>
    request<void>({ url: BFF_API.CHANGE_CONTRACT_STATUS, method: 'POST', params, ...onBff(isShowLoading) }),

  uploadMainBodyContract: (params: MainBodyUpload, isShowLoading = false) =>
    request<void>({
      url: BFF_API.UPLOAD_MAIN_BODY_CONTRACT,
      method: 'POST',
      params,
      timeout: UPLOAD_TIMEOUT,
      ...onBff(isShowLoading),
    }),

  // Takes the same body as `uploadMainBodyContract`, so the compiler can't notice a mix-up; the
  // caller must pick the right one.
  uploadSolaMainBodyContract: (params: MainBodyUpload, isShowLoading = false) =>
    request<void>({
      url: BFF_API.UPLOAD_SOLA_MAIN_BODY_CONTRACT,
      method: 'POST',
      params,
      timeout: UPLOAD_TIMEOUT,
      ...onBff(isShowLoading),
    }),

  // Photos come back with `pageIndex`, but the uploads expect `index`, so rename it before sending
  // them again.
  getMainBodyContractList: (params: { id: string }, isShowLoading = true) =>
    request<MainBodyPhoto[]>({ url: BFF_API.GET_MAIN_BODY_CONTRACT_LIST, params, ...onBff(isShowLoading) }),
};

/** What was paid of a contract's agency fee. */
export const contractCollectionApi = {
  contractCollectionRecord: (contractId: string) =>
    get<CollectionRecord[]>(path(DEFAULT_API.GET_PAYMENT_LIST, contractId)),
  /** In 元. */
  totalReceipts: async (contractId: string) => (await get<number>(path(DEFAULT_API.GET_RENTEL, contractId))) ?? 0,
};
