import { DEFAULT_API, path } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type {
  CustomerDetailRecord,
  CustomerInput,
  CustomerInvitation,
  FollowUpRecord,
  MemoRecord,
  NewHomeDemandInput,
  PartnerCandidate,
  RecommendData,
  RentDemandInput,
  TakeLookHouse,
  TakeLookHouseQuery,
  TakeLookInput,
  TakeLookRecord,
  TradeDemandInput,
  WantedHouse,
} from './customerRecords';
import type {
  AllocatedRow,
  BusinessListQuery,
  CustomerListQuery,
  CustomerRow,
  LeadRow,
  PoolListQuery,
  SourceCustomerRow,
  SourceListQuery,
  UndistributedRow,
} from './customerRows';

export interface StoreAgent {
  id: string;
  name: string;
  cellPhone: string;
}

/** The number of the customer that is called, which only the platform connects. */
interface VirtualNumberRequest {
  id: string;
  phone: string;
}

const list = <Row>(url: string, params: object) => read<PagedListReply<Row>>(url, params);

/**
 * Everything about customers. Calls that end in QYLD are for those whom a linkage partner has brought (`refId` 101), but for
 * one: a take-look is given up by `deleteLookFollowUpQYLD` on the customer's page (`TakeLookTab.tsx`) for every `refId` but
 * 100, and in the list of all (`CustomerTakeList.tsx`) for 101 alone. Both are meant so.
 */
