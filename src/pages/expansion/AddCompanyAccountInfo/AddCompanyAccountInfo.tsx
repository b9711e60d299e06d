/*
 * Edits the list of accounts in the company slice of the store; the page has no copy of its own.
 * Each row reports a changed account, a deletion or a new default, and the page builds a new list
 * from that and dispatches it whole. The store's account_NextBtnStatus decides whether the user
 * may go on.
 */
import { useEffect } from 'react';
import { NavigationService } from '@/core/NavigationService';
import type { CompanyAccount } from '@/services/expansionService';
import { companyActions } from '@/store/actions/companyActions';
import { blankAccount, withFlag } from '@/store/actions/companyDraft';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { AddEntryRow } from '../parts/FurtherEntries';
import { RegistrationPage } from '../parts/RegistrationPage';
import { CompanyAccountItem } from './CompanyAccountItem';

/** The second step of a company's registration: where it is paid. */
export default function AddCompanyAccountInfo() {
  const dispatch = useAppDispatch();
  const { addAccountArr: accounts, account_NextBtnStatus } = useAppSelector((state) => state.company);
  // Takes the complete list, built from the one of this render. Two calls in one event would both
  // start from the same list and the later would undo the earlier, so put such edits into one
  // call.
  const change = (list: CompanyAccount[]) => void dispatch(companyActions.updateCompanyAccount(list));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the form begins with one, once
  useEffect(() => {
    // Coming back to this step finds the earlier accounts in the store and leaves them. The first
    // row has no delete button, so the list cannot be emptied from here.
    if (!accounts.length) change([blankAccount]);
  }, []);

  return (
    <RegistrationPage
      step={1}
      hasBackButton
      mainButton={{
        text: '下一步',
        onPress: () => NavigationService.goPage({}, 'AddCompanyCertificates'),
        disabled: !account_NextBtnStatus,
      }}
    >
      {accounts.map((account, index) => (
        <CompanyAccountItem
          key={index}
          accountInfo={account}
          currentIndex={index}
          isShowDelete={index > 0}
          contentListArrFunc={(changed) => change(accounts.with(index, changed))}
          chooseItemClickFunc={(value, field) => change(withFlag(accounts, index, field, value))}
          deleteItemFunc={(position) => change(accounts.filter((_, place) => place !== position))}
        />
      ))}
      <AddEntryRow text="增加其他账户" count={accounts.length} onPress={() => change([...accounts, blankAccount])} />
    </RegistrationPage>
  );
}
