import { createContext, type Ref, useContext } from 'react';
import {
  Text as PlainText,
  TextInput as PlainTextInput,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** 关怀模式: the user reads large texts more easily. */
export const LargeType = createContext(false);

const { TEXT_12_SIZE, TEXT_14_SIZE, TEXT_16_SIZE, TEXT_20_SIZE } = TEXT_FONTSIZE;

/** Of marks, of what is read, and of names. */
function largeSize(size: number) {
  if (size < TEXT_12_SIZE) return TEXT_14_SIZE;
  return size < TEXT_16_SIZE ? TEXT_16_SIZE : Math.max(size, TEXT_20_SIZE);
}

/** For what has to be as wide or as high as its text. */
export const useTextSize = (size: number) => (useContext(LargeType) ? largeSize(size) : size);

function useReadable(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const isLarge = useContext(LargeType);
  if (!isLarge) return style;
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  // A text within another one has its size from there.
  if (!fontSize) return style;
  const size = largeSize(fontSize);
  return [style, { fontSize: size, lineHeight: lineHeight && (lineHeight * size) / fontSize }];
}

/** Takes the place of React Native's where texts grow in 关怀模式. */
export const Text = (props: TextProps) => <PlainText {...props} style={useReadable(props.style)} />;

export type TextInput = PlainTextInput;
export const TextInput = (props: TextInputProps & { ref?: Ref<TextInput> }) => (
  <PlainTextInput {...props} style={useReadable(props.style)} />
);
