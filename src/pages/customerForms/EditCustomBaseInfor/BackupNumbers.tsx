/*
 * Lists the backup numbers of a customer as removable rows under a row that adds an empty one. The
 * list itself belongs to the parent: adding, removing and typing each build a new array and hand
 * it to `onChange`. Rows are told apart by `key`, not by position, so removing one leaves the
 * others' inputs untouched.
 */
import Phone from 'lucide-react-native/icons/phone';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text, TextInput } from '@/component/PQComponent/Text';
import { FormSelectRow } from '@/component/shared/forms/FormSelectRow';
import { RemovableRow } from '@/component/shared/forms/RemovableRow';
import { useOpenRow } from '@/component/shared/lists/useOpenRow';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { BackupNumber } from './baseForm';

interface Props {
  numbers: BackupNumber[];
  onChange: (numbers: BackupNumber[]) => void;
}

/** Further numbers of the customer. A stored customer may have three, but two are all that can be added. */
const ADDABLE = [0, 1];

export function BackupNumbers({ numbers, onChange }: Props) {
  const openRow = useOpenRow();
  // Fixed at the first render, so a number added later to an empty list does not become the
  // peeking row. Stays undefined if there was none, and then no row peeks.
  const [firstStored] = useState(numbers[0]?.key);
  const canAdd = numbers.length < ADDABLE.length;

  const add = () => {
    // Takes the lowest free key. If only key 1 is left, the new number gets 0 and still goes to
    // the end; with three stored numbers nothing is added until two are removed.
    const key = ADDABLE.find((free) => numbers.every((number) => number.key !== free));
    if (canAdd && key !== undefined) onChange([...numbers, { key, text: '' }]);
  };
  const remove = (removed: number) => onChange(numbers.filter(({ key }) => key !== removed));
  const edit = (edited: number, text: string) =>
    onChange(numbers.map((number) => (number.key === edited ? { ...number, text } : number)));

  return (
    <>
      <FormSelectRow
        Title="备用号码"
        placeholder={canAdd ? '添加号码' : ' '}
        showRightIcon={canAdd}
        icon={Plus}
        Click={add}
      />
      {numbers.map(({ key, text }) => (
        <RemovableRow key={key} name="号码" openRow={openRow} peeks={key === firstStored} onRemove={() => remove(key)}>
          <Phone size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
          <Text style={styles.label}>号码</Text>
          <TextInput
            style={styles.input}
            value={text}
            onChangeText={(typed) => edit(key, typed)}
            placeholder="请输入号码"
            placeholderTextColor={TEXT_COLOR.T_999}
            keyboardType="phone-pad"
            maxLength={11}
          />
        </RemovableRow>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  label: { width: scaleSize(100), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_333 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.T_333,
    outlineWidth: 0,
  },
});
