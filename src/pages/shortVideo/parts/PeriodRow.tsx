/*
 * Draws a date label and one button for each period, and keeps no state of its own. A tap hands
 * the period's key to onChange, and the highlight moves only once the parent passes that key back
 * as value.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /**
   * Keys must differ: they serve as React keys and decide which button is chosen, so two equal
   * ones would both light up.
   */
  periods: readonly { key: number; label: string }[];
  /**
   * Compared strictly with the keys; a value that matches none leaves every button plain.
   */
  value: number;
  /** The chosen one can be tapped too. */
  onChange: (key: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** The days that the figures below are of. */
export const PeriodRow = ({ periods, value, onChange, style }: Props) => (
  <View style={[styles.row, style]}>
    <Text style={styles.label}>日期</Text>
    {periods.map(({ key, label }) => (
      <Pressable
        key={key}
        style={({ pressed }) => [styles.period, key === value && styles.chosen, pressed && styles.pressed]}
        onPress={() => onChange(key)}
        hitSlop={8}
        accessibilityRole="button"
        aria-selected={key === value}
      >
        <Text style={[styles.text, key === value && styles.chosenText]}>{label}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * The radius of 26 is half the height of 52, which makes the ends round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  label: { marginRight: scaleSize(8), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  period: {
    minWidth: scaleSize(136),
    height: scaleSize(52),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(26),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  chosen: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR },
  pressed: { opacity: 0.7 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  chosenText: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
