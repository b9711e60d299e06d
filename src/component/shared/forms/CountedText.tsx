import { StyleSheet } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { TextArea, type TextAreaProps } from '@/component/PQComponent/TextArea';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props extends Omit<TextAreaProps, 'value' | 'maxLength'> {
  value: string;
  maxLength: number;
  /** The screen refuses what is too long as a whole; else the field takes as much of it as fits. */
  isControlled?: boolean;
}

/** Enough for whatever somebody may paste. */
const ANY_LENGTH = 10_000;

/** A field for a longer text, with its count below: "16/100". */
export const CountedText = ({ value, maxLength, isControlled, ...field }: Props) => (
  <>
    <TextArea
      border={false}
      {...field}
      value={value}
      isControlled={isControlled}
      maxLength={isControlled ? ANY_LENGTH : maxLength}
    />
    <Text style={styles.count}>
      <Text style={value !== '' && styles.typed}>{value.length}</Text>/{maxLength}
    </Text>
  </>
);

const styles = StyleSheet.create({
  count: {
    paddingBottom: scaleSize(16),
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_999,
  },
  typed: { color: TEXT_COLOR.THEME },
});
