import type { ApprovalDetailRecord } from './approvalService';

/** Whether a paper of a house is there, and who holds it: everybody may know that. */
export interface CertificateState {
  hasUpload: boolean;
  /** 0 waits for review, 1 reviewed. */
  examinationStatus?: number;
  /** 1 passed. */
  examinationResult?: number;
  delegateUserId?: string;
  delegateUserName?: string;
  signDate?: string;
  /** The user may report it. */
  reportTag?: boolean;
}

export interface WrittenEntrustState extends CertificateState {
  /** 1 on paper, 2 signed online. */
  delegateType?: number;
  /** Of an online agreement: "0" waits for the signature, "99" signed. */
  perSignStatus?: string;
  delegatePdfUrl?: string;
  /** Of a paper agreement: 1 fidelity, 2 insured value. */
  type?: number;
}

export interface HouseVideoInfo {
  /** 0 is being processed, 1 in review, 2 passed, 3 refused. */
  status: number;
  videoThumbUrl?: string;
  userName?: string;
  createTime?: string;
}

/** The papers of a house, as its page and the hub show them. */
export interface HouseCertificateData {
  delegate: WrittenEntrustState;
  keyDelegate: CertificateState;
  /** Houses for sale alone. */
  vipDelegate?: CertificateState;
  deedTax: CertificateState;
  houseRoomAndIdentityInfo: CertificateState;
  houseContract: CertificateState;
  houseDetailVideoInfoVO: HouseVideoInfo[];
}

export interface SurveyInfoState {
  /** The house has survey information at all. */
  isCompute: boolean;
  /** 0 waits for review, 1 passed, 2 rejected, 3 expired. */
  status?: number;
  uploadId?: string;
  createBy?: string;
  updateTime?: string;
  reportTag?: boolean;
}

/** Codes come as numbers or as texts. */
export type Code = number | string | null;

interface WithPhotos {
  remark?: string | null;
  /** File ids joined by ",". */
  uploadImageIds?: string | null;
}

/** A paper with who has filed it, when, and from which store. */
export type Filed<Paper> = Paper & { createBy?: string; createTime?: string; uploadShopSpace?: string };

/** The owner's mandate, signed on paper. */
export interface PaperEntrustment extends WithPhotos {
  no?: string;
  startTime?: string;
  endTime?: string;
  /** In 万; houses for sale alone. */
  housePrice?: number | string;
  type?: number;
}

/** The owner's mandate, signed on his phone. */
export interface OnlineEntrustment {
  houseId: string;
  /** 1 sale, 2 rent. */
  houseType: number;
  houseCode?: string;
  delegateName?: string;
  delegateIdNum?: string;
  propertyYears?: Code;
  houseOwnershipNum?: string;
  landUseNum?: string;
  onlyOneHouse?: Code;
  hypStatus?: Code;
  userRightGetMethod?: Code;
  startTime?: string;
  endTime?: string;
  /** In 万. */
  housePrice?: number | string;
  /** In 元 a month. */
  houseRentPrice?: number | string;
  isInclude?: Code;
  houseRentCondition?: Code;
  /** 1 is sent first, 2 changes one that was sent. */
  operateType?: number;
  delegateSignName?: string;
  delegateSignPhone?: string;
}

/** The mandate as it stands, on paper or as a file. */
export interface WrittenEntrust extends PaperEntrustment {
  createTimeText?: string;
  /** 7 is a file that was signed online. */
  certificateType?: number;
  perSignStatus?: string;
  delegatePdfUrl?: string;
}

/** What the form of the written entrust needs to know of a house. */
export interface EntrustHouse {
  houseCode?: string;
  name?: string;
  /** Why the owner cannot sign online. */
  noChooseReson?: string;
  /** The way of signing to begin with. */
  delegateType?: number;
  /** The agreement on paper, if there is one. */
  offlineEntrustmentData?: PaperEntrustment;
}

export interface Signatory {
  delegateUserName?: string;
  phone?: string;
  isOwner: boolean;
}

