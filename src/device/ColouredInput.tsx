import type { Ref } from 'react';
import { type StyleProp, StyleSheet, Text, TextInput, type TextInputProps, type TextStyle } from 'react-native';

export interface ColouredInputProps extends Omit<TextInputProps, 'value' | 'style' | 'children' | 'ref'> {
  /** Together they are the text; a piece without a colour has that of the style. */
  pieces: readonly { text: string; color?: string }[];
  style?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
}

/** An input of several lines in which some words have a colour of their own. */
export const ColouredInput = ({ pieces, style, ...input }: ColouredInputProps) => (
  <TextInput {...input} multiline style={[styles.input, style]}>
    {pieces.map(({ text, color }, place) => (
      <Text key={place} style={color !== undefined && { color }}>
        {text}
      </Text>
    ))}
  </TextInput>
);

const styles = StyleSheet.create({ input: { padding: 0, textAlignVertical: 'top' } });
