/*
 * Hosts the first step of the registration and owns the lifetime of the shared draft: it may fill
 * it from a stored company on mount and resets it on unmount. CompanyInformation draws the fields
 * and reports changes, which are merged into addCompanyInfo here. Leaving with something entered
 * asks first; going on checks phone and identity number and then opens the accounts step.
 */
import { useEffect, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { useHeldOpen } from '@/core/hooks/useHeldOpen';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { Validators } from '@/core/Validators';
import { useBackKey } from '@/device/useBackKey';
import type { StoredCompany } from '@/services/companyRegistrationService';
import { companyActions } from '@/store/actions/companyActions';
import { holdsAnything, isBlankPerson } from '@/store/actions/companyDraft';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { RegistrationPage } from '../parts/RegistrationPage';
import { CompanyInformation } from './CompanyInformation';

interface Params {
  /** One that was sent back and is corrected. */
  companyDetails?: StoredCompany;
}

/** The first step of a company's registration. What all steps enter lives as long as this screen. */
export default function AddCompanyInfo({ params: { companyDetails } }: ScreenProps<Params>) {
  const dispatch = useAppDispatch();
  const company = useAppSelector((state) => state.company);
  const { addCompanyInfo, info_NextBtnStatus } = company;
  const { closeScreen } = useScreen();
  const [isAsking, setAsking] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the form begins with
  useEffect(() => {
    // Without an id there is nothing to correct and the draft is left as it stands.
    if (companyDetails?.id) void dispatch(companyActions.dealwithEditCompanyInfo(companyDetails));
    // Clears the entries of all steps, not just this one, so the later steps rely on this screen
    // staying mounted beneath them.
    return () => void dispatch(companyActions.resetCompanyData());
  }, []);
  useHeldOpen(holdsAnything(company));
  useBackKey(() => {
    setAsking(true);
    // True marks the key press as handled, as is usual in React Native; the screen then closes
    // only through the question's confirm button.
    return true;
  });

  const goOn = () => {
    const { legalPersonPhone, certificateCode = '' } = addCompanyInfo;
    if (!Validators.checkout_mobliePhone(legalPersonPhone)) return void Toast.show('请输入正确的联系电话');
    // The field takes at most 18 characters, so a typed number passes with exactly 18: 17 are
    // refused. An untouched field is undefined and counts as ''.
    if (certificateCode.length < 18) return void Toast.show('请输入正确的身份证号');
    NavigationService.goPage({}, 'AddCompanyAccountInfo');
  };

  // personCount leaves blank persons out because the persons step puts one blank entry into the
  // list as soon as it is opened; counting it would show 1 with nobody entered.
  return (
    <RegistrationPage
      step={0}
      backClick={() => (holdsAnything(company) ? setAsking(true) : closeScreen())}
      mainButton={{ text: '下一步', onPress: goOn, disabled: !info_NextBtnStatus }}
    >
      <CompanyInformation
        info={addCompanyInfo}
        personCount={company.addCompanyRelevant.filter((person) => !isBlankPerson(person)).length}
        onChange={(part) => void dispatch(companyActions.updateCompanyInfo({ ...addCompanyInfo, ...part }))}
      />
      <ConfirmModal
        modalVisible={isAsking}
        type="confirm"
        content="退出后已填写的内容不会保存，确认退出吗？"
        onClose={() => setAsking(false)}
        rightBtnClick={closeScreen}
      />
    </RegistrationPage>
  );
}
