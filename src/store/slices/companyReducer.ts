import type { actionTypes as types } from '@/core/actionTypes';
import { sliceReducer } from '@/core/sliceReducer';

/** 1 when a step of the wizard is complete. */
type StepStatus = 0 | 1;

interface CompanyState {
  companyId: string;
  addAccountArr: object[];
  addCompanyInfo: object;
  addCompanyRelevant: object[];
  addCertificateInfo: object;
  info_NextBtnStatus: StepStatus;
  person_NextBtnStatus: StepStatus;
  account_NextBtnStatus: StepStatus;
  commit_NextBtnStatus: StepStatus;
}

type Writes<Type extends string, Field extends keyof CompanyState> = { type: Type } & Pick<CompanyState, Field>;

type CompanyAction =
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
