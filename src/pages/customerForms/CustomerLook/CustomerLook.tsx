/*
 * Lets an agent add a take-look or change a stored one. The page first asks whether the take-look
 * needs a located photo, then hands that answer to the form. All answers live in one form state,
 * which the pickers, the house selection page and the photo page change through callbacks. Saving
 * checks that state for gaps, turns it into the request and sends it to one of four services,
 * chosen by whether it is new and whether a linkage partner is involved.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { useSendOnce } from '@/component/shared/customers/useSendOnce';
import { FormAnswerRow } from '@/component/shared/forms/FormAnswerRow';
import { FormCard } from '@/component/shared/forms/FormCard';
import { FormInputRow } from '@/component/shared/forms/FormInputRow';
import { FormSelectRow } from '@/component/shared/forms/FormSelectRow';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { LoadedPage } from '@/component/shared/page/LoadedPage';
import { Page } from '@/component/shared/page/Page';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { AppStorage } from '@/core/AppStorage';
import { DateUtils } from '@/core/DateUtils';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { isSameId } from '@/core/utils/isSameId';
import type { TakeLookRecord } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';
import { ShownHouses } from './ShownHouses';
import {
  daysOf,
  emptyForm,
  missingIn,
  presentHalfHour,
  storedForm,
  type TakeLookForm,
  takeLookInput,
  withHouses,
} from './takeLookForm';
import { useSpotPhoto } from './useSpotPhoto';

interface Params {
  /** The customer. */
  id: string;
  /** Whether he looks for a home to buy, to rent. */
  isTradeDetail: boolean;
  isRentDetail: boolean;
  /** A linkage partner has brought him. */
  ifQYLD: boolean;
  /** Adds a take-look; else `lookData` is changed. */
  edit: boolean;
  lookData?: TakeLookRecord;
  /**
   * Sent as the id when a stored take-look is changed; adding sends the customer's id as `cid`
   * instead.
   */
  lookId?: string;
  /** Called when it was saved. */
  callBack?: () => void;
}

/** Records which houses a customer was shown. */
export default function CustomerLook({ params }: ScreenProps<Params>) {
  // A true answer makes the photo compulsory and limits the take-look to one house, see missingIn.
  const isLocated = useLoad(async () => Boolean(await customerApi.getCustomerConfigLocation()), []);
  return (
    <LoadedPage title="录带看" load={isLocated} skeleton="noImgdetails">
      {(asked) => <Form {...params} isLocated={asked} />}
    </LoadedPage>
  );
}

const KINDS = [
  { type: 0, name: '二手' },
  { type: 1, name: '租赁' },
];

/**
 * The position in `wanted` equals the type: 0 for sale, 1 for rent. With only isRentDetail set,
 * just type 1 is left, but a stored look of type 0 brings its own kind back so that it can still
 * be shown as chosen. With neither flag both kinds are offered, so the result is never empty and
 * `kinds[0]` can be relied on.
 */
function kindsOf({ isTradeDetail, isRentDetail, lookData }: Params) {
  const wanted = [isTradeDetail, isRentDetail];
  const isAny = !wanted.some(Boolean);
  return KINDS.filter(({ type }) => isAny || wanted[type] || type === lookData?.takeLookType);
}

