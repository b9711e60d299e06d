import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { Field } from '@/component/PQComponent';
import type { FieldProps } from '@/component/PQComponent/Field';

type InputRowProps = Omit<FieldProps, 'value' | 'placeholder' | 'onChangeText' | 'onPressField'> & {
  value?: string;
  placeholder?: string;
  onChangeText?: (text: string) => void;
};

/** A row to type in. */
export const InputRow = (props: InputRowProps) => (
  <Field titleTextStyle={rowStyles.title} inputStyle={rowStyles.value} {...props} />
);

interface ChoiceRowProps {
  title: string;
  required?: boolean;
  value?: string;
  placeholder?: string;
  /** Without it the row only shows what was chosen. */
  onPress?: () => void;
}

/** A row that opens a choice. */
export const ChoiceRow = ({ placeholder = '请选择', ...row }: ChoiceRowProps) => (
  <Field
    {...row}
    placeholder={placeholder}
    editable={false}
    icon={row.onPress && ChevronRight}
    titleTextStyle={rowStyles.title}
    inputStyle={rowStyles.value}
  />
);

/** The titles of rows stay quieter than the title of their card. */
export const rowStyles = StyleSheet.create({ title: { fontWeight: '400' }, value: { textAlign: 'right' } });
