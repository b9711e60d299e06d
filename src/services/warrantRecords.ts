import type { PagedListRequest } from '@/core/paging/pageLoader';

export interface WarrantQuery extends PagedListRequest {
  /** 0 nothing, 1 order number, 2 contract number, 3 buyer, 4 seller, 5 address, 6 agent. */
  queryType: number;
  value: string;
  /** 0 in progress, 99 final. */
  warrantStatus: number;
  /** Whole days, or "". Of the signature; of final orders when they were created. */
  startTime: string;
  endTime: string;
  /** Of final orders, when they were closed. */
  finishStartTime?: string;
  finishEndTime?: string;
  startTrusteeshipDate?: string;
  endTrusteeshipDate?: string;
  /** 0 all, 1 without a loan, 2 with one. */
  contractPayType?: number;
  /** 0 all, 1 the whole fee has come, 2 not yet. */
  contractPayStatus?: number;
  /** 1 in progress, 2 their contract was closed. */
  contractStatus?: number;
}

/** The transfer of a sold house: a row of the lists, and the head of its own page. */
export interface WarrantInfo {
  warrantId: string;
  warrantNo: string;
  /** The last step done; 99 once it is closed. */
  warrantStatus: number;
  /** 1 when an officer leads it. */
  allocationFlag: number;
  storeName: string;
  groupName: string;
  contractPayStatusDesc: string;
  buyer: string;
  saler: string;
  /** Where the buyer comes from. */
  refId: number;
  signTime: string;
  finishTime: string;
  /** The agent. */
  createBy: string;
  phone: string;
  onePhotoId?: string;
  photoId?: string;
  /** The officer; empty when there is none. */
  warrantUserName: string;
  warrantUserPhone: string;
  warrantUserAvatar: string;
  address: string;
  contractId: string;
  contractNo: string;
  /** 2 is a rental. */
  contractType: number;
  /** 100 when the contract has come to nothing. */
  contractStatus: number;
  /** In 元; 0 when nobody has appraised the house. */
  houseAppraisal: number;
  /** "YES" when the whole fee has come. */
  isAllPay: string;
  isAllPayDesc: string;
  warrantTypeDesc: string;
  contractSignTime: string;
  fundTrusteeshipTime: string;
}

export interface WarrantParty {
  name: string;
  sex: string;
  nationality: string;
  cardType: string;
  cardValue: string;
  /** As it is shown. */
  tel: string;
  /** As it is dialled. */
  realTel: string;
}

/** In 元. */
export interface WarrantCapital {
  realPrice: number;
  salePrice: number;
  firstPay: number;
  deposit: number;
  totalFirstPay: number;
  firstPurchase: number;
  houseDeposit: number;
  transferOutDeposit: number;
}

export interface WarrantHouse {
  houseId: string;
  houseCode: string;
  refId: number;
  buildYear: string;
  houseBookType: string;
  isMortgage: string;
  isLimitHouse: string;
  plannedUse: string;
  houseNature: string;
  certificateNo: string;
  contractHouseAddress: string;
  contractCancelMortgageDate: string;
  floorage: number;
  houseAddress: string;
  ownershipCertificateNo: string;
  administrativeArea: string;
  isOnly: string;
}

export interface WarrantDetail {
  warrantInfo?: WarrantInfo;
  capital?: WarrantCapital;
  /** `userType` 1 is the buyer, 5 who buys with him. */
  buyInfo?: (WarrantParty & { userType: number })[];
  saleInfo?: WarrantParty;
  houseInfo?: WarrantHouse;
  /** The agency fee, in 元. */
  payInfo?: { receivablePrice: number; receivedPrice: number; unReceivedPrice: number };
}

/** A step of an order that is done, or that waits. */
export interface WarrantState {
  index: number;
  status: number;
  desc: string;
  time: string;
  isShow: boolean;
  /** What the parties must bring is written down. */
  isUpload: boolean;
}

export interface WarrantFlow {
  /** 1 without a loan. */
  warrantType: number;
  isAllPay: string;
  /** In their order; the last one waits, unless the order is closed. */
  list?: WarrantState[];
}

/** A step as every order of its kind has it. */
export interface WarrantStep {
  index: number;
  title: string;
  /** What is done in it; a second text names its result. */
  done: string[];
}

/** What buyer and seller must bring for a step. */
export interface WarrantMaterial {
  buyerHtml: string;
  sellerHtml: string;
  buyerInfos: { buyerName: string; buyerTel: string }[];
  sellerInfos: { sellerName: string; sellerTel: string }[];
}

/** The papers of one kind that were filed with a contract. */
export interface BackupFileKind {
  fileTypeDesc: string;
  fileUrl?: string[];
  createBy?: string;
}

export interface WarrantOfficer {
  id: string;
  warrantUserName: string;
  userCode: string;
  onePhotoId?: string;
  photoId?: string;
}
