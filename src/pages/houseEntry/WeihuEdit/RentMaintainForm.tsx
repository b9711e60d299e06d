/*
 * Edits the maintenance record of a house to let. The codes and texts of the record are turned
 * into form values once, each row changes them through change, and save runs the checks before the
 * whole form is sent under the house's id. Furniture and appliances are chosen on a page of their
 * own, which answers through a callback; the two dates come from pickers that are awaited.
 */
import dayjs from 'dayjs';
import { ChoiceRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { NavigationService } from '@/core/NavigationService';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import { codesOf } from '@/core/utils/labels';
import type { KeyMaintenanceRecord } from '@/services/houseEntryRecords';
import { houseApi } from '@/services/houseService';
import { CodeRow } from '../parts/CodeRow';
import { useMoveInDate } from '../parts/useMoveInDate';
import { useMaintainForm } from './useMaintainForm';

interface Props {
  id: string;
  weihuData: KeyMaintenanceRecord;
}

/**
 * Two rows with the same behaviour: field names both the form value and its list in MULSELECTLIST,
 * while type is what the selection page is told. The "as const" keeps the field names literal, so
 * that they can index the form and the dictionary.
 */
const furnishings = [
  { field: 'furnitures', title: '家具', type: 'furniture' },
  { field: 'appliances', title: '家电', type: 'appliance' },
] as const;

/**
 * How many years back the decoration year may lie, counted from the current one.
 */
const YEARS = 40;

export function RentMaintainForm({ id, weihuData }: Props) {
  const { pickDate } = usePickers();
  const pickMoveInDate = useMoveInDate();
  const { form, change, leave, question, save } = useMaintainForm({
    id,
    // The furnishing codes become numbers because the rows look them up with includes, which
    // compares strictly: '3' would not match the key 3. Missing dates become empty text, whereas
    // missing codes stay as they are for the checks to find.
    opened: () => ({
      furnitures: codesOf(weihuData.furnitures).map(Number),
      appliances: codesOf(weihuData.appliances).map(Number),
      decorationState: weihuData.decorationState,
      decorationTime: String(weihuData.decorationTime ?? ''),
      rentPeriod: weihuData.rentPeriod,
      payment: weihuData.payment,
      rentTime: weihuData.rentTime ?? '',
      inspectType: weihuData.inspectType,
    }),
    // Each pair holds a condition that is true when the answer is missing, and the message for it.
    // Codes are compared with undefined instead of being tested for truth, since 0 would otherwise
    // count as unanswered. The decoration state may also be null, which is first turned into
    // undefined.
    checks: (filled) => [
      [!filled.furnitures.length, '请选择家具'],
      [!filled.appliances.length, '请选择家电'],
      [(filled.decorationState ?? undefined) === undefined, '请选择装修情况'],
      [!filled.decorationTime, '请选择装修年份'],
      [filled.rentPeriod === undefined, '请选择租期要求'],
      [filled.payment === undefined, '请选择付款方式'],
      [!filled.rentTime, '请选择入住日期'],
      [filled.inspectType === undefined, '请选择可看时间'],
    ],
    send: (filled) => houseApi.saveRentHouseMaintainInfo({ ...filled, houseId: id }),
  });

  // Opens the selection page with the present choice ticked; nothing in the form changes until the
  // callback runs.
  const chooseFurnishing = ({ field, title, type }: (typeof furnishings)[number]) =>
    NavigationService.goPage(
      {
        title,
        data: MULSELECTLIST[field],
        defaultValue: form[field],
        Type: type,
        // The chosen entries replace the former list as a whole, and their keys become numbers
        // again to match the form. Choosing keys 1 and 4 of the furniture leaves furnitures as [1,
        // 4].
        morecallBack: (chosen) => change({ [field]: chosen.map(({ key }) => Number(key)) }),
      },
      'SelectMoreView',
    );
  const chooseYear = async () => {
    // Only the start is given, as text: in the year 2030 it is '1990', 40 years before.
    const range = { from: String(dayjs().year() - YEARS), unit: 'year' } as const;
    const decorationTime = await pickDate({ title: '装修年份', value: form.decorationTime, ...range });
    // Without a picked year the old one stays.
    if (decorationTime) change({ decorationTime });
  };
  const chooseMoveIn = async () => {
    // The date already held is passed in as the starting value, and as with the year, an empty
    // answer changes nothing.
    const rentTime = await pickMoveInDate(form.rentTime);
    if (rentTime) change({ rentTime });
  };

  return (
    <Page title="重点维护信息" backClick={leave} scroll mainButton={{ text: '保存', onPress: save }}>
      <FormCard>
        {furnishings.map((furnishing) => (
          <ChoiceRow
            key={furnishing.field}
            title={furnishing.title}
            required
            value={MULSELECTLIST[furnishing.field]
              .filter(({ key }) => form[furnishing.field].includes(key))
              .map(({ value }) => value)
              .join(',')}
            onPress={() => chooseFurnishing(furnishing)}
          />
        ))}
        <CodeRow
          title="装修情况"
          field="decorationState"
          code={form.decorationState}
          onPick={(decorationState) => change({ decorationState })}
        />
        <ChoiceRow title="装修年份" required value={form.decorationTime} onPress={chooseYear} />
        <CodeRow
          title="租期要求"
          field="rentPeriod"
          code={form.rentPeriod}
          onPick={(rentPeriod) => change({ rentPeriod: rentPeriod ?? undefined })}
        />
        <CodeRow title="付款方式" field="payment" code={form.payment} onPick={(payment) => change({ payment })} />
        <ChoiceRow title="可入住时间" required isDate value={form.rentTime} onPress={chooseMoveIn} />
        <CodeRow
          title="可看时间"
          field="inspectType"
          code={form.inspectType}
          onPick={(inspectType) => change({ inspectType })}
        />
      </FormCard>
      <ConfirmModal {...question} />
    </Page>
  );
}
