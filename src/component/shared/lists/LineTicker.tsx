/*
 * Draws the present line and the one after it in a window one line high, waits, slides both up by
 * one line, and then makes the second the present one. Each finished move sets `first`, which runs
 * the effect again for the next line.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  lines: readonly string[];
  /** The place of the line on show, whenever another one has come. */
  onShow?: (place: number) => void;
  /** Milliseconds for which a line can be read. */
  stay?: number;
  /** Longer texts take two rows in smaller print. */
  isLong?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const LINE = scaleSize(48);
const LONG = scaleSize(64);

/** One line at a time; the next one comes from below. */
export function LineTicker({ lines, onShow, stay = 3500, isLong = false, style, textStyle }: Props) {
  const [first, setFirst] = useState(0);
  const up = useRef(new Animated.Value(0)).current;
  const count = lines.length;
  // A new `onShow` is taken up through the ref without restarting the move.
  const newestOnShow = useRef(onShow);
  newestOnShow.current = onShow;

  // A layout effect puts the offset back to 0 before the new lines are painted, so the line that
  // has just slid in seems to stay put.
  useLayoutEffect(() => {
    up.setValue(0);
    newestOnShow.current?.(first % Math.max(count, 1));
    if (count < 2) return;
    const move = Animated.timing(up, {
      toValue: isLong ? -LONG : -LINE,
      delay: stay,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web',
    });
    // A stopped move reports `finished` as false, so the cleanup does not advance. With three
    // lines, place 2 is followed by 3 % 3 = 0.
    move.start(({ finished }) => finished && setFirst((first + 1) % count));
    return () => move.stop();
  }, [first, count, up, stay, isLong]);

  return (
    <View style={[styles.window, isLong && styles.longWindow, style]}>
      <Animated.View style={{ transform: [{ translateY: up }] }}>
        {[first, first + 1].map((place) => (
          <Text key={place} style={[styles.line, isLong && styles.longLine, textStyle]} numberOfLines={isLong ? 2 : 1}>
            {lines[place % Math.max(count, 1)]}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { height: LINE, overflow: 'hidden' },
  longWindow: { height: LONG },
  line: { height: LINE, lineHeight: LINE, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.SUBTITLE },
  longLine: { height: LONG, lineHeight: LONG / 2, fontSize: TEXT_FONTSIZE.TEXT_11_SIZE },
});
