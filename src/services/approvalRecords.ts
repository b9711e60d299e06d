import type { AccusationRecord } from './accusationAuditService';
import type { ApprovalDetailRecord } from './approvalService';
import type { SurveyCell } from './houseRecords';
import type {
  IdentityPaper,
  KeyEntrustPaper,
  PropertyPaper,
  VipEntrustPaper,
  WrittenEntrustPaper,
} from './paperReviewRecords';

/** Somebody joins or leaves. */
export interface StaffApprovalRecord extends ApprovalDetailRecord {
  userApplyInfo: { userId: string; isLeaving?: boolean };
}

/** A company wants to join, or a company wants to open a store. */
export interface CompanyApprovalRecord extends ApprovalDetailRecord {
  companyApplyInfo?: { id: string };
}
export interface StoreApprovalRecord extends ApprovalDetailRecord {
  storeApplyInfo?: { id: string };
}

/** A contract is to be signed, or the split of its commission is to be judged. */
export interface ContractApprovalRecord extends ApprovalDetailRecord {
  contractId: string;
}

/** The papers of a rental were handed in. */
export interface RentalPapersRecord extends ContractApprovalRecord {
  processTime: string;
}

/** Codes come as numbers or as texts. */
type Code = number | string;

/** A person as the approval of joining or leaving shows him; codes are those of `registerOptionLists`. */
export interface StaffRecord {
  onePhotoId?: string;
  imgId?: string;
  name?: string;
  itCode?: string;
  storeCode?: string;
  storeName?: string;
  ogzStoreGroupCode?: string;
  ogzStoreGroupName?: string;
  certificateType?: Code;
  certificateNumber?: string;
  cellPhone?: string;
  address?: string;
  clanType?: Code;
  accountType?: Code;
  accountLocation?: string;
  highestEducation?: Code;
  age?: number | string;
  maritalStatus?: Code;
  birthday?: string;
  /** The day of first joining. */
  entryDate?: string;
  /** Since when the person has the present post. */
  workDate?: string;
  certificationDetailVOList?: StaffCertificate[];
  educationDetailVOList?: StaffEducation[];
}

export interface StaffCertificate {
  type?: Code;
  number?: string;
  uploadDate?: string;
  /** Addresses of pictures, joined by ",". */
  url?: string;
}

export interface StaffEducation {
  type?: Code;
  isGraduate?: boolean;
  school?: string;
  major?: string;
  graduateDate?: string;
  /** Addresses of pictures, joined by ",". */
  attachmentUrl?: string;
}

type Text = string;
type Count = number;

/** The house that an approval is about; each record names its rooms in its own way. */
export interface ChangedHouse {
  houseId: string;
  houseCode?: Text;
  estateName?: Text;
  area?: Count;
  /** 万 for a sale, 元 a month for a rent. */
  salePrice?: Count;
  /** An address. */
  imgUrl?: Text;
  housePhotoId?: Text;
  /** 0 when the house is no longer offered. */
  isValid?: number;
  room?: Count;
  rooms?: Count;
  parlor?: Count;
  bathroom?: Count;
  kitchen?: Count;
  houseTypeRooms?: Count;
  houseTypeParlor?: Count;
  houseTypeBathroom?: Count;
  houseTypeKitchen?: Count;
}

export interface KeyReturnRecord extends ApprovalDetailRecord {
  houseKeyInfoVO?: ChangedHouse & {
    /** 0 for a sale. */
    houseType: number;
    borrowTime?: Text;
    /** The store that has lent the key. */
    shopSpace?: Text;
    keyOwnerName?: Text;
    keyOwnerStore?: Text;
    keyOwnerGroup?: Text;
  };
}

export interface HouseInvalidRecord extends ApprovalDetailRecord {
  houseInvalidInfo: ChangedHouse & {
    /** 2 for a sale. */
    houseType: number;
    applyUserName?: Text;
    maintainUserName?: Text;
    applyTime?: Text;
  };
}

export interface FloorPlanRecord extends ApprovalDetailRecord {
  estateHouseImgCorrectPageVO?: HouseInvalidRecord['houseInvalidInfo'] & {
    /** What is wrong with the plan that shows. */
    feedback?: Text;
    /** Addresses of the right plan. */
    imageArray?: string[];
  };
}

export interface HouseProtectRecord extends ApprovalDetailRecord {
  houseInvalidInfo: ChangedHouse & {
    /** 2 for a sale. */
    houseType: number;
    applyUserName?: Text;
    storeName?: Text;
    applyTime?: Text;
    applyReason?: Text;
  };
}

/** The house stands in the record itself. */
export interface HouseLabelRecord extends ApprovalDetailRecord, ChangedHouse {
  /** 2 for a sale. */
  type: number;
  processUserName?: Text;
  processTime?: Text;
  /** The label. */
  title?: Text;
  remark?: Text;
}

export interface HouseVideoRecord extends ApprovalDetailRecord {
  videoAuditPageOutVO: ChangedHouse & {
    /** 0 for a sale. */
    houseType: number;
    /** 0 when the house is no longer offered. */
    houseIsValid?: number;
    estateAddress?: Text;
    userName?: Text;
    userPhone?: Text;
    createTime?: Text;
    videoThumbUrl?: Text;
    videoUrl?: Text;
    /** 0 while the video is being converted. */
    status?: number;
  };
}