function Form({ isLocated, ...params }: Params & { isLocated: boolean }) {
  const { id, ifQYLD, edit, lookData, lookId, callBack } = params;
  const stored = edit ? undefined : lookData;
  const kinds = kindsOf(params);
  // Worked out once per mount, so the days on offer do not shift under a chosen one when the form
  // stays open past midnight.
  const [days] = useState(() => daysOf(stored));
  const [form, setForm] = useState(() => (stored ? storedForm(stored) : emptyForm(kinds[0].type)));
  // Merges into the state held at that moment, not the one of the render that made the callback.
  // Pickers and the photo page answer late, and would otherwise undo what was changed in between.
  const change = (changed: Partial<TakeLookForm>) => setForm((held) => ({ ...held, ...changed }));

  const { pick } = usePickers();
  const takePhoto = useSpotPhoto(isLocated, (photo) => change({ photo }));
  const { leave, saved, question } = useFormLeaving(form);
  const sendOnce = useSendOnce(() => {
    saved();
    callBack?.();
  }, 2000);

  // Houses are selected per kind, so another kind empties them together with their photo. Choosing
  // the present kind again keeps both.
  const changeKind = (takeLookType: number) => {
    if (takeLookType !== form.takeLookType) change({ takeLookType, shown: [], photo: undefined });
  };
  const pickTime = async (field: 'startTime' | 'endTime') => {
    // The wheel starts at the time already chosen, or at the half hour nearest the present within
    // this hour. Without a choice the field stays as it is.
    const choice = await pick({ data: DateUtils.getDaySETimeList(), selected: [form[field] || presentHalfHour()] });
    if (choice) change({ [field]: String(choice.values[0]) });
  };
  const pickCompanion = async () => {
    const agents = await customerApi.getAgentUserList(AppStorage.get('StoreId') ?? '');
    // The agent himself is left out of those who can accompany him.
    const colleagues = (agents ?? []).filter((agent) => !isSameId(agent.id, AppStorage.get('Id')));
    if (!colleagues.length) return void Toast.show('暂无可选同事');
    const choice = await pick({
      data: colleagues.map(({ name }) => name),
      selected: [form.seePeople],
      canReset: true,
    });
    if (!choice) return;
    // The picker gets names only, so the index decides, which also tells two colleagues of the
    // same name apart. An index that finds nobody, as after a reset, empties name and id together.
    const companion = colleagues[choice.indexes[0]];
    change({ seePeople: companion?.name ?? '', seePeopleId: companion?.id ?? '' });
  };
  const pickHouses = () =>
    NavigationService.goPage(
      {
        businessType: form.takeLookType,
        seeHoush: form.shown.map(({ house }) => house),
        isOpenCustomerLocation: isLocated,
        // Merges with the form as it is when the houses come back. withHouses also drops the
        // photo, so it has to be taken again after each selection.
        seeHouseCallBack: (houses) => setForm((held) => withHouses(held, houses)),
      },
      'TakeLookHouseSelect',
    );

  const save = async () => {
    // Nothing is sent while something is missing; the user sees the first gap only.
    const missing = missingIn(form, isLocated);
    if (missing) return void Toast.show(missing);
    // `customType` is added for linkage customers only; for others the key is absent altogether.
    const look = { ...takeLookInput(form), ...(ifQYLD && { customType: 1 as const }) };
    if (edit) {
      const add = ifQYLD ? customerApi.addLookFollowUpQYLD : customerApi.addLookFollowUp;
      await sendOnce(() => add({ ...look, cid: id }, true), '保存成功');
    } else {
      const update = ifQYLD ? customerApi.updateLookFollowUpQYLD : customerApi.updateLookFollowUp;
      await sendOnce(() => update({ ...look, id: lookId }, true), '修改成功');
    }
  };

  return (
    <Page
      title={edit ? '录带看' : '修改带看'}
      backClick={leave}
      scroll
      mainButton={{ text: '保存', onPress: () => save().catch(() => {}) }}
    >
      <FormCard>
        {kinds.length > 1 && (
          <FormAnswerRow
            title="带看类型"
            required
            answers={kinds.map(({ name }) => name)}
            chosen={kinds.findIndex(({ type }) => type === form.takeLookType)}
            onChoose={(position) => changeKind(kinds[position].type)}
          />
        )}
        <FormAnswerRow
          title="带看日期"
          required
          answers={days.map(({ name }) => name)}
          chosen={days.findIndex(({ day }) => day === form.day)}
          onChoose={(position) => change({ day: days[position].day })}
        />
        <FormSelectRow
          Title="开始时间"
          Require
          defultValue={form.startTime}
          showRightIcon
          Click={() => pickTime('startTime')}
        />
        <FormSelectRow
          Title="截止时间"
          Require
          defultValue={form.endTime}
          showRightIcon
          Click={() => pickTime('endTime')}
        />
        <FormSelectRow
          Title="陪看人"
          defultValue={form.seePeople}
          showRightIcon
          Click={() => pickCompanion().catch(() => {})}
        />
      </FormCard>
      <FormCard>
        <FormInputRow
          Title="带看总结"
          Require
          Type="TextArea"
          placeholder="请输入带看总结"
          maxLength={200}
          defaultValue={form.conclusion}
          onChange={(conclusion) => change({ conclusion })}
        />
      </FormCard>
      <FormCard>
        <FormSelectRow Title="带看房源" Require placeholder="选择房源" showRightIcon Click={pickHouses} />
        <ShownHouses
          shown={form.shown}
          isForSale={form.takeLookType === 0}
          onChange={(shown) => change({ shown })}
          onTakePhoto={isLocated ? takePhoto : undefined}
          photo={form.photo}
        />
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}
