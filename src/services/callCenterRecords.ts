export type ClueType = 'house' | 'customer';

/** What the form of a house clue changes; codes of several choices are joined by ",". */
export interface HouseClueFacts {
  name?: string;
  building?: string;
  cell?: string;
  doorPlate?: string;
  floor?: string;
  totalFloor?: string;
  usage?: string;
  decoration?: string;
  toward?: string;
  /** In m². */
  area?: string;
  roomNumber?: string;
  parlorNumber?: string;
  bathroomNumber?: string;
  kitchenNumber?: string;
  /** 万 */
  salePrice?: string;
  /** 元 a month */
  rentPrice?: string;
  remark?: string;
}

/** A house that may be for sale or for rent, as the office has imported it. */
export interface HouseClue extends HouseClueFacts {
  id: string;
  countryAreaName?: string;
  tradeAreaName?: string;
  houseLinkStatusName?: string;
  userStatusName?: string;
  /** From 1: nothing has come of it, a house, a customer, both. */
  houseStatus?: number;
  houseStatusName?: string;
  entryTime?: string;
  houseCode?: string;
  usageCh?: string;
  towardCh?: string;
  decorateCh?: string;
  doorModel?: string;
  ownerName?: string;
  genderName?: string;
  /** Masked. */
  mobile?: string;
}

/** Somebody who may be looking for a home. */
export interface CustomerClue {
  id: string;
  name?: string;
  /** Masked. */
  phone?: string;
  answerNo?: string;
  typeStr?: string;
  typeStrList?: string[];
  typeList?: number[];
  tradeNameList?: string[];
  sellerName?: string;
  contactStatusStr?: string;
  myContactStatusStr?: string;
  /** As `houseStatus` of a house. */
  customerStatus?: number;
  customerStatusStr?: string;
  createTime?: string;
  customerNo?: string;
  gender?: string;
  remark?: string;
}

/** Who is called, and where the platform rings first. */
export interface ClueAnswerNumber {
  id: string;
  ownerName?: string;
  ownerPhone?: string;
  answerPhone?: string;
}

export interface ClueLogEntry {
  operateType: number;
  operateTypeName?: string;
  /** Of a call that was answered, the address of its recording. */
  operateContent?: string;
  operateTime: string;
  userId?: string;
  userName?: string;
}

/** The same in the log of a customer. */
export interface CustomerLogEntry {
  type: number;
  typeStr?: string;
  content?: string;
  createTime: string;
  createId?: string;
  createBy?: string;
}

/** What a form takes over from a clue; the new house or customer brings id and type back. */
export interface ClueConversion {
  callCenterLogId?: string;
  /** 1 a house clue, 2 a customer. */
  callCenterLogType: 1 | 2;
}

export interface StoreQuotaStatistics {
  storeName?: string;
  /** What all calls have cost so far, in 元. */
  free?: number;
  used?: number;
  total?: number;
}

export interface QuotaAgent {
  userId: string;
  name?: string;
  /** 1 has no quota, 2 holds one. */
  status: number;
  statusDesc?: string;
  groupName?: string;
  cellPhone?: string;
  startTime?: string;
  endTime?: string;
}

export interface QuotaTaker {
  userId: string;
  userName: string;
}

/** Quotas of one purchase, of which some are free. */
export interface FreeQuota {
  quotaId: string;
  startTime: string;
  endTime: string;
}

export interface QuotaOperation {
  id: string;
  /** 1 bought, 2 opened, 3 moved, 4 closed. */
  type: number;
  typeDesc: string;
  /** Who holds the quota, or has held it until then. */
  agentName?: string;
  /** Who has taken it over. */
  newAgentName?: string;
  quotaNum: number;
  startTime: string;
  endTime: string;
  operatorName: string;
  createTime: string;
}
