/*
 * Draws the card in which one person of a rental contract is entered, with the rows that
 * partyFields lists for the contract mode. The values are not kept here: a change goes out through
 * onChange as a partial customer, and data is what the rows show. Rows with a choice open a sheet;
 * the others are text inputs whose handles are kept, so that the keyboard's next key can lead from
 * row to row. A card with a title also gets a coloured heading and a button that takes the person
 * out.
 */
import dayjs from 'dayjs';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { FieldHandle } from '@/component/PQComponent/Field';
import { IconButton } from '@/component/PQComponent/IconButton';
import { ChoiceRow, InputRow } from '@/component/shared/forms/entryRows';
import { FormCard } from '@/component/shared/forms/FormCard';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { RentContractCustomer } from '@/services/onlineSignRecords';
import type { ContractMode } from '../parts/rentDraft';
import { type PartyField, partyFields } from './parties';

interface Props {
  data: RentContractCustomer;
  mode: ContractMode;
  /** Absent for the main party, who cannot be taken out. */
  title?: string;
  color: string;
  /**
   * Gets only the field that changed, so whoever holds the customer has to merge it in.
   */
  onChange: (changed: Partial<RentContractCustomer>) => void;
  onDelete: () => void;
}

/**
 * The keys double as field names of the customer: openSelectSheet reads data and reports the
 * choice under the same key. What gets stored is the text of the option, not its index.
 */
const pickerData = {
  sex: { title: '性别', options: ['男', '女', '无'] },
  cardType: {
    title: '证件名称',
    options: [
      '身份证',
      '军/警官证',
      '护照',
      '往来港澳通行证',
      '企业营业执照',
      '组织机构代码证',
      '香港身份证',
      '港澳居民来往内地通行证',
      '台湾居民来往大陆通行证',
      '军警身份证',
      '统一社会信用代码',
      '往来台湾通行证',
      '澳门居民身份证',
      '税务登记证',
      '其他',
    ],
  },
};

/** Most of those who sign a lease are about as old. */
const LIKELY_AGE = 30;

/** Who somebody of the contract is. */
export function RentCustomerInfoForm({ data, mode, title, color, onChange, onDelete }: Props) {
  const { pick, pickDate } = usePickers();
  const fields = partyFields[mode];
  // A plain map that outlives renders; filling it draws nothing anew.
  const inputs = useRef<Partial<Record<PartyField['name'], FieldHandle | null>>>({}).current;

  const openBirthdaySheet = async () => {
    const value = data.birthday || dayjs().subtract(LIKELY_AGE, 'year').format('YYYY-MM-DD');
    const day = await pickDate({ title: '选择出生日期', value, from: '1920', to: dayjs().format('YYYY-MM-DD') });
    // A sheet closed without a day changes nothing. A picked 1992-03-04 is stored as 1992年03月04日.
    if (day) onChange({ birthday: dayjs(day).format('YYYY年MM月DD日') });
  };
  const openSelectSheet = async (name: keyof typeof pickerData) => {
    const { title: pickerTitle, options } = pickerData[name];
    const chosen = await pick({ title: pickerTitle, data: options, selected: [data[name] ?? ''] });
    if (chosen) onChange({ [name]: options[chosen.indexes[0]] });
  };

  const openSheet = (choice: keyof typeof pickerData | 'birthday') =>
    choice === 'birthday' ? openBirthdaySheet() : openSelectSheet(choice);
  const goTo = ({ name, choice }: PartyField) => (choice ? openSheet(choice) : inputs[name]?.textInputRefs[0]?.focus());

  return (
    <FormCard>
      {title && (
        <View style={styles.heading}>
          <View style={[styles.bar, { backgroundColor: color }]} />
          <Text style={styles.title}>{title}</Text>
          <IconButton
            icon={CircleMinus}
            label={`删除${title}`}
            color={TEXT_COLOR.TEXT_E64340_COLOR}
            onPress={onDelete}
          />
        </View>
      )}
      {fields.map((field, index) => {
        const { name, label, choice, maxLength, isOptional } = field;
        // Undefined after the last row. In mode 1 the next key goes from 姓名 to 英文名 with the
        // keyboard kept up, then closes it and opens the sheet for 性别, since a sheet takes no
        // typing.
        const next = fields.at(index + 1);
        const row = { title: label, required: !isOptional, value: data[name] ?? '' };
        return choice ? (
          <ChoiceRow key={name} {...row} isDate={choice === 'birthday'} onPress={() => openSheet(choice)} />
        ) : (
          <InputRow
            key={name}
            {...row}
            ref={(handle) => {
              // React hands in null when the input goes away, which is why goTo asks for a handle
              // before it focuses.
              inputs[name] = handle;
            }}
            accessibilityLabel={label}
            maxLength={maxLength}
            returnKeyType="next"
            submitBehavior={next && !next.choice ? 'submit' : 'blurAndSubmit'}
            onSubmitEditing={() => next && goTo(next)}
            onChangeText={(text) => onChange({ [name]: text })}
          />
        );
      })}
    </FormCard>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), height: scaleSize(96) },
  bar: { width: scaleSize(6), height: scaleSize(28), borderRadius: scaleSize(3) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: '600', color: TEXT_COLOR.TITLE },
});
