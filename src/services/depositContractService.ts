/*
 * Reads deposit contracts: a filtered, paged list by POST, then the record, the status flow and
 * the photos of a single contract, each by a request of its own whose address is built from an id.
 * The methods share no state and return what request gives them. The list asks for the loading
 * display itself, while the other three leave that to the default of request.
 */
import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { StatusFlowEntry } from './contractRecords';

export interface DepositContractRow {
  /**
   * Whoever opens the detail has to keep this: getDepositContractDetail takes it, and the type of
   * the record that comes back has no field for it.
   */
  advanceContractId: string;
  advanceStatus: number;
  estateName: string;
  advanceContractNo: string;
  /** In 元. */
  advancePrice?: number;
  createTime?: string;
  /** Address of the photo. */
  agentPhoto?: string;
  agentName: string;
  agentPhone: string;
}

export interface DepositContractRecord {
  advanceContractStatus: number;
  estateName: string;
  advanceContractNo: string;
  /** In 元. */
  advancePrice?: number;
  customNo: string;
  customName: string;
  houseOwnerName: string;
  houseCode: string;
  createName: string;
  signOrgnz: string;
  createTime: string;
  contractPdfUrl: string;
  /** Of the contract that the deposit has become. */
  toContractPdfUrl?: string;
}

export interface DepositPhotoEntry {
  index: number;
  imgUrl: string;
}

/** Filters are null when nothing is chosen. */
export interface DepositListRequest extends PagedListRequest {
  anyWhere: string | null;
  /**
   * Named like the status in the record; a row of the list calls it advanceStatus.
   */
  advanceContractStatus: number | null;
  /** A day. */
  createTime: string | null;
}

const { GET_DEPOSIT_CONTRACT_DETAIL, GET_DEPOSIT_ORDER_STATUS_FLOW, GET_DEPOSIT_CONTRACT_PHOTOS } = DEFAULT_API;

/** Contracts by which a customer pays a deposit on a house. */
export const depositContractApi = {
  getDepositContractList: (params: DepositListRequest) =>
    request<PagedListReply<DepositContractRow>>({
      url: DEFAULT_API.GET_DEPOSIT_CONTRACT_LIST,
      method: 'POST',
      params,
      isShowLoading: true,
    }),
  getDepositContractDetail: (advanceContractId: string) =>
    request<DepositContractRecord>({ url: path(GET_DEPOSIT_CONTRACT_DETAIL, { advanceContractId }) }),
  getOrderStatusFlow: (id: string) => request<StatusFlowEntry[]>({ url: path(GET_DEPOSIT_ORDER_STATUS_FLOW, { id }) }),
  getAdvancePhotos: (id: string) => request<DepositPhotoEntry[]>({ url: path(GET_DEPOSIT_CONTRACT_PHOTOS, { id }) }),
};