export const customerApi = {
  getCustomList: (query: CustomerListQuery) => list<CustomerRow>(DEFAULT_API.CUSTOMER_LIST, query),
  getSourceList: (query: SourceListQuery) => list<SourceCustomerRow>(DEFAULT_API.CUSTOMER_SOURCE_LIST, query),
  getBusinessList: (query: BusinessListQuery) => list<LeadRow>(DEFAULT_API.CUSTOMER_BUSINESS_LIST, query),
  customerPoolList: (query: PoolListQuery) =>
    list<UndistributedRow | AllocatedRow>(DEFAULT_API.CUSTOMER_POOL_LIST, query),

  getFollowUpList: (query: PagedListRequest & { customId: string }) =>
    list<FollowUpRecord>(DEFAULT_API.CUSTOMER_FOLLOW_LIST, query),
  getMemoList: (query: PagedListRequest & { id: string }) => list<MemoRecord>(DEFAULT_API.CUSTOMER_MEMO_LIST, query),
  getLookFollowUp: (query: PagedListRequest & { cid: string }) =>
    list<TakeLookRecord>(DEFAULT_API.CUSTOMER_TAKE_LOOK_LIST, query),
  llcFollowHouseList: (query: PagedListRequest & { customerId: string }) =>
    list<WantedHouse>(DEFAULT_API.CUSTOMER_WANTED_HOUSES, query),
  searchLookHouse: (query: PagedListRequest & TakeLookHouseQuery) =>
    list<TakeLookHouse>(DEFAULT_API.CUSTOMER_TAKE_LOOK_HOUSES, query),
  /** 1 sent, 2 received. */
  getCustomerPartner: (query: PagedListRequest & { type: number }) =>
    list<CustomerInvitation>(DEFAULT_API.CUSTOMER_PARTNER_LIST, query),
  getCustomerBindPartnerList: (query: PagedListRequest & { isValid: boolean; name: string; status: number }) =>
    list<PartnerCandidate>(DEFAULT_API.CUSTOMER_PARTNER_COLLEAGUES, query),

  /** Nothing once the customer is invalid. */
  getCustomerDetail: (id: string, isShowLoading?: boolean) =>
    request<CustomerDetailRecord | null>({ url: path(DEFAULT_API.CUSTOMER_DETAIL, id), isShowLoading }),
  getCustomerInfo: (id: string) =>
    request<{ isDeleted: number } | null>({ url: path(DEFAULT_API.CUSTOMER_STATE, { id }) }),
  getRecommendHouselist: (id: string) =>
    request<RecommendData>({ url: path(DEFAULT_API.CUSTOMER_RECOMMENDED_HOUSES, id) }),
  customerIsValid: (no: string) => request<boolean>({ url: path(DEFAULT_API.CUSTOMER_NUMBER_VALID, no) }),
  getNotReadNum: () => request<number | null>({ url: DEFAULT_API.CUSTOMER_PARTNER_UNREAD }),
  /** Whether a take-look needs a photo with its place. */
  getCustomerConfigLocation: () => request<boolean>({ url: DEFAULT_API.CUSTOMER_TAKE_LOOK_LOCATED }),

  /** An empty text or nothing when there is no number to be had. */
  getCustomerVirtualNum: (params: VirtualNumberRequest, isShowLoading?: boolean) =>
    request<string | null>({ url: DEFAULT_API.CUSTOMER_VIRTUAL_NUMBER, method: 'POST', params, isShowLoading }),
  getCustomerVirtualNumQYLD: (params: VirtualNumberRequest, isShowLoading?: boolean) =>
    request<string | null>({ url: DEFAULT_API.CUSTOMER_VIRTUAL_NUMBER_LINKAGE, method: 'POST', params, isShowLoading }),
  /** The number of the partner who has brought the lead. */
  getBusinessPrivateTel: (sourceId: string) =>
    request<{ privacyPhone?: string }>({ url: path(DEFAULT_API.CUSTOMER_LEAD_PARTNER_NUMBER, sourceId) }),
  getAgentUserList: (storeId: string) =>
    request<StoreAgent[] | null>({ url: path(DEFAULT_API.CUSTOMER_POOL_AGENTS, storeId) }),

  /** Rejects with the reason why nobody may be added under the number. */
  checkCustomTel: (tel: string) => request<void>({ url: path(DEFAULT_API.CUSTOMER_CHECK_TEL, tel) }),
  addCustomer: (customer: CustomerInput, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_ADD, customer, { isShowLoading }),
  modifyCustomer: (customer: CustomerInput) => post(DEFAULT_API.CUSTOMER_MODIFY, customer),
  /** Each changes one demand of the customer whom it names. */
  editTradeDemand: (demand: TradeDemandInput, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_TRADE_DEMAND, demand, { isShowLoading }),
  editRentDemand: (demand: RentDemandInput, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_RENT_DEMAND, demand, { isShowLoading }),
  editNewHouseDemand: (demand: NewHomeDemandInput, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_NEW_HOME_DEMAND, demand, { isShowLoading }),
  addFollowUp: (params: { memo: string; customId: string }, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_FOLLOW_ADD, params, { isShowLoading }),
  addMemo: (params: { remark: string; sourceId: string }) => post(DEFAULT_API.CUSTOMER_MEMO_ADD, params),
  applyCustomerFeedback: (params: { feedBackReason: string; customerId: string }, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_FEEDBACK, params, { isShowLoading }),
  /** `type` is the kind of reason, 1 to 5, `reason` the remark. */
  modifyCustomerStatusToInvalid: (
    params: { reason: string; customerSourceId: string; type: number },
    isShowLoading?: boolean,
  ) => post(DEFAULT_API.CUSTOMER_INVALID, params, { isShowLoading }),
  /** 1 second-hand, 2 new home, 3 rental. */
  deleteDemand: (params: { type: 1 | 2 | 3; customerSourceId: string }, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_DEMAND_DELETE, params, { isShowLoading }),

  addLookFollowUp: (takeLook: TakeLookInput, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD, takeLook, { isShowLoading }),
  addLookFollowUpQYLD: (takeLook: TakeLookInput, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD_LINKAGE, takeLook, { isShowLoading }),
  updateLookFollowUp: (takeLook: TakeLookInput, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_TAKE_LOOK_UPDATE, takeLook, { isShowLoading }),
  updateLookFollowUpQYLD: (takeLook: TakeLookInput, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_TAKE_LOOK_UPDATE_LINKAGE, takeLook, { isShowLoading }),
  deleteLookFollowUp: (id: string, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_TAKE_LOOK_DELETE, { id }, { isShowLoading }),
  deleteLookFollowUpQYLD: (id: string, isShowLoading?: boolean) =>
    post(DEFAULT_API.CUSTOMER_TAKE_LOOK_DELETE_LINKAGE, { id }, { isShowLoading }),

  /** Hands a row of the pool to an agent. */
  postDistrubutor: (params: { agentId: string; shareId: string }) => post(DEFAULT_API.CUSTOMER_POOL_DISTRIBUTE, params),
  /** 1 accepts, 2 rejects. */
  acceptOrRejectInvitation: (params: { status: 1 | 2; id: string }) =>
    post(DEFAULT_API.CUSTOMER_PARTNER_ANSWER, params),
  /** Asks a colleague to work for the customer too, for a share in per cent. */
  inviteCustomerPartner: (params: { customId: string; partnerId: string; partnerRate: number }) =>
    post(DEFAULT_API.CUSTOMER_PARTNER_INVITE, params),
  /** The received invitations have been seen. */
  recordReceived: () => post(DEFAULT_API.CUSTOMER_PARTNER_RECEIVED, {}),
};
