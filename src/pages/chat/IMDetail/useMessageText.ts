import { useRef } from 'react';
import type { TextInput, TextInputSelectionChangeEvent } from 'react-native';
import { imActions } from '@/im/imActions';
import { appStore, useAppDispatch, useAppSelector } from '@/store/appStore';
import { TEXT_LIMIT, typedText, withoutLastCharacter } from './rules';

/**
 * The text being written. It lives in the store and nowhere else, so that whatever ends the chat finds its last
 * letters there.
 */
export function useMessageText() {
  const dispatch = useAppDispatch();
  const text = useAppSelector(({ im }) => im.inputText);
  const input = useRef<TextInput>(null);
  const selection = useRef({ start: text.length, end: text.length });
  const write = (next: string) => dispatch(imActions.updateIMInputText(next));

  /** Replaces what is selected, or what `from` makes of the text before the cursor. */
  const edit = (inserted: string, from = (before: string) => before) => {
    const { inputText } = appStore.getState().im;
    const { start, end } = selection.current;
    const before = from(inputText.slice(0, start)) + inserted;
    const next = before + inputText.slice(end);
    if (next.length > TEXT_LIMIT) return;
    selection.current = { start: before.length, end: before.length };
    write(next);
  };

  return {
    text,
    input,
    insert: (inserted: string) => edit(inserted),
    removeLast() {
      const { start, end } = selection.current;
      edit('', start === end ? withoutLastCharacter : undefined);
    },
    inputProps: {
      value: text,
      onChangeText(typed: string) {
        const next = typedText(typed, text);
        // Dictation and pasting may not tell where they end: before whatever stood behind the cursor.
        const end = Math.max(0, next.length - (text.length - selection.current.end));
        selection.current = { start: end, end };
        write(next);
      },
      /** A change from outside moves the mark of an input that nobody writes in. */
      onSelectionChange({ nativeEvent }: TextInputSelectionChangeEvent) {
        if (input.current?.isFocused()) selection.current = nativeEvent.selection;
      },
    },
  };
}
