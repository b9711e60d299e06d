import type { FilterCode } from './customerRows';

/** What "更多信息" asks, with texts as they were chosen. `remark2` is the name of the backup contact. */
export interface MoreInformation {
  customerAge?: string;
  marriageInfo?: string;
  /** A position in the list of answers, from 0. */
  buyAptitude?: number | null;
  customerHouseInfo?: string;
  loanRecord?: string;
  remark2?: string;
  customerSex?: string;
  customerTel?: string;
  remark?: string;
}

/** The person, as the forms send it and the detail gives it back. */
export interface CustomRecord extends MoreInformation {
  name: string;
  no: string;
  sex: string;
  /** Numbers joined by ",", the main one first. */
  tel?: string;
  weChatNo: string;
  customerWishes: number;
  customGrade: number;
  customerSource?: number | null;
  houseProperty?: number | null;
  /** 1 decides himself, 0 does not. */
  decisionMaker: number;
  requirementType: string;
  requirementTypeTxt: string;
  remark: string;
  createTime: string;
  dealTrade: boolean;
  dealRent: boolean;
  dealNew: boolean;
  /** 0 while a partner may still be bound. */
  isPartner: number;
  source?: number;
  llcChannel?: number;
  llcRemark?: string;
}

/** Ranges read "from-to", choices are the names joined by ",". */
interface Demand {
  price: string;
  square: string;
  roomInfo: string;
  decoration: string;
  floor: string;
  face: string;
  /** Names and ids of the trade areas, the names of their districts. */
  tradeInfo: string;
  tradeId: string;
  areaInfo: string;
}

export interface TradeDemand extends Demand {
  purpose: string;
  usage: string;
  paymentMode: string;
  purchaseCycle?: number;
  bulidingAge: string;
  firstPay?: string;
  monthReplay?: string;
  city?: string;
}

export interface RentDemand extends Demand {
  rentMode: string;
  paymentMode: string;
  rentTime: string;
  checkInTime: string;
  bulidingAge: string;
  city?: string;
}

export interface NewHomeDemand extends Omit<Demand, 'tradeInfo'> {
  /** The names of the trade areas stand in one of these. */
  tradeInfo?: string;
  trade?: string;
  /** "2" for two rooms. */
  roomsFrom: string;
  roomsTo: string;
  houseCheckoutType?: number;
  propertyType?: number;
  paymentMode?: number;
  propertyPurpose?: number;
}

interface DemandInput {
  /** "2室" in a purchase or a rent, "2" in a new home; empty for any. */
  roomsFrom: string;
  roomsTo: string;
  decoration: string;
  floor: string;
  face: string;
  tradeId: string;
  areaInfo?: string;
  /** Of a demand that is changed. */
  customerSourceId?: string;
  deleted?: false;
}

interface HouseDemandInput extends DemandInput {
  priceFrom: string;
  priceTo: string;
  squareFrom: string;
  squareTo: string;
  roomInfo: string;
  paymentMode: string;
  bulidingAge: string;
  tradeInfo: string;
  city?: string;
}

/** A demand as the forms send it; what is left out keeps its value. */
export interface TradeDemandInput extends HouseDemandInput {
  purpose: string;
  usage: string;
  purchaseCycle: number | null;
  firstPayFrom?: string;
  firstPayTo?: string;
  monthReplayFrom?: string;
  monthReplayTo?: string;
}

export interface RentDemandInput extends HouseDemandInput {
  rentMode: string;
  rentTime: string;
  checkInTime: string;
}

export interface NewHomeDemandInput extends DemandInput {
  houseCheckoutType: number | null;
  propertyType: number | null;
  paymentMode: number | null;
  propertyPurpose: number | null;
  /** The names of the trade areas. */
  trade: string;
}

/** A customer with his demands; one that is null is none of his. */
export interface CustomerInput {
  custom: Partial<CustomRecord> & { customerSourceId?: string };
  /** The customer, when he is changed. */
  customerSourceId?: string;
  tradeDetail: TradeDemandInput | null;
  rentDetail: RentDemandInput | null;
  customNewHouseDetail: NewHomeDemandInput | null;
  /** The clue of the call centre that he comes from. */
  callCenterLogId?: string;
  callCenterLogType?: number;
}

export interface CustomPartner {
  id: string;
  name: string;
  tel: string;
  img: string;
  groupName: string;
  customPartnerRate: number;
}

export interface CustomerDetailRecord {
  /** The customer may not be edited. */
  noShow: boolean;
  refId: number;
  custom: CustomRecord;
  tradeDetail?: Partial<TradeDemand>;
  rentDetail?: Partial<RentDemand>;
  customNewhouseDetailVO?: Partial<NewHomeDemand>;
  isClickFeedBack?: boolean;
  contractAgentName?: string;
  contractAgentId?: string;
  /** The maintainer. */
  maintainId: string;
  name: string;
  tel: string;
  onePhotoId: string;
  groupName: string;
  maintainerRate?: number;
  status: number;
  isValid: boolean;
  customPartner?: CustomPartner[];
  /** 0 while an invitation waits for its answer. */
  bindCustomPartnerStatus: number;
}

