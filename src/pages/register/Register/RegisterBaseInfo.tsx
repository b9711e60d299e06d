/*
 * Asks for the city, for a talent also the brand, and for the store's registration code. The city
 * comes first, since brand and store are looked up by its region; a new city therefore clears
 * both. Going on turns the code into store details, which the next step shows. The entries live in
 * the wizard's form, and only the wish to open the city wheel is kept here.
 */
import { useEffect, useRef } from 'react';
import { Toast } from '@/component/PQComponent';
import { ChoiceRow, InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { NavigationService } from '@/core/NavigationService';
import { type RegisterBrand, type RegisterCity, registerApi } from '@/services/registerService';
import { storeDetailsOf } from './heldApplication';
import { type Frame, RegisterFrame } from './RegisterFrame';
import type { ChangeField, RegisterForm, StoreDetails } from './useRegisterForm';

interface Props extends Pick<RegisterForm, 'role' | 'sageDetails'> {
  frame: Frame;
  cityList: RegisterCity[];
  reloadCities: () => void;
  /** The short code of the chosen city. */
  region?: string;
  onChangeField: ChangeField;
  onChangeStoreDetails: (store: StoreDetails | undefined) => void;
  onPrePage: () => void;
  onNextPage: () => void;
  run: (routine: () => Promise<unknown>) => Promise<void>;
}

export function RegisterBaseInfo({ frame, role, cityList, region, sageDetails, onChangeField, ...wizard }: Props) {
  const { pick } = usePickers();
  const { cityName, invitationCode } = sageDetails;
  const isAgent = role === 'agent';
  // An agent needs city and code; a talent can go on with the city alone.
  const isComplete = Boolean(cityName.trim() && (!isAgent || invitationCode.trim()));

  // Also the callback of the brand screen. Called without a brand it empties both fields, so id
  // and name stay in step.
  const changeBrand = (brand?: RegisterBrand) => {
    onChangeField('sageDetails', 'brandId', brand?.id ?? '');
    onChangeField('sageDetails', 'brandName', brand?.name ?? '');
  };

  // Remembers a tap made while the list was empty. As a ref it outlasts renders without causing
  // one.
  const isCityWanted = useRef(false);

  const chooseCity = async () => {
    // Set anew on each call: true sends for the list and waits, false stops the effect below from
    // opening the wheel again.
    isCityWanted.current = !cityList.length;
    if (isCityWanted.current) return wizard.reloadCities();
    const names = cityList.map((city) => city.cityName);
    const choice = await pick({ title: '选择城市', data: names, selected: [cityName] });
    // The wheel answers with places, so the first index leads back to the name. Without a choice
    // this stays falsy and nothing changes.
    const chosen = choice && names[choice.indexes[0]];
    // Picking the same city again must not clear the brand.
    if (!chosen || chosen === cityName) return;
    onChangeField('sageDetails', 'cityName', chosen);
    // Brand and store belong to the city before.
    changeBrand();
    wizard.onChangeStoreDetails(undefined);
  };

  // A tap before the list was there opens the wheel once it is.
  useEffect(() => {
    // Runs after each render, as it has no dependency list. chooseCity clears the flag before it
    // waits for the wheel, so later renders do not open a second one.
    if (isCityWanted.current && cityList.length) chooseCity();
  });

  const chooseBrand = () => {
    // The brand screen needs the region, which is found only once a city of the loaded list is
    // chosen.
    if (!cityName || !region) return void Toast.show('请选择城市');
    NavigationService.goPage({ region, defaultBrand: sageDetails.brandId, goBack: changeBrand }, 'RegisterSelectBrand');
  };

  const nextPage = async () => {
    try {
      // Without a code the store is set to undefined, which drops one found on an earlier pass. If
      // the lookup throws, neither the store nor the page changes.
      wizard.onChangeStoreDetails(invitationCode ? await queryStoreInfo(invitationCode, region) : undefined);
      wizard.onNextPage();
    } catch {
      Toast.show('该城市暂不支持注册');
    }
  };

  return (
    <RegisterFrame
      frame={frame}
      onPrePage={wizard.onPrePage}
      mainButton={{ text: '下一步', disabled: !isComplete, onPress: () => wizard.run(nextPage) }}
    >
      <FormCard title="注册信息">
        <ChoiceRow title="城市" required value={cityName} onPress={chooseCity} />
        {!isAgent && <ChoiceRow title="品牌" value={sageDetails.brandName} onPress={chooseBrand} />}
        <InputRow
          title="门店注册码"
          required={isAgent}
          value={invitationCode}
          placeholder="请输入门店注册码"
          maxLength={6}
          autoCapitalize="characters"
          autoCorrect={false}
          onChangeText={(text) => onChangeField('sageDetails', 'invitationCode', text)}
          border={false}
        />
      </FormCard>
    </RegisterFrame>
  );
}

/**
 * Passes the region on twice: to the request, and to storeDetailsOf along with the reply.
 */
async function queryStoreInfo(code: string, region = '') {
  return storeDetailsOf(await registerApi.QueryStoreInfoAccordinToInvitationCode(code, region, true), region);
}
