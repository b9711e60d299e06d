import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, NativeModules, Platform, type StyleProp, type ViewStyle } from 'react-native';

/** Ends above the open keyboard. It must fill its screen from the top. */
export function AboveKeyboard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <KeyboardAvoidingView behavior="padding" style={style}>
      {children}
    </KeyboardAvoidingView>
  );
}

/** Of what scrolls around inputs: a drag puts the keyboard away. */
export const keyboardDismissMode: 'on-drag' | 'none' = 'on-drag';

export function useKeyboardOpen() {
  const [isOpen, setIsOpen] = useState(() => Keyboard.isVisible());

  useEffect(() => {
    const time = Platform.OS === 'ios' ? 'Will' : 'Did';
    const subscriptions = [
      Keyboard.addListener(`keyboard${time}Show`, () => setIsOpen(true)),
      Keyboard.addListener(`keyboard${time}Hide`, () => setIsOpen(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return isOpen;
}

interface SystemHandling {
  keyBoardOff(value: 'off'): void;
  keyBoardOn(value: 'on'): void;
}

/** Builds for iOS may move every page above the keyboard on their own. Gives the function that lets them again. */
export function turnOffSystemHandling() {
  const handling: SystemHandling | undefined = Platform.OS === 'ios' ? NativeModules.KeyBoard : undefined;
  handling?.keyBoardOff('off');
  return () => handling?.keyBoardOn('on');
}
