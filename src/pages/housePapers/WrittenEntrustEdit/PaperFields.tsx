/*
 * Draws the entries of a mandate signed on paper: number, term, price, type, remark and photos. It
 * holds no values itself; they come from the form hook and go back through changePaper as partial
 * entries, which the hook merges. The pickers work the same way, and a picker that returns nothing
 * changes nothing.
 */
import { ChoiceRow, InputRow, NoteRow, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { PaperPhotos } from '@/component/shared/papers/PaperPhotos';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { delegateTypeEnum, nameOf } from '@/core/entrustDictionaries';
import { periodText } from '../parts/usePeriod';
import type { useWrittenEntrust } from './useWrittenEntrust';

interface Props {
  form: ReturnType<typeof useWrittenEntrust>;
  /**
   * Resolves to undefined when no period was chosen.
   */
  pickPeriod: () => Promise<{ startTime: string; endTime: string } | undefined>;
}

/** The agreement that the owner has signed on paper. */
export function PaperFields({ form, pickPeriod }: Props) {
  const { add, isSale, canChooseType, paper, changePaper, photos } = form;
  const { pick } = usePickers();
  // Gives a row its press handler while adding and undefined when a stored paper is shown.
  const ifEditable = (open: () => unknown) => (add ? open : undefined);

  const choosePeriod = async () => {
    const period = await pickPeriod();
    if (period) changePaper(period);
  };
  // The picker works with names, so the current type is turned into its name to be preselected.
  // The index that comes back points into delegateTypeEnum, because data was built from it in the
  // same order.
  const chooseType = async () => {
    const data = delegateTypeEnum.map(({ name }) => name);
    const choice = await pick({ title: '选择委托类型', data, selected: [nameOf(delegateTypeEnum, paper.type)] });
    if (choice) changePaper({ type: delegateTypeEnum[choice.indexes[0]].key });
  };

  // The price row is for sales alone. The type row also appears when the choice is switched off
  // but the paper already has a type, so that a stored type stays visible.
  return (
    <>
      <FormCard title="委托信息">
        <InputRow
          title="协议编号"
          required={add}
          maxLength={50}
          editable={add}
          value={paper.no ?? ''}
          onChangeText={(no) => changePaper({ no })}
        />
        <ChoiceRow
          title="委托期限"
          required={add}
          isDate
          value={periodText(paper)}
          onPress={ifEditable(choosePeriod)}
        />
        {isSale && (
          <NumberRow
            title="房屋委托价"
            required={add}
            rightText="万元"
            editable={add}
            value={String(paper.housePrice ?? '')}
            onChangeText={(housePrice) => changePaper({ housePrice })}
          />
        )}
        {(canChooseType || paper.type !== undefined) && (
          <ChoiceRow
            title="委托类型"
            required={add}
            value={nameOf(delegateTypeEnum, paper.type)}
            onPress={ifEditable(chooseType)}
          />
        )}
        <NoteRow value={paper.remark ?? ''} onChangeText={add ? (remark) => changePaper({ remark }) : undefined} />
      </FormCard>
      <FormCard>
        <PaperPhotos title="照片协议" block={photos.block} isEditable={add} addText="上传照片" />
      </FormCard>
    </>
  );
}