/** What an agent writes about a house for sale. */
type BrokerReview =
  | 'core'
  | 'suitablePopulation'
  | 'renovation'
  | 'houseType'
  | 'blockDescribe'
  | 'salesDetails'
  | 'educationInfo'
  | 'ownershipMortgage'
  | 'periphery'
  | 'taxAnalysis'
  | 'traffic';

export interface BrightSpotRecord extends ApprovalDetailRecord {
  info: ChangedHouse & {
    createBy?: Text;
    houseMaintainName?: Text;
    createTime?: Text;
    title?: Text;
  } & Partial<Record<BrokerReview, Text>>;
}

/** A house with the one of its papers that was filed. */
export interface CertificateApprovalRecord extends ApprovalDetailRecord {
  houseId: string;
  /** 0 for a sale. */
  businessType: number;
  /** 0 when the house is no longer offered. */
  isValid?: number;
  houseImg?: Text;
  houseName?: Text;
  houseCode?: Text;
  houseTypeRooms?: Count;
  houseTypeParlor?: Count;
  houseTypeBathroom?: Count;
  houseTypeKitchen?: Count;
  area?: Count;
  price?: Count;
  vipEntrustVO?: VipEntrustPaper;
  keyInfoEntrustVO?: KeyEntrustPaper;
  writtenEntrustVO?: WrittenEntrustPaper;
  houseDoubleCertPropertyVO?: { housePropertyVO?: PropertyPaper; identityPropertyVO?: IdentityPaper };
}

/** Somebody says that a paper of a house is false. */
export interface PaperReportRecord extends ApprovalDetailRecord, Omit<AccusationRecord, 'id' | 'status'> {
  /** 0 when the house is no longer offered. */
  isValid?: number;
  /** The user may not read the paper: he has only reported it. */
  isPaperHidden?: boolean;
}

/** Somebody says that a house is not on offer, or that its owner or address is wrong. */
export interface HouseReportRecord extends ApprovalDetailRecord {
  houseInformInfo: ChangedHouse & {
    id: string;
    /** 0 for a sale. */
    businessType: number;
    name?: Text;
    createBy?: Text;
    /** Who looks after the house. */
    coreInfoMama?: Text;
    createTime?: Text;
    causeList?: number[];
    caseText?: Text;
    /** Addresses. */
    uploadFileList?: string[];
    /** Calls belong to the report. */
    isPhoneRecord?: boolean;
  };
}

export interface ReportedCall {
  subId: string;
  voiceUrl?: Text;
  userName?: Text;
  callTime?: Text;
  /** In seconds. */
  times?: number;
}

/** A recorded call proves that a house is on offer. */
export interface VoiceVerificationRecord extends ApprovalDetailRecord {
  houseManagerVerifyVO?: {
    /** 0 for a sale. */
    businessType: number;
    houseId: string;
    houseImgId?: Text;
    houseName?: Text;
    houseCode?: Text;
    rooms?: Count;
    parlor?: Count;
    bathroom?: Count;
    kitchen?: Count;
    houseArea?: Count;
    housePrice?: Count;
    block?: Text;
    cell?: Text;
    floor?: Text;
    doorplate?: Text;
    createBy?: Text;
    storeName?: Text;
    createTime?: Text;
    timeId: string;
    voiceUrl?: Text;
    /** In seconds. */
    times?: number;
  };
}

/** Photos were taken of a house. */
export interface SurveyPhotosRecord extends ApprovalDetailRecord {
  houseSurveyAuditVO: Omit<ChangedHouse, 'isValid'> & {
    /** 0 for a sale. */
    type: number;
    houseIsValid?: boolean;
    /** 1 when the house shows its picture. */
    status?: number;
    uploadName?: Text;
    createTime?: Text;
    checkTime?: Text;
    rejectReason?: Text;
    cells?: SurveyCell[];
    /** The floor plan's address. */
    houseTypeImgUrl?: Text;
  };
}

/** Somebody has not found the address of a house. */
export interface LocationAuditRecord extends ApprovalDetailRecord {
  /** 1 while it waits for the right address. */
  status: number;
  locationAuditPageVO: {
    id: string;
    /** 0 for a sale. */
    houseType: number;
    createBy?: Text;
    phone?: Text;
    createStore?: Text;
    createTime?: Text;
    /** The address that was found for it. */
    matchingEstateName?: Text;
    matchingBlock?: Text;
    matchingCell?: Text;
    matchingFloor?: number | Text;
    matchingDoorplate?: Text;
  };
}

/** The address as he knows it, with the addresses of photos that show it. */
export interface LocationFeedback {
  /** 2 when the house is to be entered too. */
  type: number;
  estateName?: Text;
  block?: Text;
  cell?: Text;
  floor?: number | Text;
  doorplate?: Text;
  /** Of the property certificate. */
  imgList?: string[];
  nameList?: string[];
  blockList?: string[];
  blockCellList?: string[];
  floorList?: string[];
  doorplateList?: string[];
}
