/*
 * Edits a copy of a house clue and, on saving, writes back what differs from the copy that was
 * opened. The rows hand their changes to `change`, which merges them into the state. `save` reads
 * the record anew and lays the changed fields over it, so fields that were left alone keep the
 * value the service has now.
 */
import { useState } from 'react';
import { ChoiceRow, InputRow, NoteRow, NUMBERS, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { LayoutRow } from '@/component/shared/forms/LayoutRow';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { NavigationService } from '@/core/NavigationService';
import { MULSELECTLIST } from '@/core/pickerDictionaries';
import { houseUsages } from '@/core/utils/houseTables';
import { codesOf } from '@/core/utils/labels';
import { callCenterClueService } from '@/services/callCenterClueService';
import type { HouseClue, HouseClueFacts } from '@/services/callCenterRecords';
import { ClueForm } from './ClueForm';

const texts = { maxLength: 50, placeholder: '请输入' };

/** Floors, areas and prices may come as numbers, which no field of a form shows. */
const withTexts = (clue: HouseClue) =>
  Object.fromEntries(
    Object.entries(clue).map(([key, value]) => [key, typeof value === 'number' ? String(value) : value]),
  ) as unknown as HouseClue;

/** The house of a clue. */
export function HouseClueForm({ clue: given }: { clue: HouseClue }) {
  // Made once, at the first render, and then the base that `save` compares with. It has to be the
  // converted copy: compared with `given`, an untouched floor of 5 would differ from its text '5'
  // and count as a change.
  const [known] = useState(() => withTexts(given));
  const [clue, setClue] = useState(known);
  const { pick } = usePickers();
  // Merges into the state held at that moment, since the pickers answer long after the render in
  // which they were opened.
  const change = (changed: Partial<HouseClue>) => setClue((held) => ({ ...held, ...changed }));
  // Gives a text or number row its value and its handler, both tied to one key of the record.
  const field = (key: keyof HouseClueFacts) => ({
    ...texts,
    value: clue[key],
    onChangeText: (text: string) => change({ [key]: text }),
  });

  /** The whole record goes out, in which a colleague may have changed something else by now. */
  const save = async () => {
    const now = await callCenterClueService.getHouseClueDetail(clue.id);
    // With an area opened as '89' and now '90', just `area` is left and overrides `now`. A field
    // that was changed and then put back equals `known` again and drops out.
    const changed = Object.entries(clue).filter(([key, value]) => value !== known[key as keyof HouseClue]);
    await callCenterClueService.editHouseBasicInfos({ ...now, ...Object.fromEntries(changed) });
  };

  const chooseUsage = async () => {
    const selected = clue.usageCh ? [clue.usageCh] : [];
    const choice = await pick({ title: '选择用途', data: houseUsages, selected });
    // The name and the code change together: a choice at index 2 sets `usage` to '2' and `usageCh`
    // to its text. Without a choice both stay as they were.
    if (choice) change({ usageCh: choice.values.join(), usage: choice.indexes.join() });
  };
  // Returns the press handler for a row, so the decoration and the direction share one way to the
  // selection page. That page starts from the codes as numbers.
  const choose = (title: string, Type: 'decoration' | 'toward', label: 'decorateCh' | 'towardCh') => () =>
    NavigationService.goPage(
      {
        title,
        Type,
        data: MULSELECTLIST[Type === 'toward' ? 'faces' : 'decorations'],
        defaultValue: codesOf(clue[Type]).map(Number),
        // Several choices are joined by commas, the keys into the code field and the texts into
        // its label: keys 1 and 3 become '1,3'.
        morecallBack: (chosen) =>
          change({ [Type]: chosen.map(({ key }) => key).join(), [label]: chosen.map(({ value }) => value).join() }),
      },
      'SelectMoreView',
    );

  // A name that is missing or made of blanks gives the fault text; otherwise `fault` is false.
  return (
    <ClueForm title="基础信息" form={clue} fault={!clue.name?.trim() && '请输入楼盘名称'} onSave={save}>
      <FormCard>
        <InputRow title="楼盘名称" required {...field('name')} />
        <NumberRow title="楼栋" pattern={NUMBERS.count} {...field('building')} />
        <NumberRow title="单元" pattern={NUMBERS.count} {...field('cell')} />
        <InputRow title="门牌" {...field('doorPlate')} />
        <NumberRow title="楼层" pattern={NUMBERS.count} {...field('floor')} />
        <NumberRow title="总楼层" pattern={NUMBERS.count} {...field('totalFloor')} />
      </FormCard>
      <FormCard>
        <ChoiceRow title="用途" value={clue.usageCh} onPress={chooseUsage} />
        <ChoiceRow title="装修情况" value={clue.decorateCh} onPress={choose('装修情况', 'decoration', 'decorateCh')} />
        <NumberRow title="面积(㎡)" {...field('area')} />
        <ChoiceRow title="朝向" value={clue.towardCh} onPress={choose('朝向', 'toward', 'towardCh')} />
        <LayoutRow
          isLong
          value={[clue.roomNumber ?? '', clue.parlorNumber ?? '', clue.bathroomNumber ?? '', clue.kitchenNumber ?? '']}
          onChange={([roomNumber, parlorNumber, bathroomNumber, kitchenNumber]) =>
            change({ roomNumber, parlorNumber, bathroomNumber, kitchenNumber })
          }
        />
        <NumberRow title="售价(万)" {...field('salePrice')} />
        <NumberRow title="租价(元/月)" {...field('rentPrice')} />
      </FormCard>
      <FormCard>
        <NoteRow value={clue.remark} onChangeText={(remark) => change({ remark })} />
      </FormCard>
    </ClueForm>
  );
}
