/*
 * Wraps TextArea for the longer notes of a lease, with the title styled like the other rows and a
 * placeholder that tells the limit.
 */
import { StyleSheet } from 'react-native';
import { TextArea } from '@/component/PQComponent/TextArea';
import { rowStyles } from '@/component/shared/forms/entryRows';
import { scaleSize } from '@/core/metrics';

interface Props {
  title: string;
  accessibilityLabel: string;
  required: boolean;
  value: string;
  /**
   * Limits the text and is named in the placeholder: 100 gives 请输入不超过100字描述, while 500 speaks of
   * 字符.
   */
  maxLength: number;
  onChangeText: (text: string) => void;
}

/** Longer texts stand below their title. */
export const NoteField = ({ maxLength, ...field }: Props) => (
  <TextArea
    {...field}
    maxLength={maxLength}
    placeholder={`请输入不超过${maxLength}${maxLength === 500 ? '字符' : '字'}描述`}
    style={styles.row}
    titleStyle={rowStyles.column}
    titleTextStyle={rowStyles.title}
    textAreaViewStyle={styles.area}
  />
);

/**
 * The area starts at its least height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'column', gap: scaleSize(8) },
  area: { alignSelf: 'stretch', flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: scaleSize(100) },
});
