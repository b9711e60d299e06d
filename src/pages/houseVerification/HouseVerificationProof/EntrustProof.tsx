import { Toast } from '@/component/PQComponent/Toast';
import { ChoiceRow, InputRow, NoteRow, NumberRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { OnlineEntrustFields } from '@/component/shared/papers/OnlineEntrustFields';
import { PaperPhotos } from '@/component/shared/papers/PaperPhotos';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { DateUtils } from '@/core/DateUtils';
import { EntrustmentTypeEnum, nameOf, SIGNED_ON_PAPER, SIGNED_ONLINE } from '@/core/entrustDictionaries';
import type { ProofForm } from './useProof';

/** The last day of a term of 90 days. */
const LONGEST = 89;

const thisYear = new Date().getFullYear();
const years = { from: String(thisYear - 1), to: String(thisYear + 21) };

/** The owner's mandate proves the house, signed on his phone or on paper. */
export function EntrustProof({ form }: { form: ProofForm }) {
  const { signing, online, changeOnline } = form;
  const { pick, pickTerm } = usePickers();

  const chooseSigning = async () => {
    const data = EntrustmentTypeEnum.map(({ name }) => name);
    const selected = [nameOf(EntrustmentTypeEnum, signing)];
    const choice = await pick({ title: '选择委托签署方式', data, selected });
    if (choice) form.chooseSigning(EntrustmentTypeEnum[choice.indexes[0]].key);
  };
  const pickPeriod = async () => {
    const term = await pickTerm({ startTitle: '委托开始日期', endTitle: '委托截止日期', ...years });
    if (!term) return;
    const { start: startTime, end: endTime } = term;
    if (DateUtils._diff(endTime, startTime, 'days') <= LONGEST) return { startTime, endTime };
    Toast.show('最大期限不能超过90天, 请重新选择');
  };

  return (
    <>
      <FormCard>
        <ChoiceRow title="委托签署方式" required value={nameOf(EntrustmentTypeEnum, signing)} onPress={chooseSigning} />
      </FormCard>
      {signing === SIGNED_ON_PAPER && <PaperFields form={form} />}
      {signing === SIGNED_ONLINE && (
        <OnlineEntrustFields value={online} onChange={changeOnline} pickPeriod={pickPeriod} needsIdNumber />
      )}
    </>
  );
}

function PaperFields({ form: { paper, changePaper, photos } }: { form: ProofForm }) {
  const { pickDate } = usePickers();
  const choose = async (key: 'startTime' | 'endTime', from = years.from) => {
    const date = await pickDate({ value: paper[key], from, to: years.to });
    if (date) changePaper({ [key]: date });
  };

  return (
    <FormCard>
      <InputRow title="协议编号" required maxLength={50} value={paper.no} onChangeText={(no) => changePaper({ no })} />
      <NumberRow
        title="协议金额"
        required
        rightText="元"
        value={paper.exchangeMoney}
        onChangeText={(exchangeMoney) => changePaper({ exchangeMoney })}
      />
      <ChoiceRow
        title="委托日期"
        required
        isDate
        placeholder="开始日期"
        value={paper.startTime}
        onPress={() => choose('startTime')}
      />
      <ChoiceRow
        title="委托截止"
        required
        isDate
        placeholder="截止日期"
        value={paper.endTime}
        onPress={() => choose('endTime', paper.startTime)}
      />
      <NoteRow value={paper.remark_note} onChangeText={(remark_note) => changePaper({ remark_note })} />
      <PaperPhotos title="上传照片协议" block={photos.block} isEditable addText="上传照片" />
    </FormCard>
  );
}
