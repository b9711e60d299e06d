/** What is on record about a community. */
export interface CommunityBaseData {
  county?: string;
  tradeName?: string;
  propertyFee?: string;
  development?: string;
  propertyCompany?: string;
  completionYears?: string;
  propertyYears?: string;
  /** In per cent, as the next but one. */
  plotRatio?: number;
  roomCount?: number;
  greeningRate?: number;
  buildingCount?: number;
  buildingType?: string;
  /** In square metres. */
  area?: number;
  structure?: string;
  totalUse?: string;
  transactionShip?: string;
  parkingRatio?: string;
  parkingFee?: string;
  groundParkingCount?: number;
  underGroundParkingCount?: number;
  heatingType?: string;
  heatingFee?: string;
  /** 0 has none, 1 has it; so are the two below. */
  isGas?: number;
  gasFee?: string;
  isHotWater?: number;
  hotWaterFee?: string;
  isWater?: number;
  waterFee?: string;
}

export interface CommunityExpert {
  userName: string;
  onePhotoId?: string;
  photoId?: string;
  brand?: string;
  /** Of the licence to practise. */
  qualification?: { userId: string; userName: string };
  /** False for somebody who no longer works there. */
  isValid?: boolean;
  groupName?: string;
}

export interface FloorPlanPicture {
  img?: string;
  roomType: string;
  /** The area in square metres. */
  spuare?: number;
}

export interface FloorPlanGroup {
  title: string;
  size: number;
  houseTypeImgList?: FloorPlanPicture[];
}

/** 1 claimed by the user, 2 open to claim, 3 has all its experts. */
export type ClaimStatus = 1 | 2 | 3;

/** A community in the lists of its experts. */
export interface ExpertCommunityItem {
  id: string;
  name: string;
  firstImg?: string;
  county?: string;
  tradeName?: string;
  /** Whether there are figures to show. */
  whether?: boolean;
  theSale?: number;
  rentSale?: number;
  /** In 元 a square metre. */
  houseAvgPrice?: number;
  status?: ClaimStatus;
}

export interface SalesControlDoor {
  /** The state of sale: 0 offered, 1 sold or let, 2 suspended, 3 being signed; nothing when none is known. */
  status?: number;
  /** 0 for sale, 1 to let, 2 both. */
  type?: number;
  doorPlate?: string;
}

export interface SalesControlFloor {
  floor: number;
  houseList?: SalesControlDoor[];
}

export interface SalesControlUnit {
  unitId: string;
  unit: string;
  floorList?: SalesControlFloor[];
}

/** The doors of one building, and how many are in each state. */
export interface SalesControlChartData {
  /** Buildings of the whole community. */
  blockNum?: number;
  validNum?: number;
  signNum?: number;
  suspendNum?: number;
  ownTradeNum?: number;
  otherTradeNum?: number;
  ownRentNum?: number;
  otherRentNum?: number;
  unitVOList?: SalesControlUnit[];
}
