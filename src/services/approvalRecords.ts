import type { ApprovalDetailRecord } from './approvalService';

/** Somebody joins or leaves. */
export interface StaffApprovalRecord extends ApprovalDetailRecord {
  userApplyInfo: { userId: string };
}

/** Codes come as numbers or as texts. */
type Code = number | string | null;

/** A person as the approval of joining or leaving shows him; codes are those of `registerOptionLists`. */
export interface StaffRecord {
  onePhotoId?: string | null;
  imgId?: string | null;
  name?: string | null;
  itCode?: string | null;
  storeCode?: string | null;
  storeName?: string | null;
  ogzStoreGroupCode?: string | null;
  ogzStoreGroupName?: string | null;
  certificateType?: Code;
  certificateNumber?: string | null;
  cellPhone?: string | null;
  address?: string | null;
  clanType?: Code;
  accountType?: Code;
  accountLocation?: string | null;
  highestEducation?: Code;
  age?: number | string | null;
  maritalStatus?: Code;
  birthday?: string | null;
  /** The day of first joining. */
  entryDate?: string | null;
  /** Since when the person has the present post. */
  workDate?: string | null;
  certificationDetailVOList?: StaffCertificate[] | null;
  educationDetailVOList?: StaffEducation[] | null;
}

export interface StaffCertificate {
  type?: Code;
  number?: string | null;
  uploadDate?: string | null;
  /** Addresses of pictures, joined by ",". */
  url?: string | null;
}

export interface StaffEducation {
  type?: Code;
  isGraduate?: boolean | null;
  school?: string | null;
  major?: string | null;
  graduateDate?: string | null;
  /** Addresses of pictures, joined by ",". */
  attachmentUrl?: string | null;
}
