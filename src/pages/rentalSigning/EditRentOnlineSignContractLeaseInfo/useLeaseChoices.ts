/*
 * Lets the user choose the lease terms that are picked rather than typed, and turns stored choices
 * into the text of a row. `choose` sends a field to a picker or to another page by its kind, and
 * the result goes back through `changeValues` or `changeBase`, so the draft stays with the caller.
 * A dismissed picker changes nothing. What `chosenText` reads has to match the form in which the
 * pickers store it.
 */
import dayjs from 'dayjs';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { leaseDictionaries } from '@/core/leaseDictionaries';
import { NavigationService } from '@/core/NavigationService';
import { isSameId } from '@/core/utils/isSameId';
import { whileLoading } from '@/core/whileLoading';
import { rentOnlineSignApi } from '@/services/onlineSignService';
import type { RentDraft } from '../parts/rentDraft';
import type { LeaseField, PickedField } from './leaseFields';

const { rentPayTypeArr, expenseBearingItems } = leaseDictionaries;

export type CountKey = 'c4_4' | 'c4_5';

/** Usual in a lease: one month is held, three are paid at a time. */
const likelyCounts: Record<CountKey, number> = { c4_4: 1, c4_5: 3 };
/**
 * Runs from 1 to 100, so a picked index of 0 stands for 1.
 */
const counts = Array.from({ length: 100 }, (_, index) => index + 1);

/**
 * Month and day are padded to two digits, which lets stored dates be compared as plain strings.
 */
const stored = (day: string) => dayjs(day).format('YYYY年MM月DD日');

/** What a row shows of a choice. */
export function chosenText(name: LeaseField, kind: PickedField['kind'], { value, contractBase }: RentDraft) {
  const held = String(value[name] ?? '');
  switch (kind) {
    case 'district':
      return String(contractBase.baseInfo.area ?? '');
    case 'payType':
      return rentPayTypeArr.find((type) => String(type.value) === held)?.text;
    case 'items': {
      // Split before comparing, so that a held "10" does not also match the key "1". The names
      // come out in the order of the dictionary, not in that of the keys.
      const keys = held.split(',');
      return expenseBearingItems
        .filter(({ key }) => keys.includes(key))
        .map((item) => item.name)
        .join(',');
    }
    case 'term':
      // With one date still missing the other stands alone, without the dash.
      return [value.c3_1_1, value.c3_1_2].filter(Boolean).join(' - ');
    default:
      return held;
  }
}

interface Changes {
  changeValues: (values: RentDraft['value']) => void;
  changeBase: (baseInfo: RentDraft['contractBase']['baseInfo']) => void;
}

/** The wheels and lists that the terms of a lease are chosen from. */
export function useLeaseChoices(draft: RentDraft | undefined, { changeValues, changeBase }: Changes) {
  const { isOnTop } = useScreen();
  const { pick, pickDate } = usePickers();
  const cityCode = draft?.type ?? '';
  const districts = useLoad(() => rentOnlineSignApi.getCityId(cityCode), [cityCode], { isWaiting: !draft });
  const { value = {}, contractBase } = draft ?? {};

  const openSelectAreaSheet = async (kind: PickedField['kind'], title = '') => {
    const load = () => whileLoading(rentOnlineSignApi.getCityId(cityCode)).catch(() => undefined);
    // If the districts are not there yet, the tap asks for them again. A failure gives undefined,
    // and then no picker opens.
    const list = districts.data ?? (await load());
    // The user may have left while the list was loading, and a picker must not open over another
    // screen.
    if (!list || !isOnTop()) return;
    const isAddress = kind === 'addressDistrict';
    const [own, other] = [String(value.c1_1_1 ?? ''), String(contractBase?.baseInfo.area ?? '')];
    // Each district starts from its own value and borrows the other one while it is empty, since
    // the two are often the same.
    const selected = isAddress ? own || other : other || own;
    const choice = await pick({ title, data: list.map(({ area }) => area), selected: [selected] });
    const district = choice && list[choice.indexes[0]];
    if (!district) return;
    // The address keeps only the name of its district, while the base info takes name and id
    // together so that they can't drift apart.
    if (isAddress) changeValues({ c1_1_1: district.area });
    else changeBase({ area: district.area, areaId: district.id });
  };

  const openSelectLeaseDateSheet = async () => {
    const year = dayjs().year();
    // In 2026 the wheels run from 2025 to 2047.
    const [from, to] = [String(year - 1), String(year + 21)];
    const start = await pickDate({ title: '起租日期', value: String(value.c3_1_1 ?? ''), from, to });
    if (!start) return;
    // Stored before the end is asked for, so the start stays even if the second picker is
    // dismissed.
    changeValues({ c3_1_1: stored(start) });
    // A lease includes its last day: one from 2026-05-15 ends on 2027-05-14.
    const aYearLater = dayjs(start).add(1, 'year').subtract(1, 'day').format('YYYY-MM-DD');
    const held = String(value.c3_1_2 ?? '');
    // An end that is not before the new start is offered again. An earlier or empty one sorts
    // below it as a string and gives way to the full year.
    const likely = held >= stored(start) ? held : aYearLater;
    const end = await pickDate({ title: '租赁截止日期', value: likely, from: start, to });
    if (end) changeValues({ c3_1_2: stored(end) });
  };

  const openSelectPayTypeSheet = async (name: LeaseField, title?: string) => {
    const data = rentPayTypeArr.map(({ text }) => text);
    const held = rentPayTypeArr.find((type) => isSameId(type.value, String(value[name])))?.text;
    const choice = await pick({ title, data, selected: [held ?? ''] });
    // Stored as a string, which `chosenText` allows for by comparing strings.
    if (choice) changeValues({ [name]: String(rentPayTypeArr[choice.indexes[0]].value) });
  };

  return {
    choose(name: LeaseField, { kind, title, label }: PickedField) {
      if (kind === 'term') return openSelectLeaseDateSheet();
      if (kind === 'payType') return openSelectPayTypeSheet(name, title);
      // Both kinds of district end up here, and `openSelectAreaSheet` tells them apart.
      if (kind !== 'items') return openSelectAreaSheet(kind, title);
      NavigationService.goPage(
        {
          title: label,
          listData: expenseBearingItems,
          value: String(value[name] ?? ''),
          callBack: (keys: string) => changeValues({ [name]: keys }),
        },
        'SelectExpenseBearingItems',
      );
    },

    async openSelectDepositTypeSheet(key: CountKey, title?: string) {
      // With `||` a count of 0 or an empty string also starts at the likely one. `Number` is
      // needed because the list holds numbers.
      const choice = await pick({ title, data: counts, selected: [Number(value[key] || likelyCounts[key])] });
      if (choice) changeValues({ [key]: counts[choice.indexes[0]] });
    },
  };
}
