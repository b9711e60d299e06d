/*
 * Draws a list of ways as equal buttons that wrap into rows, for the sheet and for the bar below a
 * poster. The caller's style comes after the own one and can override it.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { SoftIcon, type Tone } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export interface ShareWay {
  /**
   * Also the React key, so no two ways in one list may share it.
   */
  text: string;
  icon: PictureSource;
  tone: Tone;
  onPress: () => unknown;
}

/**
 * Three ways get 33.3% each and four get 25%; with six the width stays at 25%, and two stand in a
 * second row.
 */
const PER_ROW = 4;

/** The buttons of a share sheet, side by side; what does not fit stands below. */
export const ShareWays = ({ ways, style }: { ways: readonly ShareWay[]; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.ways, style]}>
    {ways.map(({ text, icon, tone, onPress }) => (
      <Pressable
        key={text}
        style={({ pressed }) => [
          styles.way,
          { width: `${100 / Math.min(ways.length, PER_ROW)}%` },
          pressed && styles.pressed,
        ]}
        onPress={() => void onPress()}
        accessibilityRole="button"
      >
        <SoftIcon icon={icon} tone={tone} size={88} />
        <Text style={styles.text}>{text}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * The widths of a full row add up to 100%, so a gap between columns would push the last button
 * down; only rows have one.
 */
const styles = StyleSheet.create({
  ways: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'stretch',
    rowGap: scaleSize(28),
    paddingVertical: scaleSize(28),
    backgroundColor: '#FFFFFF',
  },
  way: { alignItems: 'center', gap: scaleSize(12) },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
});
