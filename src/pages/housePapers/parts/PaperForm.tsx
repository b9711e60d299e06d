import { StyleSheet, Text } from 'react-native';
import {
  AnswerRow,
  ChoiceRow,
  InputRow,
  isAmount,
  NoteRow,
  NUMBERS,
  NumberRow,
} from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { DocumentPage } from './DocumentPage';
import type { DocumentKind, DocumentRow, Entries } from './documentKinds';
import { type DocumentParams, useDocument } from './useDocument';

/** The form of one of `documentKinds`. */
export function PaperForm({ kind, params }: { kind: DocumentKind; params: DocumentParams }) {
  const { id: houseId = '', type, add } = params;
  const isSale = type === 'preOwned';
  const form = useDocument<Entries>({
    add,
    empty: { ...kind.empty, remark: '' },
    async read() {
      const { uploadImageIds, remark, ...stored } = (await kind.read(houseId, isSale, true)) ?? {};
      kind.markLog(houseId, isSale);
      const textOf = ({ key, kind: row, options = [] }: DocumentRow) => {
        const text = String((stored as Record<string, unknown>)[key] ?? '');
        return [key, row === 'answer' && text !== options[0] ? options[1] : text];
      };
      return { ...Object.fromEntries(kind.rows.map(textOf)), remark: remark || '暂无数据', uploadImageIds };
    },
  });
  const { values, photos, change } = form;
  const set = (key: string, value: string) => change(kind.settle?.({ ...values, [key]: value }) ?? { [key]: value });

  const submit = () =>
    form.submit(
      kind.rows.find((row) => !isGiven(row, values[row.key]))?.missing ??
        (photos.ids.length ? undefined : '请上传照片协议'),
      () => kind.send({ houseId, ...values, uploadImageIds: photos.ids.join(',') }, isSale),
      kind.isCounted ? { isSale } : undefined,
    );

  return (
    <DocumentPage title={kind.title} form={form} onSubmit={submit}>
      <FormCard>
        {kind.rows.map((row) => (
          <Row
            key={row.key}
            row={row}
            value={values[row.key]}
            onChange={form.add ? (value) => set(row.key, value) : undefined}
          />
        ))}
        <NoteRow value={values.remark} onChangeText={form.add ? (remark) => change({ remark }) : undefined} />
      </FormCard>
    </DocumentPage>
  );
}

const isGiven = ({ kind }: DocumentRow, value: string) => (kind === 'amount' ? isAmount(value) : Boolean(value));

interface RowProps {
  row: DocumentRow;
  value: string;
  /** Absent: the entry is only shown. */
  onChange?: (value: string) => void;
}

function Row({ row, value, onChange }: RowProps) {
  const { pick, pickDate } = usePickers();
  const { kind, title, unit, hint, options = [], years = [] } = row;
  const common = { title, value, required: Boolean(onChange) };

  const chooseDate = async () => {
    const date = await pickDate({ title: `选择${title}`, value, from: String(years[0]), to: String(years[1]) });
    if (date) onChange?.(date);
  };
  const choose = async () => {
    const choice = await pick({ title, data: [...options], selected: [value || options[0]] });
    if (choice) onChange?.(options[choice.indexes[0]]);
  };

  switch (kind) {
    case 'date':
      return <ChoiceRow {...common} isDate onPress={onChange && chooseDate} />;
    case 'choice':
      return <ChoiceRow {...common} onPress={onChange && choose} />;
    case 'answer':
      return (
        <AnswerRow
          {...common}
          data={options}
          value={options.indexOf(value)}
          editable={Boolean(onChange)}
          onChange={(index) => onChange?.(options[index])}
        />
      );
    case 'text':
      return <InputRow {...common} maxLength={50} editable={Boolean(onChange)} onChangeText={onChange} />;
    case 'amount':
      return (
        <>
          <NumberRow
            {...common}
            pattern={NUMBERS.signedAmount}
            rightText={unit}
            editable={Boolean(onChange)}
            onChangeText={onChange}
          />
          {hint && <Text style={styles.hint}>{hint}</Text>}
        </>
      );
  }
}

const styles = StyleSheet.create({
  hint: { paddingTop: scaleSize(12), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
