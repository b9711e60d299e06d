/*
 * Draws one term of the lease by looking up its field in leaseFields and choosing the row for its
 * kind. Typed terms report their text under their own name through onChange, while picked ones,
 * apart from the mortgage answer, leave the change to the sheets in choices.
 */
import { StyleSheet } from 'react-native';
import { AnswerRow, ChoiceRow, InputRow, NumberRow } from '@/component/shared/forms/entryRows';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { RentDraft } from '../parts/rentDraft';
import { DepositRow } from './DepositRow';
import { type LeaseField, leaseFields, type PickedField, type TypedField } from './leaseFields';
import { NoteField } from './NoteField';
import { chosenText, type useLeaseChoices } from './useLeaseChoices';

interface Props {
  name: LeaseField;
  draft: RentDraft;
  choices: ReturnType<typeof useLeaseChoices>;
  onChange: (values: RentDraft['value']) => void;
}

/** As the template codes it: a house without a mortgage is the first case there. */
const mortgageCodes = ['2', '1'];

/** One term of the lease, entered in the way of its kind. */
export function LeaseRow({ name, draft, choices, onChange }: Props) {
  // The wider type lets optional properties such as unit or title be read, which not every entry
  // of leaseFields has.
  const field: TypedField | PickedField = leaseFields[name];
  // Stays empty for terms that are not stored under their own name, such as area, term and
  // deposit.
  const value = String(draft.value[name] ?? '');
  const row = { title: field.label, required: !field.isOptional };
  const typed = {
    ...row,
    accessibilityLabel: field.label,
    value,
    onChangeText: (text: string) => onChange({ [name]: text }),
  };

  switch (field.kind) {
    case 'text':
      return <InputRow {...typed} maxLength={field.maxLength} returnKeyType="next" />;
    case 'number':
      // A unit marks amounts that may have decimals, so they get the decimal keyboard; counts such
      // as 居住人数 get plain digits.
      return (
        <NumberRow
          {...typed}
          pattern={field.pattern}
          keyboardType={field.unit ? 'decimal-pad' : 'number-pad'}
          maxLength={field.maxLength}
          rightText={field.unit}
        />
      );
    case 'note':
      return <NoteField {...typed} maxLength={field.maxLength} />;
    case 'yesOrNo':
      // Turns codes into positions and back: '2' is answer 0, '1' is answer 1, and an empty value
      // gives -1, so neither is chosen.
      return (
        <AnswerRow
          {...row}
          value={mortgageCodes.indexOf(value)}
          onChange={(index) => onChange({ [name]: mortgageCodes[index] })}
        />
      );
    case 'deposit':
      // Takes the whole value because its two numbers have keys of their own.
      return (
        <DepositRow
          {...row}
          value={draft.value}
          onPress={(key) => choices.openSelectDepositTypeSheet(key, field.title)}
        />
      );
    default:
      // The text comes from chosenText, since the name alone does not lead to the value of each
      // picked term.
      return (
        <ChoiceRow
          {...row}
          isDate={field.kind === 'term'}
          valueStyle={field.kind === 'term' && styles.term}
          value={chosenText(name, field.kind, draft)}
          onPress={() => choices.choose(name, field)}
        />
      );
  }
}

/** Two whole dates have to fit. */
const styles = StyleSheet.create({ term: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE } });
