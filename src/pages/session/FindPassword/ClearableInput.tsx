/*
 * Wraps FieldInput with defaults for plain text. Capitals, correction and text style come before
 * the spread, so a caller can override them; the length limit, 24 unless given, and the clearing
 * props come after it.
 */
import { StyleSheet } from 'react-native';
import { FieldInput, type FieldInputProps } from '@/component/PQComponent/FieldInput';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props extends Omit<FieldInputProps, 'isClear' | 'onClear'> {
  clearable?: boolean;
  onCleans?: () => void;
}

/** One line of text, emptied with one tap. */
export const ClearableInput = ({ clearable = false, onCleans, maxLength = 24, ...input }: Props) => (
  <FieldInput
    autoCapitalize="none"
    autoCorrect={false}
    inputStyle={styles.text}
    {...input}
    maxLength={maxLength}
    isClear={clearable}
    onClear={onCleans}
  />
);

const styles = StyleSheet.create({ text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE } });
