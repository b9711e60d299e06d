import type { actionTypes as types } from '@/core/actionTypes';
import { sliceReducer } from '@/core/sliceReducer';

/** 1 when a step of the wizard is complete. */
type StepStatus = 0 | 1;

export interface CompanyState {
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
  COMPANY_UPDATE_ID: (_, { companyId }) => ({ companyId }),
  COMPANY_UPDATE_ACCOUNTDATA: (_, { addAccountArr }) => ({ addAccountArr }),
  COMPANY_UPDATE_INFO: (_, { addCompanyInfo }) => ({ addCompanyInfo }),
  COMPANY_UPDATE_RELEVANT: (_, { addCompanyRelevant }) => ({ addCompanyRelevant }),
  COMPANY_UPDATE_CERTIFICATEINFO: (_, { addCertificateInfo }) => ({ addCertificateInfo }),
  COMPANY_UPDATE_INFO_NEXTBTNSTATUS: (_, { info_NextBtnStatus }) => ({ info_NextBtnStatus }),
  COMPANY_UPDATE_PERSON_NEXTBTNSTATUS: (_, { person_NextBtnStatus }) => ({ person_NextBtnStatus }),
  COMPANY_UPDATE_ACCOUNT_NEXTBTNSTATUS: (_, { account_NextBtnStatus }) => ({ account_NextBtnStatus }),
  COMPANY_UPDATE_COMMIT_NEXTBTNSTATUS: (_, { commit_NextBtnStatus }) => ({ commit_NextBtnStatus }),
  COMPANY_RESET_DATA: 'initial',
});
