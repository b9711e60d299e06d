import type { Coordinate } from '@/device/map';

/** A picture of a project's album, or of its papers. */
export interface ProjectPicture {
  imgId: string;
  /** The whole address. */
  imgUrl: string;
  /** 1: the cover. */
  isFirstImg?: string | number;
  /** What it shows, such as "效果图": the album groups its pictures by this, or by `imgName` without it. */
  imgTypeName?: string;
  imgName?: string;
}

export interface ProjectPaper {
  imgUrl: string;
  /** 2: a presale certificate. */
  imgType: number;
  imgTypeName?: string;
}

/** Without `videoUrl` it is still being compressed, without `videoThumbUrl` its first picture is not there yet. */
export interface ProjectVideo {
  id: string;
  videoThumbUrl?: string;
  videoUrl?: string;
  /** Who uploaded it. */
  userId?: string;
  userName?: string;
  createTime?: string;
}

/** The promotional video of a house type. */
export interface HouseTypeVideo {
  id: string;
  hasUpload: boolean;
  /** Who uploaded it. */
  userId?: string | number;
  videoUrl?: string;
  videoThumbUrl?: string;
}

export interface HouseTypeCell {
  id: string;
  modelId: string;
  cellImgUrl?: string;
  /** 1: the picture of the VR tour. */
  isTitle: number;
  /** 0 to 9: 户型, 卧室, 客厅, 厨房, 卫生间, 花园, 阳台, 餐厅, 衣帽间, 储藏室 */
  roomName: number;
  roomType?: number;
}

/** 1: a VR tour by its address, 2: a picture. */
export interface HouseTypeSurvey {
  id: string;
  type: number;
  imgUrl: string;
}

export interface HouseTypeItem {
  id: string;
  newModelName?: string;
  /** 0 待售, 1 在售, 2 售罄 */
  saleStatus?: number;
  rooms?: number | string;
  parlor?: number | string;
  bathroom?: number | string;
  kitchen?: number | string;
  orientation?: string;
  area?: number;
  /** 万; 0 or absent without a price. */
  modelSalePriceStart?: number;
  modelSalePriceEnd?: number;
  doorModelImgUrl?: string;
  cells?: HouseTypeCell[];
  surveys?: HouseTypeSurvey[];
  houseDetailVideoInfoVO?: HouseTypeVideo;
}

/** The house types of one room count. */
export interface RoomGroup {
  rooms?: number | string;
  modelList?: HouseTypeItem[];
}

export interface ProjectBuilding {
  buildName?: string;
  unit?: number;
  familyNum?: number;
  floorNum?: number;
  startSaleTime?: string;
  makingRoomTime?: string;
  newHouseType?: number;
  /** As that of a project. */
  status?: number;
  /** Of the presale certificate. */
  saleNumber?: string;
  modelInfos?: HouseTypeItem[];
}

export interface ProjectContact {
  /** "240" at the sales office, "231" manager, "232" director. */
  identityInfo: string | number;
  contactName?: string;
  contactPhone?: string;
  /** The chat account. */
  publicId?: string;
  userId: string;
  onePhotoId?: string;
  contactImgId?: string;
  headPortrait?: string;
  imgId?: string;
  qualification?: boolean;
  /** 3: has left. */
  status?: number;
  storeName?: string;
}

/** How long a customer who comes again stays protected. */
export interface RevisitRule {
  /** 1 as after the first visit, 2 for a fixed time, 3 shorter each time. */
  againType?: number;
  ruleValue?: number;
  /** 1 days, else hours. */
  ruleUnit?: number;
  ruleProtectionValue?: number;
}

interface CustomerRules {
  takeLookStartTime?: string;
  takeLookEndTime?: string;
  /** Minutes. */
  advanceReportedTime?: number;
  reportedNumber?: string;
  developerCheck?: number;
  /** Hours. */
  reportedProtectTime?: number;
  /** Days. */
  takeLookTime?: number;
  takeLookAgain?: boolean;
  takeLookAgainInfo?: RevisitRule;
  /** Days. */
  takeLookProtectTime?: number;
  confirmRole?: string;
}

interface ProjectPolicies {
  commissionPolicy?: string;
  commissionPolicyDisclaimers?: string;
  commissionPolicyEffectiveTime?: string;
  commissionPolicyUpdateTime?: string;
  incentivePolicy?: string;
  incentivePolicyEffectiveTime?: string;
  incentivePolicyUpdateTime?: string;
}

/** Says how good a project is, and warns where something is to be minded. */
export interface LeveledProject {
  newHouseName?: string;
  newHouseLevel?: string;
  newHouseLevelDesc?: string;
  warningDesc?: string;
}

interface ProjectFacts {
  developers?: string;
  /** The room counts, joined by ",". */
  roomModelTotal?: string;
  countryAreaName?: string;
  tradeAreaName?: string;
  saleAddress?: string;
  newHouseType?: number;
  propertyFixedYear?: number;
  plotRatio?: number;
  afforestationRate?: number;
  planningNumber?: number;
  planningParkingSpace?: number;
  housekeeperType?: number;
  housekeeperCompany?: string;
  housekeeperPriceStart?: number;
  housekeeperPriceEnd?: number;
  /** 1 own heating, 2 central heating. */
  heatingType?: number;
  /** Water and power at the price of homes. */
  waterElectricity?: boolean;
}

interface ProjectNotes {
  /** A PDF. */
  noteUrl?: string;
  noteName?: string;
  noteCreateTime?: string;
  noteUpdateTime?: string;
}

export interface ProjectTimes {
  startSaleTime?: string;
  makingRoomTime?: string;
  /** "进行中" marks the step under way. */
  startSaleTimeLine?: string;
  makingRoomTimeLine?: string;
}

/** Everything about a new-home project. */
export interface NewHouseDetailRecord
  extends CustomerRules,
    ProjectPolicies,
    LeveledProject,
    ProjectFacts,
    ProjectNotes,
    ProjectTimes {
  newHouseName?: string;
  newHouseAddress?: string;
  location?: Coordinate;
  /** 元/m²; none before the price is set. */
  salePrice?: number;
  minArea?: number;
  maxArea?: number;
  tags?: { tagName: string }[];
  status?: number;
  /** 1: the user follows it. */
  attentionStatus?: number;
  /** -1: the user's web shop is closed, 0: it is in there, else it can be added. */
  shopButtonStatus?: number;
  isShowOutSide?: boolean;
  isAllowReport?: boolean;
  imageList?: ProjectPicture[];
  /** At the top of the page. */
  houseVideoList?: ProjectVideo[];
  /** At the head of the album. */
  houseDetailVideoInfoVO?: ProjectVideo[];
  contractImgList?: ProjectPaper[];
  newHouseModelOfRoomVOList?: RoomGroup[];
  newHouseBuildings?: ProjectBuilding[];
  contactFields?: ProjectContact[];
}

export interface SellingPointRecord {
  pushPlate?: string;
  detailedDescription?: string;
  trafficConditions?: string;
  educationResources?: string;
  medical?: string;
  liveEntertainment?: string;
  greenPark?: string;
  otherInfo?: string;
  sellingPointImgs?: { newHouseImgUrl?: string }[];
}

export interface ProjectDynamic {
  id: string;
  dynamicId: string;
  /** 1 资料更新, 2 最新活动, 3 调价通知, 4 开盘加推 */
  dynamicType: number;
  createTime?: string;
  dynamicTitle?: string;
  dynamicNote?: string;
  /** Whole addresses. */
  dynamicImgs?: { newHouseImgId?: string }[];
}
