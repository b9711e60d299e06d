import { StyleSheet, Text, TextInput, View } from 'react-native';
import type { ColouredInputProps } from './ColouredInput';

/** A browser's input has one colour: its text is not seen, and what one reads lies below. */
export const ColouredInput = ({ pieces, style, ...input }: ColouredInputProps) => (
  <View>
    <Text style={[styles.text, style]} aria-hidden>
      {pieces.map(({ text, color }, place) => (
        <Text key={place} style={color !== undefined && { color }}>
          {text}
        </Text>
      ))}
      {/* A line that has just begun counts only with something in it. */}
      {'\u200b'}
    </Text>
    <TextInput
      {...input}
      multiline
      value={pieces.map(({ text }) => text).join('')}
      style={[styles.text, style, styles.input, unseen]}
    />
  </View>
);

const unseen = { caretColor: '#333333' } as object;

const styles = StyleSheet.create({
  text: { padding: 0 },
  input: {
    ...StyleSheet.absoluteFillObject,
    height: '100%',
    overflow: 'hidden',
    color: 'transparent',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
