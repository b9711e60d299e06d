import type { PagedListRequest } from '@/core/paging/pageLoader';

/** What every list shows of a customer. */
export interface CustomerRow {
  id: string;
  name: string;
  /** "男" or "女". */
  sex: string;
  /** The whole numbers joined by ",", the one to call first; somebody else's customer shows only the ends of them. */
  tel: string;
  /** 100 the agent's own, 101 from a linkage partner, 102 a recommended lead, 106 from new media. */
  refId: number;
  /** Stars, 1 to 3. */
  customerWishes: number;
  customGrade: number;
  dealTrade: boolean;
  dealRent: boolean;
  dealNew: boolean;
  /** 1 second-hand, 2 rental, 3 new home, joined by ",". */
  requirementType: string;
  /** The newest follow-up. */
  memo: string;
  lastFollowTime: string;
  /** The server's clock, by which the days without a follow-up count. */
  currentTime: string;
  createTime: string;
}

/** A customer that somebody outside the network has brought. */
export interface SourceCustomerRow extends CustomerRow {
  /** The partner. */
  customerName: string;
}

/** Somebody a linkage partner knows; it takes a proof to make a customer of him. */
export interface LeadRow {
  id: string;
  pushTime: string;
  /** The end of the time for the proof; empty when there is none. */
  failureTime: string;
  /** 0 to be proven, 1 being proven, 2 proven, 3 too late. */
  state: number;
  /** The partner. */
  customerName: string;
  context: string;
  /** By which the lead's memos and the partner's number are asked for. */
  sourceId: string;
}

interface PoolRow {
  id: string;
  name: string;
  /** 1 to be handed out, 2 handed out, 3 can no longer be called, 4 invalid. */
  status: number;
  refId: number;
  llcChannel?: number;
}

/** A customer of the store's pool who has no agent. */
export interface UndistributedRow extends PoolRow {
  llcChannelDesc: string;
  storeId: string;
  storeName: string;
  pushUserName: string;
  llcRemark: string;
}

/** A customer of the store's pool who was handed to an agent. */
export interface AllocatedRow extends PoolRow {
  customId: string;
  customNo: string;
  /** The customer that the agent had already. */
  bindCustomId?: string;
  assignerTime: string;
  agentName: string;
  assignerName: string;
}

/** By the day the customer came, or by the last follow-up. */
export type CustomerOrder = 'createTime' | 'lastFollowTime';

export type FilterCode = number | string | null;

/** What a demand is searched by; ranges read "from-to", codes are joined by ",". An empty text places no restriction. */
export interface DemandQuery {
  price: string;
  areaInfo: string;
  tradeInfo: string;
  square: string;
  rooms: string;
  decoration: string;
  face: string;
  floor: string;
}

export interface RentDemandQuery extends DemandQuery {
  rentMode: FilterCode;
  paymentMode: FilterCode;
}

export interface NewHomeDemandQuery extends DemandQuery {
  houseCheckoutType: FilterCode;
  paymentMode: FilterCode;
}

export interface CustomerListQuery extends PagedListRequest {
  searchText?: string;
  requirementType?: FilterCode;
  customerWishes?: number[] | null;
  /** 1 has bought or rented, 0 has not. */
  isDeal?: FilterCode;
  orderBy?: { type: CustomerOrder; order: 'asc' | 'desc' } | null;
  customGrade?: number[];
  takeLookState?: number[];
  /** Days since the last take-look, at least. */
  takeLookDate?: FilterCode;
  /** Days since the last follow-up, at least. */
  fellowDate?: FilterCode;
  /** Which of the three demands counts; without any, the place counts for each. */
  isTrade?: 1 | null;
  isRent?: 1 | null;
  isNew?: 1 | null;
  customerSource?: FilterCode;
  decisionMaker?: FilterCode;
  houseProperty?: FilterCode;
  customTradeSearchVO?: DemandQuery;
  customRentSearchVO?: RentDemandQuery;
  customNewHouseSearchVO?: NewHomeDemandQuery;
  refId?: FilterCode;
  customerType?: number | null;
  /** Its name. */
  purpose?: string | null;
  purchaseCycle?: FilterCode;
  propertyPurpose?: FilterCode;
}

export interface SourceListQuery extends PagedListRequest {
  searchText: string;
  requirementType: FilterCode;
  customerWishes: FilterCode;
  isDeal: FilterCode;
}

export interface BusinessListQuery extends PagedListRequest {
  states: number[] | null;
  /** The partner's. */
  customerName: string;
  startDate: string | null;
  endDate: string | null;
}

export interface PoolListQuery extends PagedListRequest {
  /** 1 to be handed out, 2 handed out. */
  status: number;
  searchText: string;
  requirementType?: FilterCode;
  customerWishes?: FilterCode;
  isDeal?: FilterCode;
}
