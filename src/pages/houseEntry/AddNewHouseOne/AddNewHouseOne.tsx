/*
 * Gathers owner, layout, price and, for a rent, the letting details of a house whose place is
 * settled, then posts it. One form object holds all the answers; the cards receive it and hand
 * back partial changes, which are merged in. Saving runs faultOf first, then inputOf joins the
 * form with the route params for addHouse. Only after that call succeeds are the lists told to
 * refresh, the root page opened and the toast shown.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { AnswerRow, ChoiceRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { BURIED_API } from '@/core/BURIED_API';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import type { DoorAddress } from '@/services/estateService';
import { houseApi } from '@/services/houseService';
import type { Clue } from '../AddNewHouse/AddNewHouse';
import { HomeCard, PeopleCards, PriceRows } from '../parts/BaseCards';
import { DecorationRow } from '../parts/DecorationRow';
import { ChosenPlace } from '../parts/PlaceCard';
import { useMoveInDate } from '../parts/useMoveInDate';
import { emptyForm, faultOf, inputOf, type NewHouseForm } from './newHouseForm';
import { RoomCard } from './RoomCard';

interface Params {
  tabIndex: number;
  selectIndexI: string;
  estateId: string;
  selectEstateI: string;
  detailInformation: DoorAddress;
  address: string;
  callCenter: Clue;
}

/** The second step to a new house: its owner, what it is like, what it costs. Then it is on the market. */
export default function AddNewHouseOne({ params }: ScreenProps<Params>) {
  const { selectIndexI, estateId, selectEstateI, address, callCenter } = params;
  // The kind is told by the word itself: '出售' is a sale, and any other text is handled as a rent.
  const isForSale = selectIndexI === '出售';
  // The clue fills in name and phone on the first render alone, so it does not overwrite what the
  // user types later.
  const [form, setForm] = useState(() => emptyForm(callCenter));
  const { leave, question } = useFormLeaving(form);
  const pickMoveInDate = useMoveInDate();
  // Merges into the state held at that moment, not into the form of this render. A change that
  // comes after an awaited picker therefore keeps the edits made meanwhile.
  const change = (changed: Partial<NewHouseForm>) => setForm((held) => ({ ...held, ...changed }));

  const chooseDate = async () => {
    const checkInTime = await pickMoveInDate(form.checkInTime);
    // An empty answer of the picker leaves the date as it was.
    if (checkInTime) change({ checkInTime });
  };
  const save = async () => {
    const fault = faultOf(form, isForSale);
    if (fault) return Toast.show(fault);
    try {
      await houseApi.addHouse(inputOf(form, isForSale, params), isForSale, true);
    } catch {
      // A failed save leaves the page open with its answers, and none of the steps below run.
      return;
    }
    events.emit('refreshAddHouseList', { selectIndex: isForSale ? 0 : 1 });
    events.emit('refreshHouseListListen', 'added');
    NavigationService.goPage(
      {},
      'RootPage',
      isForSale ? BURIED_API.PERLIST_ADDHOUSESJ : BURIED_API.RENTLIST_SJADDHOUSE,
    );
    Toast.show('添加成功');
  };

  // The answer row works with positions, the form with position plus one: '合租' is index 1, stored
  // as 2 and shown again as 2 - 1 = 1. The room card is mounted for a rent with rentalType 2. Its
  // answers live in this form, so a switch to '整租' and back keeps them.
  return (
    <Page title="新增房源" backClick={leave} scroll mainButton={{ text: '保存', onPress: save }}>
      <ChosenPlace kind={selectIndexI} estate={selectEstateI} address={address} />
      <PeopleCards form={form} onChange={change} isForSale={isForSale} />
      <HomeCard form={form} onChange={change} estateId={estateId} />
      <FormCard title={isForSale ? '出售信息' : '出租信息'}>
        {!isForSale && (
          <AnswerRow
            title="出租方式"
            required
            data={['整租', '合租']}
            value={form.rentalType - 1}
            onChange={(index) => change({ rentalType: index === 1 ? 2 : 1 })}
          />
        )}
        <PriceRows form={form} onChange={change} isForSale={isForSale} />
        {!isForSale && (
          <>
            <ChoiceRow title="入住日期" required isDate value={form.checkInTime} onPress={chooseDate} />
            <DecorationRow code={form.decorationkey} onChoose={(decorationkey) => change({ decorationkey })} />
          </>
        )}
      </FormCard>
      {!isForSale && form.rentalType === 2 && <RoomCard form={form} onChange={change} />}
      <ConfirmModal {...question} />
    </Page>
  );
}
