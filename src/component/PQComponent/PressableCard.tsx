import { Pressable, type PressableProps } from 'react-native';

interface Props extends Omit<PressableProps, 'accessibilityRole' | 'accessible'> {
  /** Something in it has an action of its own (call, copy, follow). */
  holdsButton?: boolean;
}

/**
 * A row or card that opens something when it is tapped. A browser allows no button inside a button, and a screen reader
 * would read both as one: a card that holds one is none itself,
 * nor may it be disabled, which would disable all that stands in it.
 */
export const PressableCard = ({ holdsButton = false, disabled, onPress, ...props }: Props) => (
  <Pressable
    {...props}
    disabled={disabled && !holdsButton}
    onPress={disabled ? undefined : onPress}
    accessible={!holdsButton}
    accessibilityRole={holdsButton ? undefined : 'button'}
  />
);
