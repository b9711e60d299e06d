/*
 * Combines an optional form title, a multiline input and a divider into one form row. The props
 * are split in stages: the title's, then those of the row and its state, and the remainder goes to
 * the input. The shown text comes from `useShownValue`, and each change goes to its setter before
 * the caller hears of it.
 */
import { memo } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSize } from '@/core/metrics';
import { Divider } from './Divider';
import { FormTitle, type FormTitleProps } from './FormTitle';
import { FONT_SIZE, SPACE, TEXT_COLOR, VIEW_COLOR } from './KitThemeConstants';
import { TextInput } from './Text';
import { useShownValue } from './useShownValue';

/**
 * `style` is left out of the input's props because here it belongs to the row; `textAreaStyle` is
 * the one for the input.
 */
export interface TextAreaProps extends FormTitleProps, Omit<TextInputProps, 'style'> {
  border?: boolean;
  /** A change that the screen does not take never shows. */
  isControlled?: boolean;
  style?: StyleProp<ViewStyle>;
  textAreaViewStyle?: StyleProp<ViewStyle>;
  textAreaStyle?: StyleProp<TextStyle>;
}

/** In a browser an input of several lines grows only when told to. */
export const growing = Platform.OS === 'web' && ({ fieldSizing: 'content' } as object);

/** An input of several lines, beside its title if it has one. */
export const TextArea = memo(function TextArea(props: TextAreaProps) {
  const { title, required, titleStyle, titleTextStyle, border = true, ...rest } = props;
  // What stays in `input` is spread before `multiline`, `maxLength`, `value` and `onChangeText`,
  // so it cannot override them. It can replace the placeholder and underline colours, which come
  // earlier.
  const {
    value,
    onChangeText,
    maxLength = 100,
    style,
    textAreaViewStyle,
    textAreaStyle,
    isControlled,
    ...input
  } = rest;
  // A missing or null value becomes an empty text, so `in` has to tell separately whether the prop
  // was passed.
  const [text, setText] = useShownValue('value' in props, value ?? '', isControlled);

  return (
    <>
      <View style={[styles.row, style]}>
        {title !== undefined && (
          <FormTitle
            title={title}
            required={required}
            titleStyle={[styles.title, titleStyle]}
            titleTextStyle={titleTextStyle}
            wraps
          />
        )}
        <View style={[styles.area, textAreaViewStyle]}>
          <TextInput
            placeholderTextColor="#999999"
            underlineColorAndroid="transparent"
            {...input}
            multiline
            maxLength={maxLength}
            value={text}
            onChangeText={(next) => {
              // Called with the full new text, not just what was typed.
              setText(next);
              onChangeText?.(next);
            }}
            style={[styles.input, growing, textAreaStyle]}
          />
        </View>
      </View>
      {border && <Divider borderWidth={0.5} />}
    </>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    minHeight: scaleSize(96),
    paddingVertical: SPACE[24],
    backgroundColor: VIEW_COLOR.WHITE,
  },
  title: { minHeight: scaleSize(48) },
  area: { flex: 1, minHeight: scaleSize(210) },
  input: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: FONT_SIZE.PX_28,
    lineHeight: FONT_SIZE.PX_28 * 1.5,
    color: TEXT_COLOR.TITLE,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
