import type { HouseDoor } from './houseUpkeepService';

/** What the form of a new house sends. */
export interface NewHouseInput {
  location: HouseDoor;
  owner: { name: string; phoneNumber: string; weChartId: string; telePhoneNumber: string };
  otherContract: { otherContactName: string; otherContactTel: string; otherContactRelation?: number } | null;
  houseRoomType: { rooms: string; parlor: string; bathroom: string; kitchen: string };
  /** Of the one room that is let of a shared home. */
  roomVO: SharedRoom | null;
  /** 1 as a whole, 2 a room of it. */
  rentType: number;
  area: string;
  /** 万 for a sale, 元 a month for a rent. */
  salePrice: string;
  minimumPrice: string;
  houseTypeImgUrl: string;
  orientations: number[];
  inspectType?: number;
  rentTime?: string;
  houseRentDecoration?: number;
  propertyOwnerName?: string;
  /** The clue of the call centre that the house comes from. */
  callCenterLogId?: string;
  callCenterLogType?: number;
}

export interface SharedRoom {
  name: string;
  roomType?: number;
  towards?: number;
  windowTypes?: number;
  isPartition?: number;
  isSeparateToilet: 0 | 1;
  isSeparateBalcony: 0 | 1;
  roomArea: string;
}

/** What an agent must know to sell a house; the codes are those of the maintenance forms. */
export interface SaleMaintainInfo {
  inspectType?: number;
  houseState?: number;
  houseStateMemo?: string;
  /** It is the owner's only home. */
  isUnique?: boolean;
  /** 0 is another requirement, which `payConstraint` names. */
  payType?: number;
  payConstraint?: string | null;
  saleReason?: string;
  registerState?: number;
  hasPledge?: boolean;
  pledageBank?: string | null;
  pledageRepayment?: number | null;
  /** In 万. */
  repaymentAmount?: number | null;
  checkOutRightNow?: boolean;
  coreHousePropertyLimit?: number;
  hasSchoolPlaces?: number;
  schoolPlacesTime?: string | null;
  decorationState?: number | null;
  houseUsage?: number;
  houseUsageCategory?: number | null;
  /** Set for a house of the data bank, which nobody changes. */
  sharePoolType?: number;
}

/** The same for a house to let. */
export interface RentMaintainInfo {
  /** Codes joined by ",". */
  furnitures?: string;
  appliances?: string;
  decorationState?: number | null;
  decorationTime?: string;
  rentPeriod?: number;
  rentPeriodF?: string;
  payment?: number;
  paymentF?: string;
  rentTime?: string;
  inspectType?: number;
}

export type KeyMaintenanceRecord = SaleMaintainInfo & RentMaintainInfo;

export interface SaleMaintainInput extends Omit<SaleMaintainInfo, 'coreHousePropertyLimit' | 'sharePoolType'> {
  houseId: string;
  housePropertyLimit?: number;
}

export interface RentMaintainInput
  extends Omit<RentMaintainInfo, 'furnitures' | 'appliances' | 'rentPeriodF' | 'paymentF'> {
  houseId: string;
  furnitures: number[];
  appliances: number[];
}
