import { type ComponentType, createElement } from 'react';

type TextPart = ComponentType<{ allowFontScaling?: boolean }>;

const withoutFontScaling =
  (Original: TextPart): TextPart =>
  (props) =>
    createElement(Original, { allowFontScaling: false, ...props });

/** The system's font-size setting changes no text of the app: its layouts are drawn for one size. */
function fix<Name extends string>(parts: Record<Name, TextPart>, name: Name) {
  const original = parts[name];
  // What stands on the original, such as the state of inputs, is asked for here too. A getter takes no new value.
  const value = Object.assign(withoutFontScaling(original), original);
  Object.defineProperty(parts, name, { value, enumerable: true });
}

const parts: Record<'Text' | 'TextInput', TextPart> & { Animated: { Text: TextPart } } = require('react-native');
fix(parts, 'Text');
fix(parts, 'TextInput');
fix(parts.Animated, 'Text');
