import type { actionTypes as types } from '@/core/actionTypes';
import { sliceReducer } from '@/core/sliceReducer';
import type { StoredCompany } from '@/services/companyRegistrationService';
import type { CompanyAccount } from '@/services/expansionService';

/** 1 when a step of the wizard is complete. */
type StepStatus = 0 | 1;

type CompanyTexts = Omit<StoredCompany, 'id' | 'isCloud' | 'orgnzCompanyUserList' | 'accountVOList' | 'pictureMap'>;

export interface CompanyInfoDraft extends Partial<CompanyTexts> {
  /** The place of the answer: 0 yes, 1 no. */
  isCloud?: number;
}

/** Somebody who stands for the company beside its legal person. */
export interface CompanyRelatedPerson {
  userName: string;
  userMobile: string;
  idCardSn: string;
  /** The address of the picture. */
  idCardImg: string;
  /** 1 for an identity card. */
  proveType: number;
}

/** Of each paper the address of its picture and the id of the file; of the contract both for every page. */
export interface CompanyCertificateDraft {
  idCardImg?: string;
  idCardImgID?: string;
  idCardReverseImg?: string;
  idCardReverseImgID?: string;
  businessLicense?: string;
  businessLicenseID?: string;
  corporateAccountImg?: string;
  corporateAccountImgID?: string;
  contractImgs?: string[];
  contractImgIds?: string[];
}

export interface CompanyState {
  /** Of the company that is corrected. */
  companyId: string;
  addAccountArr: CompanyAccount[];
  addCompanyInfo: CompanyInfoDraft;
  addCompanyRelevant: CompanyRelatedPerson[];
  addCertificateInfo: CompanyCertificateDraft;
  info_NextBtnStatus: StepStatus;
  person_NextBtnStatus: StepStatus;
  account_NextBtnStatus: StepStatus;
  commit_NextBtnStatus: StepStatus;
}

type Writes<Type extends string, Field extends keyof CompanyState> = { type: Type } & Pick<CompanyState, Field>;

export type CompanyAction =
  | Writes<typeof types.COMPANY_UPDATE_ID, 'companyId'>
  | Writes<typeof types.COMPANY_UPDATE_ACCOUNTDATA, 'addAccountArr'>
  | Writes<typeof types.COMPANY_UPDATE_INFO, 'addCompanyInfo'>
  | Writes<typeof types.COMPANY_UPDATE_RELEVANT, 'addCompanyRelevant'>
  | Writes<typeof types.COMPANY_UPDATE_CERTIFICATEINFO, 'addCertificateInfo'>
  | Writes<typeof types.COMPANY_UPDATE_INFO_NEXTBTNSTATUS, 'info_NextBtnStatus'>
  | Writes<typeof types.COMPANY_UPDATE_PERSON_NEXTBTNSTATUS, 'person_NextBtnStatus'>
  | Writes<typeof types.COMPANY_UPDATE_ACCOUNT_NEXTBTNSTATUS, 'account_NextBtnStatus'>
  | Writes<typeof types.COMPANY_UPDATE_COMMIT_NEXTBTNSTATUS, 'commit_NextBtnStatus'>
  | { type: typeof types.COMPANY_RESET_DATA };

const initial: CompanyState = {
  companyId: '',
  addAccountArr: [],
  addCompanyInfo: {},
  addCompanyRelevant: [],
  addCertificateInfo: {},
  info_NextBtnStatus: 0,
  person_NextBtnStatus: 1,
  account_NextBtnStatus: 0,
  commit_NextBtnStatus: 0,
};

/** The wizard that brings a company into the network. */
export const companyReducer = sliceReducer<CompanyState, CompanyAction>(initial, {
  COMPANY_UPDATE_ID: 'fields',
  COMPANY_UPDATE_ACCOUNTDATA: 'fields',
  COMPANY_UPDATE_INFO: 'fields',
  COMPANY_UPDATE_RELEVANT: 'fields',
  COMPANY_UPDATE_CERTIFICATEINFO: 'fields',
  COMPANY_UPDATE_INFO_NEXTBTNSTATUS: 'fields',
  COMPANY_UPDATE_PERSON_NEXTBTNSTATUS: 'fields',
  COMPANY_UPDATE_ACCOUNT_NEXTBTNSTATUS: 'fields',
  COMPANY_UPDATE_COMMIT_NEXTBTNSTATUS: 'fields',
  COMPANY_RESET_DATA: 'initial',
});
