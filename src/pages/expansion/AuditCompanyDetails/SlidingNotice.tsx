/*
 * Moves a line of text to the left without end. Two copies stand side by side; once the first has
 * gone by its full width, the second stands where the first began, so the jump back to 0 can't be
 * seen. It runs when the text has been measured and isMoving is true.
 */
import Megaphone from 'lucide-react-native/icons/megaphone';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, ScrollView, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** The blanks keep it apart from its second copy. */
const NOTICE = '点击【通过】确认信息无误；若信息有误，请联系平台客服处理         ';
/** Layout units a millisecond. */
const SPEED = scaleSize(50) / 1000;

/** What the button below it means, passing by for as long as the page is open. */
export function SlidingNotice({ isMoving }: { isMoving: boolean }) {
  // Stays 0 until the first copy is laid out. The rounding keeps tiny differences in layout from
  // starting the slide over.
  const [width, setWidth] = useState(0);
  const place = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    if (!isMoving || !width) return;
    // The duration grows with the width, so the speed stays the same: at 0.025 units a
    // millisecond, 500 units take 20,000 ms. Linear easing avoids slowing down at each turn.
    const slide = Animated.loop(
      Animated.timing(place, {
        toValue: -width,
        duration: width / SPEED,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    slide.start();
    // Ends the old loop before one with another width starts, and when the page closes.
    return () => slide.stop();
  }, [isMoving, width, place]);

  // The horizontal ScrollView lets the text take its full width on one line and cuts off what
  // sticks out; the finger can't move it.
  return (
    <View style={styles.bar}>
      <Megaphone size={scaleSize(32)} color={TEXT_COLOR.T_FFF} strokeWidth={1.75} />
      <ScrollView horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false} style={styles.window}>
        <Animated.View style={[styles.strip, { transform: [{ translateX: place }] }]}>
          <Text style={styles.text} onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}>
            {NOTICE}
          </Text>
          <Text style={styles.text} aria-hidden>
            {NOTICE}
          </Text>
        </Animated.View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: scaleSize(72),
    paddingHorizontal: scaleSize(32),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  window: { flex: 1 },
  strip: { flexDirection: 'row' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_FFF },
});
