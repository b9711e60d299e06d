import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';

export interface CollectionRequest {
  contractId: string;
  /** In 元. */
  price: number;
  remark: string;
  /** 1 the customer, 2 the owner. */
  payRole: number;
  /** A key of `contractCollectionPaymentType`. */
  payType: number;
}

/** What each side still owes, in 元. */
export interface UncollectedAmounts {
  customerNoPayPrice: number;
  /** Where it is absent, the owner owes what is left of the unpaid amount. */
  ownerNoPayPrice?: number;
}

/** Collects the agency fee of a contract in instalments. */
export const collectionApi = {
  /** Resolves with the address of a picture: the code that the payer scans. Earlier codes cannot be paid any more. */
  contractList: (params: CollectionRequest) =>
    request<string>({ url: DEFAULT_API.POST_CONTRACT, method: 'POST', params, isShowLoading: true }),

  usablePaymentType: (contractId: string) =>
    request<{ payType: number }[]>({ url: path(DEFAULT_API.GET_CONTRACT_PAY_TYPE_V2_0, { contractId }) }),

  /** In 元. */
  getUnpaidAmount: (contractId: string) => request<number>({ url: path(DEFAULT_API.GET_AGENCYFEE, contractId) }),

  getUncollectedAmount: (contractId: string) =>
    request<UncollectedAmounts>({ url: path(DEFAULT_API.GET_PRICE, contractId) }),
};
