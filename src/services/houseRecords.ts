import type { Coordinate } from '@/device/map';

/** A house for sale or for rent, as its page shows it. */
export interface HouseDetailRecord {
  /** The number people quote. */
  number?: string;
  name?: string;
  /** These four are left out for whom the house is protected from. */
  buildNum?: string | number;
  cell?: string | number;
  floor?: string | number;
  doorplate?: string | number;
  /** Of the community. */
  address?: string;
  location?: Coordinate;
  /** Of the house's listing. */
  addressLink?: string;
  sufangCode?: string;
  /** The channel it came through; 101 is the all-staff linkage. */
  refId?: number;
  createTime?: string;
  /** The server's, when the record was read. */
  currentTime?: string;

  discovererId?: string;
  maintainerId?: string;
  hasFollowHouse?: boolean;
  hasFollowEstate?: boolean;

  /** In 万. */
  totalPrice?: number;
  /** In 元/月. */
  rentPrice?: number;
  /** In 元/m². */
  cellPrice?: number;
  tradeAveragePrice?: number;
  roomNum?: number;
  parlorNum?: number;
  bathroomNum?: number;
  kitchenNum?: number;
  area?: number;
  orientation?: string | number[];
  locationTotalFloor?: number;
  /** 1 low, 2 middle, 3 high. */
  floorAttributes?: number;
  decoration?: number;
  level?: number;
  backUpInfo?: string;
  subwaySiteOutDTOS?: { subwayLineName: string; subwaySiteName: string; distance: number }[];
  /** 0 to 100. */
  score?: number;
  houseCharacteristic?: HouseCharacteristic;

  tags?: (string | number)[];
  tagNameList?: string[];
  isRecommend?: boolean;
  /** Shown on the outside web. */
  showStatus?: boolean;
  isUnion?: boolean | 0 | 1;
  /** Whether the user may see address, floor and owner. */
  protectPermissionTag?: boolean;
  /** -1 cannot join the user's web shop, 0 is in it. */
  shopButtonStatus?: number;
  houseExpirationTime?: string;
  /** 0 waits for review, 2 rejected, 3 expired. */
  surveyStatus?: number;
  houseTypeImgUrl?: string;

  keyId?: string;
  /** 1 is kept in a store; all others open with a password. */
  keyType?: number;
  keyStoreName?: string;
  keyStatus?: string;
  uploadTag?: boolean;
  /** Days in which only those who found and entered the house may upload its documents. */
  limitDay?: number;
  otherDiscoverUploadTag?: boolean;
  /** The house is in another city than the one the user works in at present: what he reads when he brings something. */
  cityRefusal?: string;
}

export interface HouseCharacteristic {
  core?: string;
  suitablePopulation?: string;
  renovation?: string;
  houseType?: string;
  blockDescribe?: string;
  salesDetails?: string;
  educationInfo?: string;
  ownershipMortgage?: string;
  periphery?: string;
  taxAnalysis?: string;
  traffic?: string;
}

/** 0 on the market, 1 sold or let, 2 suspended, 3 a contract is being signed. */
export type HouseStatusCode = 0 | 1 | 2 | 3;

/** What a house and its community have in common. */
export interface EstateBasisInfo {
  estateId?: string;
  estate?: {
    estateName?: string;
    /** The district. */
    countryArea?: string;
    tradeArea?: string;
  };
}

/** A person who is to be asked in the owner's place. */
export interface MaintainerContact {
  showDialog: boolean;
  name?: string;
  phone?: string;
  storeName?: string;
  publicId?: string;
  onePhotoId?: string;
}

/** Somebody who plays a part for a house. */
export interface RolePerson {
  userId: string;
  /** By which the chat knows the person. */
  publicId?: string;
  userName?: string;
  /** The part counts. */
  isCompute?: boolean;
  onePhotoId?: string;
  photoId?: string;
  /** 210 is the department of photographers. */
  roleCode?: number;
  roleName?: string;
  /** The licence to practise. */
  qualification?: { userId: string; userName: string };
  isValid?: boolean;
  /** 0 has not begun yet, 2 has left. */
  status?: number;
  /** The store. */
  groupName?: string;
  telePhone?: string;
  phone?: string;
}

export type RoleKind =
  'discover' | 'maintainer' | 'keyOwner' | 'delegater' | 'vipDelegater' | 'survey' | 'keepCertUser' | 'videoUser';

export type HouseRoleData = { [kind in RoleKind]?: RolePerson } & {
  /** The partner behind a house of the all-staff linkage, and the agent who works with him. */
  assistDiscover?: { agentBId?: string; avatar?: string; assistName?: string };
};

export interface SimilarHouse {
  id: string;
  /** 1 is sold or let. */
  status: number;
  name?: string;
  /** Without a size. */
  houseImgUrl?: string;
  /** The floor plan. */
  houseTypeImgUrl?: string;
  /** 1 has a tour. */
  surveyType?: number;
  isVideo?: boolean;
  houseTypeRooms?: number;
  houseTypeParlor?: number;
  area?: number;
  formatOrientations?: number[];
  /** 1 low, 2 middle, 3 high. */
  floorAttributes?: number;
  locationFloor?: number | string;
  /** In 万 for a sale, in 元 a month for a rent. */
  salePrice?: number;
}

export interface OwnerAddress {
  estateName?: string;
  buildingName?: string;
  unitName?: string;
  doorName?: string;
  /** How often the user has looked today. */
  times?: number;
}

export interface OwnerContact {
  name?: string;
  cellPhone?: string;
  times?: number;
}

/** A note of an agent on a house. */
export interface FollowUpEntry {
  id: string;
  author: string;
  authorPhotoId?: string;
  createTime: string;
  isValid?: boolean;
  /** The author's employment: 0 has not begun yet, 2 has left. */
  status?: number;
  content: string;
  isTop?: boolean;
}

export interface FollowUpTemplate {
  id?: string;
  name?: string;
  /** JSON text of its fields. */
  content?: string;
  minSize?: number | string;
  maxSize?: number | string;
}

export interface HouseFollowUpRequest {
  houseId: string;
  content: string;
  isTop: boolean;
  /** 0 written for itself, 1 after a look at the address, 2 after one at the owner's number. */
  type: 0 | 1 | 2;
  templateId?: string;
  remark?: string;
}

/** A picture of a house's survey. */
export interface SurveyCell {
  cellImgUrl?: string;
  cellImgId?: string | null;
  cellImgUrlOriginal?: string;
  roomType?: number | null;
  /** 0 marks a floor plan. */
  roomName?: number | null;
  roomDescribe?: number | null;
  isTitle?: boolean;
  isVideo?: boolean;
  videoThumbUrl?: string;
  videoUrl?: string;
}

export interface TradeHouseSurvey {
  tradeHouseSurveyCellVOS?: SurveyCell[];
  houseVideoList?: { videoThumbUrl?: string; videoUrl?: string }[];
  vrUrl?: string;
  vrShowUrl?: string;
  surveyStatus?: number;
  surveyType?: number;
  isHasHouseTypeUrl?: boolean;
}

/** A house for rent has its pictures alone. */
export type HouseSurveyImages = TradeHouseSurvey | SurveyCell[];
