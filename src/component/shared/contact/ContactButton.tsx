/*
 * Draws one of two round icon buttons, picked by `way`, and leaves the action wholly to `onPress`.
 * Icon and spoken label come from the same table entry, so they cannot disagree.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { Pressable, StyleSheet } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/**
 * The keys are also the type of `way`: an entry added here is accepted by the props at once.
 */
const ways = {
  chat: { label: '咨询', Icon: MessageCircle },
  call: { label: '拨打', Icon: Phone },
};

interface Props {
  way: keyof typeof ways;
  name?: string;
  onPress: () => void;
}

/** The round button right of a person, to write to or to call him. */
export function ContactButton({ way, name = '', onPress }: Props) {
  // Without a name the spoken label is the bare verb, as "拨打".
  const { label, Icon } = ways[way];
  return (
    <Pressable
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label + name}
    >
      <Icon size={scaleSize(34)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
    </Pressable>
  );
}

const BUTTON = scaleSize(68);

const styles = StyleSheet.create({
  button: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
    backgroundColor: '#EAF2FD',
  },
  pressed: { opacity: 0.6 },
});
