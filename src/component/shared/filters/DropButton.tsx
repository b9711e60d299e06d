import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  /** Shown while nothing applies. */
  idle: string;
  /** What applies, in blue; it may have two lines. */
  applied?: string;
  /** In place of the arrow. */
  icon?: typeof ChevronDown;
  isOpen: boolean;
  /** Four or more share the bar: a day needs small digits. */
  isCrowded?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Opens a panel below the bar it stands in. */
export function DropButton({ idle, applied, icon, isOpen, isCrowded = false, onPress, style }: Props) {
  const color = applied || isOpen ? TEXT_COLOR.THEME : TEXT_COLOR.TITLE;
  const text = applied || idle;
  const isSmall = text.includes('\n') || (isCrowded && text.length > 8);
  const Icon = icon ?? (isOpen ? ChevronUp : ChevronDown);
  return (
    <Pressable style={[styles.button, style]} onPress={onPress} accessibilityRole="button" aria-expanded={isOpen}>
      <Text style={[styles.text, isSmall && styles.small, { color }]} numberOfLines={text.split('\n').length}>
        {text}
      </Text>
      <Icon size={scaleSize(28)} color={color} strokeWidth={1.75} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scaleSize(8) },
  text: { flexShrink: 1, fontSize: setSpText(28) },
  small: { fontSize: setSpText(22) },
});
