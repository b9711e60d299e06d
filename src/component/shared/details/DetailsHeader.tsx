import { LinearGradient } from 'expo-linear-gradient';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { headerH, StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export interface HeaderControl {
  icon: PictureSource;
  /** What it does, for those who cannot see it. */
  label: string;
  onPress: () => unknown;
  /** Of its own, as of a heart that is filled; else it goes with the header. */
  color?: string;
}

interface Props {
  title?: string;
  /** Over the picture too, which is a plain ground and needs no shade. */
  isTitled?: boolean;
  /** From the start, over a light ground. */
  isDark?: boolean;
  controls: HeaderControl[];
  /** Without it there is no way back, as on the page of a tab. */
  onBack?: () => void;
  /** Stands at the left in the place of the way back, in the header's colour. */
  left?: (color: string) => ReactNode;
  /** How far the page has been scrolled. */
  scrolled: Animated.Value;
  /** Scrolled so far, the header is white. */
  fadeEnd: number;
}

const BAR = scaleSize(88);
export const DETAILS_HEADER = headerH + BAR;
/** The first points of scrolling change nothing. */
const FADE_START = 10;

/** Lies over the picture of a details page and turns white as that scrolls away. */
export function DetailsHeader({
  title,
  isTitled = false,
  isDark = false,
  controls,
  onBack,
  left,
  scrolled,
  fadeEnd,
}: Props) {
  const end = Math.max(fadeEnd, FADE_START + 1);
  const isWhite = useReached(scrolled, end / 2);
  const opacity = scrolled.interpolate({
    inputRange: [FADE_START - 0.01, FADE_START, end],
    outputRange: [0, FADE_START / end, 1],
    extrapolate: 'clamp',
  });
  const color = isWhite || isDark ? TEXT_COLOR.TEXT_VVI_COLOR : '#FFFFFF';

  return (
    <View style={styles.header}>
      {!isTitled && (
        <Animated.View style={[styles.shade, { opacity: Animated.subtract(1, opacity) }]}>
          <LinearGradient colors={['rgba(0,0,0,0.45)', 'rgba(0,0,0,0)']} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
      <Animated.View style={[styles.white, { opacity }]} />
      <StatusBarSpacer containStyle={styles.spacer} />
      <View style={styles.bar}>
        {left?.(color) ?? (
          <HeaderControls
            controls={onBack ? [{ icon: ChevronLeft, label: '返回', onPress: onBack }] : []}
            color={color}
          />
        )}
        {(isWhite || isTitled) && title !== undefined && (
          <Text style={[styles.title, { color }]} numberOfLines={1} accessibilityRole="header">
            {title}
          </Text>
        )}
        <HeaderControls controls={controls} color={color} />
      </View>
      {isWhite && <View style={styles.line} />}
    </View>
  );
}

export const HeaderControls = ({ controls, color }: { controls: HeaderControl[]; color: string }) => (
  <View style={styles.controls}>
    {controls.map(({ icon, label, onPress, color: own = color }) => (
      <Pressable
        key={label}
        onPress={() => void onPress()}
        hitSlop={8}
        style={({ pressed }) => [styles.control, pressed && styles.pressed]}
        accessibilityRole="button"
        accessibilityLabel={label}
      >
        <Picture source={icon} style={styles.icon} color={own} />
      </Pressable>
    ))}
  </View>
);

/** Whether a page has been scrolled as far as `offset`; draws anew only when that changes. */
export function useReached(scrolled: Animated.Value, offset: number) {
  const [isReached, setReached] = useState(false);
  useEffect(() => {
    const listener = scrolled.addListener(({ value }) => setReached(value >= offset));
    return () => scrolled.removeListener(listener);
  }, [scrolled, offset]);
  return isReached;
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 3, pointerEvents: 'box-none' },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: scaleSize(176), pointerEvents: 'none' },
  white: { ...StyleSheet.absoluteFillObject, backgroundColor: '#FFFFFF', pointerEvents: 'none' },
  spacer: { backgroundColor: 'transparent' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: BAR,
    paddingHorizontal: scaleSize(16),
    pointerEvents: 'box-none',
  },
  title: {
    position: 'absolute',
    left: scaleSize(176),
    right: scaleSize(176),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
  },
  controls: { flexDirection: 'row', alignItems: 'center' },
  control: { padding: scaleSize(12) },
  pressed: { opacity: 0.7 },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  line: { height: pixelRatio(1), backgroundColor: LINE_COLOR.LINE_EEEEEE },
});
