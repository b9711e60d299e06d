/*
 * Edits the list of persons in the company slice, where each row's change yields a new list that
 * is dispatched whole. Going on checks all persons, drops the blank ones and opens the accounts
 * step.
 */
import { useEffect } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { NavigationService } from '@/core/NavigationService';
import { companyActions } from '@/store/actions/companyActions';
import { blankPerson, isBlankPerson } from '@/store/actions/companyDraft';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import type { CompanyRelatedPerson } from '@/store/slices/companyReducer';
import { AddEntryRow } from '../parts/FurtherEntries';
import { RegistrationPage } from '../parts/RegistrationPage';
import { CompanyPersonItem } from './CompanyPersonItem';
import { faultOf } from './faultOf';

/** Who stands for the company beside its legal person; a step that may be left out. */
export default function AddCompanyRelevant() {
  const dispatch = useAppDispatch();
  const { addCompanyRelevant: persons, person_NextBtnStatus } = useAppSelector((state) => state.company);
  const change = (list: CompanyRelatedPerson[]) => void dispatch(companyActions.updateCompanyRelevant(list));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the form begins with one, once
  useEffect(() => {
    // Gives an empty list one row to type in. The entry counts as blank until something is
    // entered, so it neither shows in the first step's count nor survives beside real entries.
    if (!persons.length) change([blankPerson]);
  }, []);

  const goOn = () => {
    // With several faults the last one in the list is reported: faults at persons 0 and 2 show
    // that of person 2. Nothing is dropped or opened until no fault is left.
    const fault = persons.map(faultOf).findLast(Boolean);
    if (fault) return void Toast.show(fault);
    const entered = persons.filter((person) => !isBlankPerson(person));
    // Of an entered, a blank and another entered person two remain. If all are blank, a single
    // blank one is kept, so that the step still has a row when the user returns.
    change(entered.length ? entered : [blankPerson]);
    NavigationService.goPage({}, 'AddCompanyAccountInfo');
  };

  return (
    <RegistrationPage
      step={1}
      hasBackButton
      mainButton={{ text: '下一步', onPress: goOn, disabled: !person_NextBtnStatus }}
    >
      {persons.map((person, index) => (
        <CompanyPersonItem
          key={index}
          personnelInfo={person}
          currentIndex={index}
          isShowDelete={index > 0}
          contentListArrFunc={(changed) => change(persons.with(index, changed))}
          deleteItemFunc={(position) => change(persons.filter((_, place) => place !== position))}
        />
      ))}
      <AddEntryRow text="增加其他人员" count={persons.length} onPress={() => change([...persons, blankPerson])} />
    </RegistrationPage>
  );
}
