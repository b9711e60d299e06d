import { DEFAULT_API } from '@/core/api';
import { read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { SourceCustomerRow } from './customerRows';
import type { HouseListItem } from './houseRows';

/** Somebody outside the network who is bound to the user and brings him houses and customers. */
export interface PartnerAgent {
  id: string;
  /** By which all requests about him name him. */
  customerId: string;
  /** Address of his picture. */
  photo?: string;
  realName: string;
  /** How he was bound: 1 by the user's invitation, 2 by a recommendation of the system. */
  storeBrokerType?: number;
  storeBrokerTime?: string;
  mobile?: string;
}

export interface PartnerContact {
  name: string;
  mobile: string;
  avatar?: string;
}

/** In 元, by what the partner has brought: a house that was sold or let, or the customer. */
export interface SplitBreakdown {
  tradeProfit?: string;
  rentProfit?: string;
  guestProfit?: string;
}

/** What the user earns on the deals of his partners, in 元. */
export interface SplitSummary {
  totalProfit?: string;
  receivedProfit?: string;
  settleProfit?: string;
  receivedProfitDetail?: SplitBreakdown;
  settleProfitDetail?: SplitBreakdown;
}

export interface PartnerStockSummary {
  totalHouseNum?: number;
  tradeHouseNum?: number;
  rentHouseNum?: number;
  totalCustomerNum?: number;
}

export type ProfitType = 'trade' | 'rent' | 'guest';

/** What the user earns on one deal. */
export interface SplitRecord {
  id: string;
  /** 2 is being settled, 3 credited. */
  status: number;
  statusDesc: string;
  /** In 元. */
  profit?: string;
  houseId: string;
  houseName?: string;
  /** 万 for a sale, 元 a month for a rental. */
  price?: number;
  contractId: string;
  contractCode?: string;
  /** 1 a sale, 2 a rental. */
  contractType: number;
  contractIsValid: boolean;
  /** Where the partner has brought the house. */
  firstPicturePath?: string;
  isVR?: boolean;
  houseCode?: string;
  locationBuildingNumber?: string;
  locationBuildingCell?: string;
  /** "6层", since the door follows at once. */
  locationFloor?: string;
  locationDoorplate?: string;
  /** Where he has brought the customer. */
  customId?: string;
  customName?: string;
  /** One number or more, joined by ",". */
  customTel?: string;
}

interface PartnerListRequest extends PagedListRequest {
  search: string;
  brokerId: string;
}

interface PartnerRequest {
  customerId: string;
  /** The user. */
  brokerId: string;
}

export interface PartnerHouseQuery extends PagedListRequest, PartnerRequest {
  search: string;
  /** 1 for sale, 2 for rent. */
  houseType: number;
  tradeHouseStatus: number;
  rentHouseStatus: number;
  status: number;
}

export interface PartnerCustomerQuery extends PagedListRequest, PartnerRequest {
  searchText: string;
  /** An empty code places no restriction. */
  requirementType: number | string;
  customerWishes: number | string;
  /** 1 somebody who has closed a deal, 0 somebody who has not. */
  isDeal: number | string;
}

export interface SplitQuery extends PagedListRequest {
  search: string;
  profitType: ProfitType;
  /** 0 all, else as the records have it. */
  status: number;
}

interface ContactRequest {
  customerId: string;
  storeBrokerId: string;
  storeBrokerMobile: string;
  moduleType: string;
  businessHouseId?: null;
  houseType?: number;
}

type SummaryRequest = PartnerRequest & { houseType: 1 };

/** With the numbers that the rows compare; either may come as a text. */
const withCodes = (reply: PagedListReply<SplitRecord>): PagedListReply<SplitRecord> =>
  reply && {
    ...reply,
    data: reply.data?.map((split) => ({
      ...split,
      status: Number(split.status),
      contractType: Number(split.contractType),
    })),
  };

/** The partners who are bound to the user, and what each of them has brought. */
export const PartnerAgentService = {
  getAgentList: (params: PartnerListRequest, isShowLoading = false) =>
    read<{ storeCustomerHouseResult?: PagedListReply<PartnerAgent> }>(DEFAULT_API.AGENT_LIST, params, {
      isShowLoading,
    }),
  getAgentInvalidList: (params: PartnerListRequest, isShowLoading = false) =>
    read<PagedListReply<PartnerAgent>>(DEFAULT_API.INVALID_AGENT_LIST, params, { isShowLoading }),
  getAgentDetails: (params: ContactRequest, isShowLoading = false) =>
    read<PartnerContact>(DEFAULT_API.GET_AGENT_DETAILS, params, { isShowLoading }),
  getAgentHouseList: (params: PartnerHouseQuery, isShowLoading = false) =>
    read<PagedListReply<HouseListItem> & { houseCount?: number }>(DEFAULT_API.AGENT_HOUSE_LIST, params, {
      isShowLoading,
    }),
  getAgentCustomerList: (params: PartnerCustomerQuery, isShowLoading = false) =>
    read<PagedListReply<SourceCustomerRow>>(DEFAULT_API.AGENT_CUSTOMER_LIST, params, { isShowLoading }),
  getAgentDivideList: (params: SplitQuery & PartnerRequest, isShowLoading = false) =>
    read<PagedListReply<SplitRecord>>(DEFAULT_API.AGENT_DIVIDE_LIST, params, { isShowLoading }).then(withCodes),
  getAgentDivideDetails: (params: SummaryRequest, isShowLoading = false) =>
    read<SplitSummary>(DEFAULT_API.AGENT_DIVIDE_DETAILS, params, { isShowLoading }),
  getAgentHouseAndCustomerDetails: (params: SummaryRequest, isShowLoading = false) =>
    read<PartnerStockSummary>(DEFAULT_API.AGENT_HOUSE_AND_CUSTOMER_DETAILS, params, { isShowLoading }),
};

/** What the user earns through all his partners. */
export const SplitAccountService = {
  splitAccountStatistics: (params?: object, isShowLoading = true) =>
    request<SplitSummary>({ url: DEFAULT_API.QY_SPLIT_ACCOUNT_STATISTICS, params, isShowLoading }),
  splitAccountList: (params: SplitQuery, isShowLoading = true) =>
    read<PagedListReply<SplitRecord>>(DEFAULT_API.QY_SPLIT_ACCOUNT_LIST, params, { isShowLoading }).then(withCodes),
};