export interface FollowUpRecord {
  time: string;
  userName: string;
  memo: string;
  surveyUserId?: string;
}

export interface MemoRecord {
  createTime: string;
  createBy: string;
  remark: string;
}

export interface TakeLookHouse {
  houseId: string;
  houseImgId: string;
  houseImgUrl?: string;
  houseName: string;
  rooms: number;
  parlor: number;
  bathroom: number;
  kitchen: number;
  houseArea: number;
  housePrice: number;
  coreinfoMaintainerName: string;
}

/** What came of showing one house; the lists hold codes of what the customer disliked. */
export interface TakeLookResult {
  houseId: string;
  isMaintenanceJoin: number;
  isShowMaintenance: number;
  houseModel: number;
  /** 0 interested, 1 thinks it over, else not content. */
  feedback: number;
  /** Of a house whose feedback was never opened. */
  discontentType?: number;
  discontentPrice: number[];
  discontentFloor: number[];
  discontentHousing: number[];
  discontentEnvironment: number[];
  discontentOther: number[];
  takeLookImg?: string;
  longitude?: number;
  latitude?: number;
  takeLookImgAddress?: string;
}

export interface TakeLookRecord {
  id: string;
  /** 0 for sale, 1 for rent. */
  takeLookType: number;
  takeLookStart: string;
  takeLookEnd: string;
  conclusion: string;
  /** Of a take-look that nobody else has joined there is neither. */
  accompanyBy?: string;
  accompanyId?: string;
  /** The colleague who has led it, and alone changes it; nobody where it is the user's own. */
  ledBy?: string;
  houseResourceVOList: (TakeLookHouse & TakeLookResult & { houseStatus: number })[];
}

export interface TakeLookInput {
  takeLookType: number;
  takeLookDate: string;
  takeLookStart: string;
  takeLookEnd: string;
  houseResource: string[];
  conclusion: string;
  accompanyId: string;
  accompanyBy: string;
  takeLookResultInput: TakeLookResult[];
  /** The customer, of a new one. */
  cid?: string;
  /** The take-look that is changed. */
  id?: string;
  /** 1 for customers of linkage partners. */
  customType?: 1;
}

/** An open end is an empty text; where nothing was chosen both ends are null. */
export interface TakeLookHouseQuery {
  tradeId: string;
  houseInfo: string;
  /** 0 for sale, else for rent. */
  businessType: number;
  housePriceStart: FilterCode;
  housePriceEnd: FilterCode;
  houseAreaStart: FilterCode;
  houseAreaEnd: FilterCode;
  houseRoomStart: FilterCode;
  houseRoomEnd: FilterCode;
}

/** A house that a recommended lead has shown interest in: 1 second-hand, 2 rental, 3 new home. */
export interface WantedHouse {
  id: string;
  type: number;
  name: string;
  houseCode: string;
}

/** An invitation to work for a customer together. */
export interface CustomerInvitation {
  id: string;
  /** 0 waits, 1 accepted, 2 rejected, 3 too late. */
  status: number;
  customerName: string;
  customSex: string;
  inviteTime: string;
  customerWishes: number;
  customGrade: number;
  requirementType: string;
  partnerRate: number;
  partnerName: string;
  partnerStoreName: string;
  partnerOnePhotoUrl: string;
  partnerPhotoUrl: string;
  inviteName: string;
  inviteStoreName: string;
  inviteOnePhotoUrl: string;
  invitePhotoUrl: string;
}

export interface PartnerCandidate {
  id: string;
  name: string;
  onePhotoId: string;
  photoId: string;
  /** How often he has worked for a customer together with others. */
  partnerNum: number;
  userCode: string;
}

export interface RecommendData {
  date: string;
  houseList: {
    tradeHouseList?: RecommendedHouse[];
    rentHouseList?: RecommendedHouse[];
    newHouseList?: RecommendedProject[];
  };
}

export interface RecommendedHouse {
  id: string;
  status: number;
  houseImgUrl: string;
  tags?: number[];
  isVideo: boolean;
  name: string;
  houseTypeRooms?: number;
  houseTypeParlor?: number;
  houseTypeBathroom?: number;
  houseTypeKitchen?: number;
  area: number;
  formatOrientations: string;
  /** 1 low, 2 middle, 3 high. */
  floorAttributes: number;
  /** For those who may know where the house is. */
  locationFloor?: number;
  salePrice?: number;
}

export interface RecommendedProject {
  id: string;
  url: string;
  isVR: boolean;
  name: string;
  countryAreaName?: string;
  tradeAreaName?: string;
  newHouseAddress?: string;
  brand: number;
  housekeeperType: number;
  tagList: { tagName: string }[];
  salePrice?: number;
  areaStart?: number;
  areaEnd?: number;
}
