type Text = string | null;
type Code = number | string | null;

/** The papers of a house as reviews and audits show them; pictures are ids joined by ",". */
export interface VipEntrustPaper {
  submitBy?: Text;
  submitTime?: Text;
  entrustSerialNumber?: Text;
  entrustDateStart?: Text;
  entrustDateEnd?: Text;
  /** 0 is the VIP service. */
  entrustType?: number | null;
  /** In 万. */
  exChangeMoney?: Code;
  /** In 元. */
  deposit?: Code;
  /** Who is paid: 0 the VIP service person, 1 the area manager, else the owner. */
  callObject?: number | null;
  remark?: Text;
  imgId?: Text;
}

export interface KeyEntrustPaper {
  submitBy?: Text;
  submitTime?: Text;
  entrustSerialNumber?: Text;
  /** 2 is a password. */
  keyType?: number | null;
  keyPassWord?: Text;
  keyCount?: Code;
  /** That keeps the key. */
  store?: Text;
  /** Of the uploader. */
  heirStore?: Text;
  remark?: Text;
  credentialsImgId?: Text;
}

export interface WrittenEntrustPaper {
  submitBy?: Text;
  submitTime?: Text;
  entrustNumber?: Text;
  entrustDateStart?: Text;
  entrustDateEnd?: Text;
  remark?: Text;
  certificateImgId?: Text;
  /** 7 is a file that was signed online. */
  certificateType?: number;
  /** `houseType` 1 is a sale. */
  houseDetail?: { houseId?: string; houseType?: number };
  perSignStatus?: string;
  delegatePdfUrl?: string;
}

export interface PropertyPaper {
  createName?: Text;
  createTime?: Text;
  registrationDate?: Text;
  buildingArea?: Code;
  withinArea?: Code;
  /** 1 owned by several, 2 by one. */
  isOwned?: number | null;
  remark?: Text;
  imgId?: Text;
}

export interface IdentityPaper {
  sellerTypeText?: Text;
  sellerTypeIdentityText?: Text;
  nationality?: Text;
  sellerName?: Text;
  /** 1 valid for a period, else for good. */
  dateType?: Code;
  effectiveStartTime?: Text;
  effectiveEndTime?: Text;
  remark?: Text;
  uploadImageIds?: Text;
}
