import type { PagedListRequest } from '@/core/paging/pageLoader';

/** A rental contract that nobody has signed yet. */
export interface NotSignedContract {
  contractId: string;
  contractNo: string;
  customerNo: string;
  customerName: string;
  createTime: string;
  contractMode: 1 | 2;
  contractTemplateCode: string;
  contractSignMode: 1 | 2;
}

/** A question about the house, which whoever knows it can answer. */
export interface VerifySubject {
  desc: string;
  /** A `result` of 0 or false marks a wrong answer. */
  data: { value: string; result?: number | boolean }[];
}

export interface TenantRequest extends PagedListRequest {
  serchCondition: string;
  brokerId: string;
}

export interface TenantCandidate {
  cusId: string;
  cusName: string;
  cusNo: string;
  cusTel: string;
  sex: string;
  /** What he looks for, as text. */
  price: string;
  square: string;
}

export interface HousePropertyAddress {
  /** The community. */
  name: string;
  locationBuildingNumber: string;
  locationBuildingCell: string;
  locationFloor: string;
  locationDoorplate: string;
}

/** Somebody of the contract, by texts. */
export interface RentContractCustomer {
  name: string;
  enName: string;
  sex: string;
  nationality: string;
  birthday: string;
  cardType: string;
  cardValue: string;
  phone: string;
  email: string;
  address: string;
  /** "ow" the main party, "gy" beside him, "dl" speaks for him. */
  type: string;
}

type ContractValues = Record<string, string | number | null>;

/**
 * A rental contract as it is drafted on the phone. Its `baseInfo` has the `revision` of the terms, which a save sends back
 * with the `formId` of its form, and `isSent` (1) while the parties have it on their phones.
 */
export interface RentContractRecord {
  /** The area code of the city. */
  type: string;
  /** What the template is filled with, as JSON text. */
  value: string;
  contractBase: {
    contractTemplateCode?: string;
    baseInfo: ContractValues;
    expandInfo: ContractValues;
    customersSealer: RentContractCustomer[];
    customersBuyer: RentContractCustomer[];
  };
}

export interface SavedRentContract {
  id: string;
  contractNo: string;
  revision?: number;
}

export interface DistrictOfCity {
  id: string;
  /** The name. */
  area: string;
}

export interface SignatoryProgress {
  cusType: number;
  cusTypeDesc: string;
  cusName: string;
  /** 0 has not signed, 99 has, -1 it failed, -2 it is void. */
  onLineSignStatus: number;
  onLineSignTime?: string;
}

export interface SignProgress {
  /** Everybody has signed. */
  contractSignStatus: boolean;
  signInfoVOS: SignatoryProgress[];
  signCompleteTime?: string;
  /** Who has sent the contract, and when. */
  userName?: string;
  signatureSendTime?: string;
}

export interface SigningAgent {
  id: string;
  name: string;
  phone: string;
  storeName: string;
  storeId: string;
  storeCode: string;
  groupId: string;
  companyId: string;
  brandId: string;
}

/** Somebody whom a contract can be sent to. */
export interface ContractSignatory {
  cusType: number;
  cusName: string;
  cusTel: string;
  cusTypeDesc: string;
  cusGroup: string;
  /** 1 when the number has an account of the consumer app. */
  exist: number;
}

export interface SignatureRequest {
  contractId: string;
  contractNo: string;
  /** Of the terms that were read: newer ones are not sent. */
  revision?: number;
  customerInfos: (ContractSignatory & { customType?: string })[];
}
