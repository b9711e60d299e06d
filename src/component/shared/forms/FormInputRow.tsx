/*
 * Renders a titled text field that keeps its own copy of the text. Typing passes through edit,
 * which refuses what does not match the pattern, then updates the copy and tells the parent; a
 * changed value prop travels the other way and overwrites the copy without calling onChange. A
 * parent may thus leave value out, or leave it unchanged while the user types.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { TextInput } from '@/component/PQComponent/Text';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { FormRowIcon } from './FormRowIcon';
import { FormRowTitle, type FormRowTitleProps } from './FormRowTitle';

interface Props extends FormRowTitleProps {
  /** Any other value than "TextInput" makes a text area. */
  Type?: string;
  TitleStyle?: StyleProp<ViewStyle>;
  TitleTextStyle?: StyleProp<TextStyle>;
  /** The title on a line of its own. */
  ShowTwoType?: boolean;
  placeholder?: string;
  /**
   * Read only at the first render, and only if value is empty or absent then; later changes have
   * no effect.
   */
  defaultValue?: string;
  /** Replaces the shown text unless it is empty. */
  value?: string;
  onChange?: (text: string) => void;
  /** A pattern that an edit must match; an empty text always may stay. */
  regular?: string;
  maxLength?: number;
  numberOfLines?: number;
  keyboardType?: KeyboardTypeOptions;
  editable?: boolean;
  /** Of the text area. */
  multiline?: boolean;
  showRightIcon?: boolean;
  icon?: PictureSource;
  ClickRightButton?: () => void;
}

export function FormInputRow({
  Type = 'TextInput',
  TitleStyle,
  TitleTextStyle,
  ShowTwoType = false,
  placeholder = '请输入提示文字',
  defaultValue = '',
  value,
  onChange,
  regular,
  multiline = true,
  showRightIcon = false,
  icon = Plus,
  ClickRightButton,
  maxLength,
  numberOfLines,
  keyboardType,
  editable,
  ...title
}: Props) {
  const [text, setText] = useState(value || defaultValue);
  // The last value prop seen, kept to tell a new value from a mere redraw: with value 'A' and 'AB'
  // typed, a redraw that still passes 'A' leaves 'AB' standing.
  const [given, setGiven] = useState(value);
  // Setting state while rendering makes React render again at once; because given then equals
  // value, the second round skips this block and the repeat ends.
  if (value !== given) {
    setGiven(value);
    if (value) setText(value);
  }
  const isArea = Type !== 'TextInput';

  const edit = (next: string) => {
    // A refused edit changes neither the text nor the parent, so the field falls back to the old
    // text. The pattern is searched for anywhere in the whole new text: '\d' lets 'a1' through,
    // '^\d+$' does not.
    if (next && regular && !new RegExp(regular).test(next)) return;
    setText(next);
    onChange?.(next);
  };

  return (
    <View style={[styles.row, isArea && styles.areaRow, ShowTwoType && styles.twoLines]}>
      <FormRowTitle {...title} isAbove={ShowTwoType} style={[styles.title, TitleStyle]} textStyle={TitleTextStyle} />
      <View style={[styles.entry, ShowTwoType ? styles.below : styles.beside]}>
        <TextInput
          value={text}
          onChangeText={edit}
          placeholder={placeholder}
          placeholderTextColor="#999999"
          underlineColorAndroid="transparent"
          multiline={isArea && multiline}
          maxLength={maxLength}
          numberOfLines={numberOfLines}
          keyboardType={keyboardType}
          editable={editable}
          style={[styles.input, isArea && styles.area]}
        />
        {showRightIcon && <FormRowIcon icon={icon} onPress={ClickRightButton} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  areaRow: { alignItems: 'flex-start' },
  twoLines: { flexDirection: 'column', alignItems: 'stretch', gap: scaleSize(20) },
  title: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  entry: { flexDirection: 'row', alignItems: 'center' },
  beside: { flex: 1, paddingLeft: scaleSize(12) },
  below: { paddingLeft: scaleSize(24) },
  input: {
    flex: 1,
    minWidth: 0,
    height: scaleSize(48),
    padding: 0,
    marginRight: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: '#333333',
    outlineWidth: 0,
  },
  area: { height: scaleSize(210), textAlignVertical: 'top' },
});
