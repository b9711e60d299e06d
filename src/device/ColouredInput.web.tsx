import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import type { ColouredInputProps } from './ColouredInput';

/** A browser's input has one colour: its text is not seen, and what one reads lies below. */
export function ColouredInput({ pieces, style, onChange, ...input }: ColouredInputProps) {
  const text = pieces.map((piece) => piece.text).join('');
  const typed = useRef<{ field: HTMLTextAreaElement; text: string; caret: number }>(undefined);

  // Where the screen takes back a part of what was typed, the caret would jump to the end.
  useLayoutEffect(() => {
    const last = typed.current;
    if (!last || last.text.length <= text.length) return;
    const caret = last.caret - (last.text.length - text.length);
    last.field.setSelectionRange(caret, caret);
    typed.current = undefined;
  }, [text]);

  return (
    <View>
      <Text style={[styles.text, style]} aria-hidden>
        {pieces.map((piece, place) => (
          <Text key={place} style={piece.color !== undefined && { color: piece.color }}>
            {piece.text}
          </Text>
        ))}
        {/* A line that has just begun counts only with something in it. */}
        {'\u200b'}
      </Text>
      <TextInput
        {...input}
        onChange={(event) => {
          const field = event.target as unknown as HTMLTextAreaElement;
          typed.current = { field, text: field.value, caret: field.selectionStart };
          onChange?.(event);
        }}
        multiline
        value={text}
        style={[styles.text, style, styles.input, unseen]}
      />
    </View>
  );
}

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
