import CircleMinus from 'lucide-react-native/icons/circle-minus';
import Phone from 'lucide-react-native/icons/phone';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { FormSelectRow } from '@/component/shared/forms/FormSelectRow';
import { DELETE_COLOR, SwipeRow } from '@/component/shared/lists/SwipeRow';
import { useOpenRow } from '@/component/shared/lists/useOpenRow';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { BackupNumber } from './baseForm';

interface Props {
  numbers: BackupNumber[];
  onChange: (numbers: BackupNumber[]) => void;
}

/** Further numbers of the customer. A stored customer may have three, but two are all that can be added. */
const ADDABLE = [0, 1];

export function BackupNumbers({ numbers, onChange }: Props) {
  const openRow = useOpenRow();
  const [firstStored] = useState(numbers[0]?.key);
  const canAdd = numbers.length < ADDABLE.length;

  const add = () => {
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
        <SwipeRow
          key={key}
          openRow={openRow}
          peeks={key === firstStored}
          actions={[{ text: '删除', color: DELETE_COLOR, onPress: () => remove(key) }]}
        >
          <View style={styles.row}>
            <Pressable
              onPress={() => remove(key)}
              hitSlop={10}
              accessibilityRole="button"
              accessibilityLabel="删除号码"
            >
              <CircleMinus size={scaleSize(40)} color={DELETE_COLOR} strokeWidth={1.75} />
            </Pressable>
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
          </View>
        </SwipeRow>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: scaleSize(96),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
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
