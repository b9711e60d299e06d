/*
 * Runs the registration wizard: role, city and store, phone check, personal details, then the
 * completion screen. Register holds the page number and the form and mounts one step at a time, so
 * entries outlive the step that took them. Steps write through change or onChangeField and move on
 * through callbacks. An application can be sent from the last step, or straight from the phone
 * check when no further form is needed.
 */
import { useState } from 'react';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { useBusy } from '@/core/hooks/useBusy';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import { registerApi, registerCityApi } from '@/services/registerService';
import { RegisterAccountInfo } from './RegisterAccountInfo';
import { RegisterBaseInfo } from './RegisterBaseInfo';
import { RegisterIdentity } from './RegisterIdentity';
import { RegisterPersonalInfo } from './RegisterPersonalInfo';
import { useRegisterForm } from './useRegisterForm';

/**
 * Five labels for four pages, 0 to 3; the last label belongs to the RegisterComplete screen. Both
 * lists need the same length, as page indexes either.
 */
const STEPS = {
  sage: ['身份权限', '基础信息', '账号信息', '个人信息', '注册完成'],
  agent: ['身份权限', '基础信息', '门店信息', '个人信息', '注册完成'],
};

/** Applying for an account, as an agent or as a talent. The company checks the application. */
export default function Register() {
  const { closeScreen, isOnTop } = useScreen();
  const { form, read, change, onChangeField } = useRegisterForm();
  const { role, sageDetails, storeDetails, personalInformation } = form;
  const [page, setPage] = useState(0);
  const cities = useLoad(() => registerCityApi.getCityList(), []);
  const cityList = cities.data ?? [];
  // Undefined while the cities are loading or when none is chosen, so the steps have to cope
  // without it.
  const region = cityList.find(({ cityName }) => cityName === sageDetails.cityName)?.abbreviated;
  const [isBusy, run] = useBusy();

  // Does nothing while a routine runs, so that its result does not meet another step.
  const onPrePage = () => {
    if (!isBusy) setPage(page - 1);
  };
  // The steps with one before them to return to. From page 0 and page 3, leaving closes the screen
  // instead.
  const isBetween = page === 1 || page === 2;
  // Only the last step hands over its entries here; the earlier ones pass undefined.
  const { leave, question } = useFormLeaving(page === 3 ? personalInformation : undefined, {
    leaveForm: isBetween ? onPrePage : closeScreen,
  });
  const frame = { steps: STEPS[role], currentSteps: page, backClick: leave };

  const submitRegister = async () => {
    // Taken from read() and not from form: the phone check stores the record and calls this in the
    // same run, when the form of this render still lacks it.
    const { personalInformation: entries, sageDetails: chosen } = read();
    if (!entries) return;
    // These two fields belong to the form alone and are split off, so that they are not sent.
    const { isEditForm: _isEditForm, reason: _reason, ...application } = entries;
    try {
      if (role === 'agent') await registerApi.registerAgent(entries.region, application, true);
      else {
        // Only a talent's application carries a brand, which was chosen on page 1 and is not part
        // of the personal entries.
        const { brandId, brandName } = chosen;
        await registerApi.registerEnablingUser(entries.region, { ...application, brandId, brandName }, true);
      }
    } catch {
      // A failed request leaves the user on the same step with the entries kept, ready to send
      // again.
      return;
    }
    // The request may outlast the user's stay, so the screen is replaced only if it is still on
    // top.
    if (isOnTop()) NavigationService.replacePage({}, 'RegisterComplete');
  };

  return (
    <>
      {page === 0 && (
        <RegisterIdentity
          frame={frame}
          onPress={(chosen) => {
            change({ role: chosen });
            setPage(1);
          }}
        />
      )}
      {page === 1 && (
        <RegisterBaseInfo
          frame={frame}
          role={role}
          cityList={cityList}
          reloadCities={cities.reload}
          region={region}
          sageDetails={sageDetails}
          onChangeField={onChangeField}
          onChangeStoreDetails={(store) => change({ storeDetails: store })}
          onPrePage={onPrePage}
          onNextPage={() => setPage(2)}
          run={run}
        />
      )}
      {page === 2 && (
        <RegisterAccountInfo
          frame={frame}
          role={role}
          region={region}
          sageDetails={sageDetails}
          storeDetails={storeDetails}
          onChangeField={onChangeField}
          onChangePersonalInformation={(record) => change({ personalInformation: record })}
          onPrePage={onPrePage}
          onNextPage={() => setPage(3)}
          submitRegister={submitRegister}
          run={run}
        />
      )}
      {page === 3 && personalInformation && (
        <RegisterPersonalInfo
          frame={frame}
          personalInformation={personalInformation}
          onChangeField={onChangeField}
          submitRegister={submitRegister}
        />
      )}
      <ConfirmModal {...question} />
    </>
  );
}
