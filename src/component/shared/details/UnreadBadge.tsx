/*
 * Turns a count into a short text and a width that fits it, then draws both as a pill inside a
 * slightly larger ring.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * 99 reads "99" and 100 reads "99+", so no text is longer than three characters.
 */
export const valueToString = (value: number) => (value < 100 ? String(value) : '99+');

/**
 * The limits must agree with those of the text: 7 gets 32 design units, as wide as the pill is
 * high and so a circle, 42 gets 46, and "99+" gets 60.
 */
export function valueToWidth(value: number) {
  if (value < 10) return scaleSize(32);
  return scaleSize(value < 100 ? 46 : 60);
}

interface Props {
  /**
   * Left out it counts as 1; a 0 is drawn as "0", so hiding the badge is up to the caller.
   */
  value?: number;
  containerStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** How many messages wait: a red pill in a white ring. */
export function UnreadBadge({ value = 1, containerStyle, badgeStyle, textStyle }: Props) {
  const width = valueToWidth(value);
  return (
    <View style={[styles.ring, { width: width + 4 }, containerStyle]}>
      <View style={[styles.pill, { width }, badgeStyle]}>
        <Text style={[styles.text, textStyle]}>{valueToString(value)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    height: scaleSize(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  pill: {
    height: scaleSize(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(16),
    backgroundColor: TEXT_COLOR.T_FF3B30,
  },
  text: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(32),
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
  },
});
