import { DEFAULT_API, path } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { ClueAnswerNumber, ClueLogEntry, CustomerClue, CustomerLogEntry, HouseClue } from './callCenterRecords';

/** A state that was not chosen goes out empty. */
type State = number | '';

interface HouseClueQuery extends PagedListRequest {
  name: string;
  houseLinkStatus: State;
  userLinkStatus: State;
  houseStatus: State;
}

interface CustomerClueQuery extends PagedListRequest {
  name: string;
  contactStatus: State;
  myContactStatus: State;
  customerStatus: State;
}

interface FollowUp {
  id: string;
  content: string;
  text: string;
}

const asLoading = { isShowLoading: true };

/** The clues of the user's store. The platform refuses calls beyond quota, balance and what an owner is to bear. */
export const callCenterClueService = {
  getHouseClue: (query: HouseClueQuery) =>
    read<PagedListReply<HouseClue>>(DEFAULT_API.GET_CALL_CENTER_HOUSE_LIST, query),
  /** Without a sign of loading, which would take away what the user has just been told. */
  getHouseClueDetail: (id: string) => request<HouseClue>({ url: path(DEFAULT_API.GET_CALL_CENTER_HOUSE_DETAIL, id) }),
  editHouseBasicInfos: (clue: HouseClue) => post(DEFAULT_API.EDIT_CALL_CENTER_HOUSE_BASIC_INFOS, clue, asLoading),
  editHouseOwnerName: (params: { id: string; text: string }) =>
    post(DEFAULT_API.EDIT_CALL_CENTER_HOUSE_OWNER_NAME, params, asLoading),
  queryHouseClueAnswerNumber: (id: string) =>
    request<ClueAnswerNumber>({ url: path(DEFAULT_API.QUERY_HOUSE_CLUE_ANSWER_NUMBER, id) }),
  setHouseClueAnswerNumber: (params: { id: string; text: string }) =>
    post(DEFAULT_API.SET_HOUSE_CLUE_ANSWER_NUMBER, params),
  queryHouseClueOwnerPhone: (id: string) =>
    request<string>({ url: path(DEFAULT_API.QUERY_HOUSE_CLUE_OWNER_PHONE, id), isWrite: true }),
  callHouseClueOwner: (id: string) =>
    request<void>({ url: path(DEFAULT_API.CALL_CENTER_HOUSE_CLUE_CALL_OWNER, id), isWrite: true }),
  getHouseClueOperationLog: (query: PagedListRequest & { id: string; operateType: State }) =>
    read<PagedListReply<ClueLogEntry>>(DEFAULT_API.GET_CALL_CENTER_HOUSE_CLUE_OPERATION_LOG, query),
  addHouseClueFollowUp: (params: FollowUp) => post(DEFAULT_API.ADD_CALL_CENTER_HOUSE_CLUE_FOLLOW_UP, params),
  getHouseClueToFormalHouseInfos: (id: string) =>
    request<{ callCenterLogId: string; ownerInfo: { name: string; phoneNumber: string } }>({
      url: path(DEFAULT_API.GET_CALL_CENTER_HOUSE_CLUE_TO_FORMAL_HOUSE_INFOS, id),
      ...asLoading,
    }),
  getHouseClueToFormalCustomerInfos: (id: string) =>
    request<FormalCustomer & { callCenterLogId: string }>({
      url: path(DEFAULT_API.GET_CALL_CENTER_HOUSE_CLUE_TO_FORMAL_CUSTOMER_INFOS, id),
      ...asLoading,
    }),

  getCustomerClue: (query: CustomerClueQuery) =>
    read<PagedListReply<CustomerClue>>(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_LIST, query),
  getCustomerClueDetail: (id: string) =>
    request<CustomerClue>({ url: path(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_DETAIL, id) }),
  editCustomerClueBasicInfos: (params: { id: string; typeList: number[]; tradeIdList: string[] }) =>
    editCustomer(2, params),
  editCustomerOwnerName: (params: { id: string; customerName: string }) => editCustomer(3, params),
  queryCustomerClueAnswerNumber: (id: string) =>
    request<string>({ url: path(DEFAULT_API.QUERY_CUSTOMER_CLUE_ANSWER_NUMBER, id) }),
  setCustomerClueAnswerNumber: (params: { id: string; answerNo: string }) => editCustomer(1, params),
  queryCustomerClueOwnerPhone: (id: string) =>
    request<string>({ url: path(DEFAULT_API.QUERY_CUSTOMER_CLUE_OWNER_PHONE, id), isWrite: true }),
  callCustomerClueOwner: (id: string) =>
    request<void>({ url: path(DEFAULT_API.CALL_CENTER_CUSTOMER_CLUE_CALL_OWNER, id), isWrite: true }),
  getCustomerClueOperationLog: (query: PagedListRequest & { id: string; type: 1 | 2 | 3 }) =>
    read<PagedListReply<CustomerLogEntry>>(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_CLUE_OPERATION_LOG, query),
  addCustomerClueFollowUp: (params: FollowUp) => post(DEFAULT_API.ADD_CALL_CENTER_CUSTOMER_CLUE_FOLLOW_UP, params),
  getCustomerClueToFormalHouseInfos: (id: string) =>
    request<{ callCenterCustomerId: string; name: string; phoneNumber: string }>({
      url: path(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_CLUE_TO_FORMAL_HOUSE_INFOS, id),
      ...asLoading,
    }),
  getCustomerClueToFormalCustomerInfos: (id: string) =>
    request<FormalCustomer & { callCenterCustomerId: string }>({
      url: path(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_CLUE_TO_FORMAL_CUSTOMER_INFOS, id),
      ...asLoading,
    }),
};

/** What the form of a new customer opens with. */
interface FormalCustomer {
  name: string;
  tel: string;
  sex: string;
  /** Keys of demand types joined by ",". */
  requirementType: string;
}

const editCustomer = (editType: 1 | 2 | 3, params: object) =>
  post(DEFAULT_API.EDIT_CALL_CENTER_CUSTOMER, { ...params, editType });
