/*
 * Builds the store actions for registering a company: the draft is written to the store step by
 * step and handed in as a whole at the end. For the info, account and certificate steps a 0 or 1,
 * worked out by the checks in companyDraft, tells whether the step is complete. Editing a stored
 * company sets its id and then runs the same step actions with converted values. Handing in reads
 * that id to choose between correcting and adding, and a success ends with the reset.
 */
import { actionTypes } from '@/core/actionTypes';
import { surroundings } from '@/core/surroundings';
import { type CompanySubmission, companyApi, type StoredCompany } from '@/services/companyRegistrationService';
import type { CompanyAccount } from '@/services/expansionService';
import type { AsyncAction } from '../appStore';
import type {
  CompanyAction,
  CompanyCertificateDraft,
  CompanyInfoDraft,
  CompanyRelatedPerson,
} from '../slices/companyReducer';
import {
  accountsOf,
  areAccountsComplete,
  areCertificatesComplete,
  certificatesOf,
  infoOf,
  isInfoComplete,
  personsOf,
} from './companyDraft';

const statusOf = (isComplete: boolean) => (isComplete ? 1 : 0);

const updateCompanyInfo =
  (addCompanyInfo: CompanyInfoDraft): AsyncAction =>
  async (dispatch) => {
    dispatch<CompanyAction>({
      type: actionTypes.COMPANY_UPDATE_INFO_NEXTBTNSTATUS,
      info_NextBtnStatus: statusOf(isInfoComplete(addCompanyInfo)),
    });
    dispatch<CompanyAction>({ type: actionTypes.COMPANY_UPDATE_INFO, addCompanyInfo });
  };

/** Without a list everything stays as it is. */
const updateCompanyAccount =
  (addAccountArr?: CompanyAccount[]): AsyncAction =>
  async (dispatch) => {
    // An empty array is a list too and passes: the completeness check is true for it, so the
    // status becomes 1 and the empty list is dispatched.
    if (!addAccountArr) return;
    dispatch<CompanyAction>({
      type: actionTypes.COMPANY_UPDATE_ACCOUNT_NEXTBTNSTATUS,
      account_NextBtnStatus: statusOf(areAccountsComplete(addAccountArr)),
    });
    dispatch<CompanyAction>({ type: actionTypes.COMPANY_UPDATE_ACCOUNTDATA, addAccountArr });
  };

const updateCompanyRelevant =
  (addCompanyRelevant: CompanyRelatedPerson[]): AsyncAction =>
  async (dispatch) => {
    dispatch<CompanyAction>({ type: actionTypes.COMPANY_UPDATE_RELEVANT, addCompanyRelevant });
  };

const updateCompanyCertificateInfo =
  (addCertificateInfo: CompanyCertificateDraft): AsyncAction =>
  async (dispatch, getState) => {
    const commit_NextBtnStatus = statusOf(areCertificatesComplete(addCertificateInfo));
    // The status is dispatched only when it differs from the held one, while the draft below goes
    // out on every call.
    if (commit_NextBtnStatus !== getState().company.commit_NextBtnStatus) {
      dispatch<CompanyAction>({ type: actionTypes.COMPANY_UPDATE_COMMIT_NEXTBTNSTATUS, commit_NextBtnStatus });
    }
    dispatch<CompanyAction>({ type: actionTypes.COMPANY_UPDATE_CERTIFICATEINFO, addCertificateInfo });
  };

const resetCompanyData = (): AsyncAction => async (dispatch) => {
  dispatch<CompanyAction>({ type: actionTypes.COMPANY_RESET_DATA });
};

/** Lays out a company that was sent back, to be corrected. */
const dealwithEditCompanyInfo =
  (company: StoredCompany, onDone?: (company: StoredCompany) => void): AsyncAction =>
  async (dispatch) => {
    // commitCompany looks at this id: without it the corrected company would be added as a new
    // one.
    dispatch<CompanyAction>({ type: actionTypes.COMPANY_UPDATE_ID, companyId: company.id });
    await dispatch(updateCompanyInfo(infoOf(company)));
    await dispatch(updateCompanyRelevant(personsOf(company)));
    await dispatch(updateCompanyAccount(accountsOf(company)));
    await dispatch(updateCompanyCertificateInfo(certificatesOf(company)));
    onDone?.(company);
  };

/** Hands the company in, a new one or a corrected one. After a failure everything is still there. */
const commitCompany =
  (submission: CompanySubmission, onSuccess: () => void): AsyncAction =>
  async (dispatch, getState) => {
    const { companyId } = getState().company;
    const endLoading = surroundings.showLoading();
    try {
      await (companyId
        ? companyApi.postEditCompany({ ...submission, companyId })
        : companyApi.postAddCompany(submission));
    } catch {
      // Leaving here skips both onSuccess and the reset, so the draft and the id stay for another
      // attempt; the finally block still ends the loading display.
      return;
    } finally {
      endLoading();
    }
    // Runs before the reset, so the callback can still read the draft from the store.
    onSuccess();
    await dispatch(resetCompanyData());
  };

export const companyActions = {
  updateCompanyInfo,
  updateCompanyAccount,
  updateCompanyRelevant,
  updateCompanyCertificateInfo,
  resetCompanyData,
  dealwithEditCompanyInfo,
  commitCompany,
};
