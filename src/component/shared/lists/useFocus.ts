import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** The screen has slid in by then; a keyboard that comes earlier makes it stumble. */
const KEYBOARD_AFTER = 300;

/** For the text field that a screen is opened for: `<SearchInput ref={useFocus()} … />`. */
export function useFocus() {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), KEYBOARD_AFTER);
    return () => clearTimeout(timer);
  }, []);
  return input;
}
