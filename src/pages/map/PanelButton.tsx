import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  text: string;
  /** Something is chosen behind it. */
  isSet: boolean;
  /** Whether the text is blue; by default when something is chosen. */
  isTextBlue?: boolean;
  isOpen: boolean;
  onPress: () => void;
}

/** Opens a panel under the bar it stands in; its triangle says whether it is open. */
export const PanelButton = ({ text, isSet, isTextBlue = isSet, isOpen, onPress }: Props) => (
  <Pressable style={styles.button} onPress={onPress} accessibilityRole="button" aria-expanded={isOpen}>
    <Text style={[styles.text, isTextBlue && styles.blue]} numberOfLines={1}>
      {text}
    </Text>
    <View style={[styles.triangle, isOpen && styles.up, isSet && styles.setTriangle]} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(10),
    height: '100%',
    paddingHorizontal: scaleSize(16),
  },
  text: { flexShrink: 1, fontSize: setSpText(26), color: TEXT_COLOR.T_333 },
  blue: { color: TEXT_COLOR.THEME },
  triangle: {
    borderLeftWidth: scaleSize(8),
    borderRightWidth: scaleSize(8),
    borderTopWidth: scaleSize(10),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: TEXT_COLOR.T_999,
  },
  up: { transform: [{ rotate: '180deg' }] },
  setTriangle: { borderTopColor: TEXT_COLOR.THEME },
});
