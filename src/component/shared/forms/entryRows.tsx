import CalendarDays from 'lucide-react-native/icons/calendar-days';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleX from 'lucide-react-native/icons/circle-x';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { FieldProps } from '@/component/PQComponent/Field';
import { Field } from '@/component/PQComponent/Field';
import { Radio, type RadioProps } from '@/component/PQComponent/Radio';
import { TextArea } from '@/component/PQComponent/TextArea';
import { scaleSize } from '@/core/metrics';

type InputRowProps = Omit<FieldProps, 'value' | 'placeholder' | 'onChangeText' | 'onPressField'> & {
  value?: string;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  /** One letter that may be typed. A change that brings others is not taken; what stands there already may stay. */
  accepts?: RegExp;
};

/** For `accepts`. */
export const LETTERS = {
  /** Chinese and Latin with their signs, but no emoji. */
  plain: /[ -~\u0080-\u00BE\u2000-\u201F\u2E80-\uA4CF\uF900-\uFAFF\uFE30-\uFE4F\uFF00-\uFFEF\r\n]/u,
  digits: /\d/,
  /** Of an identity card or a credit code. */
  code: /[A-Za-z\d]/,
};

/** A row to type in. */
export const InputRow = ({ accepts, onChangeText, ...row }: InputRowProps) => (
  <Field
    titleStyle={rowStyles.column}
    titleTextStyle={rowStyles.title}
    inputStyle={rowStyles.value}
    {...row}
    onChangeText={(text: string) => {
      if ([...text].every((letter) => !accepts || accepts.test(letter) || row.value?.includes(letter)))
        onChangeText?.(text);
    }}
    {...(row.editable === false && { placeholder: '', rightText: row.value ? row.rightText : '' })}
  />
);

/** What may stand in a row for numbers while one types. */
export const NUMBERS = {
  count: /^\d*$/,
  whole: /^(0|[1-9]\d*)?$/,
  amount: /^((0|[1-9]\d*)(\.\d{0,2})?)?$/,
  signedAmount: /^(-|-?(0|[1-9]\d*)(\.\d{0,2})?)?$/,
};

/** A row for a number; what does not fit its pattern is not taken. */
export const NumberRow = ({ pattern = NUMBERS.amount, onChangeText, ...row }: InputRowProps & { pattern?: RegExp }) => (
  <InputRow
    keyboardType="decimal-pad"
    {...row}
    onChangeText={(text) => {
      if (pattern.test(text)) onChangeText?.(text);
    }}
  />
);

/** Of a text that was typed: neither empty nor below nothing. */
export const isAmount = (text?: string | number | null) => Boolean(String(text ?? '')) && Number(text) >= 0;

interface ChoiceRowProps {
  title: string;
  required?: boolean;
  value?: string;
  placeholder?: string;
  /** Shows a calendar in place of the arrow. */
  isDate?: boolean;
  valueStyle?: StyleProp<TextStyle>;
  /** Without it the row only shows what was chosen. */
  onPress?: () => void;
  /** What was chosen can be taken out again, by a cross in place of the icon. */
  onClear?: () => void;
}

/** A row that opens a choice. */
export const ChoiceRow = ({ placeholder = '请选择', isDate, valueStyle, onClear, ...row }: ChoiceRowProps) => (
  <Field
    {...row}
    placeholder={placeholder}
    editable={false}
    {...(onClear && row.value
      ? { icon: CircleX, onIconPress: onClear }
      : { icon: row.onPress && (isDate ? CalendarDays : ChevronRight) })}
    titleStyle={rowStyles.column}
    titleTextStyle={rowStyles.title}
    inputStyle={[rowStyles.value, valueStyle]}
  />
);

/** A row with few answers, "是" and "否" unless it gives others. */
export const AnswerRow = (props: RadioProps) => (
  <Radio
    titleStyle={rowStyles.column}
    titleTextStyle={rowStyles.title}
    radioViewStyle={rowStyles.answers}
    radioItemStyle={rowStyles.answer}
    {...props}
  />
);

interface NoteRowProps {
  value?: string;
  /** Absent: the note is only shown. */
  onChangeText?: (text: string) => void;
}

/** The remark that ends a form. */
export const NoteRow = ({ value, onChangeText }: NoteRowProps) => (
  <TextArea
    title="备注"
    placeholder={onChangeText ? '请输入备注' : '暂无数据'}
    maxLength={100}
    editable={Boolean(onChangeText)}
    value={value}
    onChangeText={onChangeText}
    titleStyle={rowStyles.column}
    titleTextStyle={rowStyles.title}
    textAreaViewStyle={rowStyles.note}
    border={false}
  />
);

/** The titles of rows stay quieter than the title of their card. */
export const rowStyles = StyleSheet.create({
  column: { width: 'auto' },
  title: { fontWeight: '400', maxWidth: scaleSize(380) },
  value: { textAlign: 'right' },
  answers: { justifyContent: 'flex-end' },
  answer: { marginRight: 0, marginLeft: scaleSize(40) },
  note: { minHeight: scaleSize(140) },
});