export interface KeyEntrust extends WithPhotos {
  no?: string;
  /** 1 keys, 2 a password. */
  keyType: number;
  keyCount?: string;
  keyPassword?: string;
  /** The store that keeps it. */
  shopSpace?: string;
  storeId?: string;
  uploadShopSpace?: string;
}

/** A store by either pair of names. */
export interface KeyStore {
  id?: string;
  name?: string;
  storeId?: string;
  storeName?: string;
}

/** Who pays a part of the deposit; the codes are those of `pledgeTypeEnum`. */
export interface Pledge {
  pledgeFee: string;
  pledgeType?: number;
}

export interface VIPEntrust extends WithPhotos {
  no?: string;
  startTime?: string;
  endTime?: string;
  /** 0 is the VIP service. */
  type?: number;
  /** In 万. */
  exchangeMoney?: string;
  /** In 元. */
  deposit?: string;
  agencyFee?: string;
  premium?: string;
  pledgeList?: Pledge[];
  /** Who is paid, in the record as it is filed: 0 the VIP service person, 1 the district's manager, else the owner. */
  callObject?: number;
  payeeName?: string;
  payeeBank?: string;
  bankAccountNum?: string;
  ownerName?: string;
  ownerPhone?: string;
  ownerIdCard?: string;
  proxyName?: string;
  proxyPhone?: string;
  proxyIdCard?: string;
}

export interface DeedTax extends WithPhotos {
  time?: string;
  /** In 元. */
  taxMoney?: string;
}

export interface Identification extends WithPhotos {
  sellerTypeText?: string;
  sellerTypeIdentityText?: string;
  nationality?: string;
  sellerName?: string;
  effectiveStartTime?: string;
  effectiveEndTime?: string;
}

export interface HouseContract extends WithPhotos {
  contractTime?: string;
  bulidingArea?: string;
  roomArea?: string;
  /** "是" or "否". */
  isShare?: string;
}

export interface PropertyCertificate extends WithPhotos {
  startTime?: string;
  /** The name that the reply has, and the one that the request has. */
  bulidingArea?: string;
  buildingArea?: string;
  roomArea?: string;
  /** "是" or "否". */
  isShare?: string;
}

/** The half of the combined form that is about the house. */
export interface RoomInput extends WithPhotos {
  houseId?: string;
  startTime?: string;
  /** "2" owned by several, "1" by one. */
  isShare?: Code;
  buildingArea?: string;
  roomArea?: string;
}

/** The half that is about its owner. */
export interface IdentityInput extends Identification {
  houseId?: string;
  /** 1 valid for a period, 2 for good. */
  dateType?: Code;
}

export interface CertificateAndIdentity {
  roomInputVO: RoomInput;
  identityInfoInputVO: IdentityInput;
}

/** What an agent found out on site; numbers are positions in the lists of `surveyPickerEnum`. */
export interface SurveyInfo {
  houseId: string;
  propertyNature: number | null;
  accessWay: number | null;
  propertyNum: number | null;
  negotiate: number | null;
  certificateType: number | null;
  certificatePlace: number | null;
  certificateDate: string | null;
  taxPay: number | null;
  taxSole: number | null;
  originalPrice: string | null;
  /** Joined by ",". */
  taxType: string;
  loanCondition: number | null;
  loanRepayment: number | null;
  loanBalance: string | null;
  degree: number | null;
  register: number | null;
  leaveDate: string | null;
  deliveryDescriptio: number | null;
  payRequirement: number | null;
  downPayment: string | null;
  unitPrice: string | null;
  saleMotive: number | null;
  location: number | null;
  saleDate: string | null;
  commission: number | null;
  /** File ids joined by ",". */
  attachment: string;
  title: string;
  characteristic: string;
  remark: string;
}

export interface SurveyInfoDetail extends SurveyInfo {
  /** Addresses of the attachments. */
  imgList?: string[];
}

export interface SurveyInfoTask extends ApprovalDetailRecord {
  tradeHousePictureSurveyAuditVO?: { id: string };
  rentHousePictureSurveyAuditVO?: { id: string };
}
