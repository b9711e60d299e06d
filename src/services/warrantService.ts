import { BFF_API, DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import { post, request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { ContractPhotoRecord } from './contractRecords';
import type {
  BackupFileKind,
  WarrantDetail,
  WarrantFlow,
  WarrantInfo,
  WarrantMaterial,
  WarrantOfficer,
  WarrantQuery,
  WarrantStep,
} from './warrantRecords';

/** A step of an order, by the number of the step. */
interface StepOfOrder {
  warrantId: string;
  warrantStatus: number;
}

const get = <Reply>(url: string, params?: object) => request<Reply>({ url, params });
const bff = () => config.getDomain()?.BFF_API;

/**
 * Either code of a state may come as a text, and the steps go by the numbers. The order's kind stays as it comes: only the
 * number 1 stands for one without a loan.
 */
const withNumbers = (flow: WarrantFlow): WarrantFlow =>
  flow && {
    ...flow,
    list: flow.list?.map((state) => ({ ...state, index: Number(state.index), status: Number(state.status) })),
  };

/** What follows a signed contract, up to the transfer of the house and the closing of its order. */
export const warrantApi = {
  warrantList: (query: WarrantQuery) => post<PagedListReply<WarrantInfo>>(DEFAULT_API.WARRANT_LIST, query),
  warrantDetailList: (id: string) => get<WarrantDetail>(DEFAULT_API.WARRANT_DETAIL_LIST, { id }),

  transferCompleted: (step: StepOfOrder) => post(DEFAULT_API.CHANGE_WARRANT_STATUS_V2_2_7, step),
  changeWarrantStatusNew: (params: StepOfOrder) =>
    request<void>({
      url: BFF_API.POST_CHANGE_WARRANT_STATUS,
      method: 'POST',
      params,
      baseUrl: bff(),
      isShowLoading: true,
    }),

  /** How far it has come. */
  getWarrantOrderFlow: (id: string) =>
    get<WarrantFlow>(DEFAULT_API.GET_WARRANT_ORDER_FLOW_V2_2_7, { id }).then(withNumbers),
  /** All the steps it has to go. */
  getWarrantOrderFlowList: (id: string) => get<WarrantStep[]>(DEFAULT_API.GET_WARRANT_ORDER_FLOW_V2_8_4, { id }),

  /** The papers filed with a contract, by kind. */
  onloadPartsList: (contractId: string) => get<BackupFileKind[]>(DEFAULT_API.GET_ATTACHMENT_LIST, { contractId }),
  /** The photos of a contract and its papers. */
  loadSubjectContract: (id: string) =>
    request<ContractPhotoRecord[]>({ url: DEFAULT_API.GET_CONTRACT_PHOTO, params: { id }, isShowLoading: true }),

  getWarrantMaterial: ({ warrantId, warrantStatus }: StepOfOrder) =>
    request<WarrantMaterial>({
      url: path(BFF_API.GET_WARRANT_MATERIAL, { warrantId, warrantStatus }),
      baseUrl: bff(),
    }),
  submitMaterial: (params: StepOfOrder & Pick<WarrantMaterial, 'buyerHtml' | 'sellerHtml'>) =>
    request<void>({ url: BFF_API.POST_SUBMITMATERIAL, method: 'POST', params, baseUrl: bff() }),

  /** In 元. */
  updateHouseAppraisal: (params: { warrantId: string; houseAppraisal: number }, isShowLoading = false) =>
    post(DEFAULT_API.UPDATE_HOUSE_APPRAISAL, params, { isShowLoading }),

  allocationWarrant: (params: { id: string; warrantNo: string; warrantUserId: string }) =>
    post(DEFAULT_API.WARRANT_ALLOCATION_USER, params, { isShowLoading: true }),
  getAllocationWarrantList: () => get<WarrantOfficer[]>(DEFAULT_API.GET_WARRANT_USER_LIST),
};
