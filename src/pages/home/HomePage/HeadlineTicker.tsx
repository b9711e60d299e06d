import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Newspaper from 'lucide-react-native/icons/newspaper';
import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { BURIED_API } from '@/core/BURIED_API';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HeadlineItem } from './headlines';

const STAY = 3500;
const LINE = scaleSize(48);

/** One headline at a time; the next one comes from below. */
export function HeadlineTicker({ headlines }: { headlines: HeadlineItem[] }) {
  const [first, setFirst] = useState(0);
  const up = useRef(new Animated.Value(0)).current;
  const count = headlines.length;
  const shown = headlines[first % count];

  useLayoutEffect(() => {
    up.setValue(0);
    if (count < 2) return;
    const move = Animated.timing(up, {
      toValue: -LINE,
      delay: STAY,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web',
    });
    move.start(({ finished }) => finished && setFirst((first + 1) % count));
    return () => move.stop();
  }, [first, count, up]);

  return (
    <Pressable
      style={styles.ticker}
      accessibilityRole="button"
      accessibilityLabel={`头条：${shown.value}`}
      onPress={() =>
        NavigationService.goPage({ item: shown, listData: headlines }, 'PQHeadlinesList', BURIED_API.HOME_HEADLINES)
      }
    >
      <Picture source={Newspaper} style={styles.icon} color={TEXT_COLOR.TEXT_FF6010_COLOR} />
      <Text style={styles.name}>头条</Text>
      <View style={styles.window}>
        <Animated.View style={{ transform: [{ translateY: up }] }}>
          {[shown, headlines[(first + 1) % count]].map(({ id, value }, place) => (
            <Text key={`${id}${place}`} style={styles.line} numberOfLines={1}>
              {value}
            </Text>
          ))}
        </Animated.View>
      </View>
      <Picture source={ChevronRight} style={styles.arrow} color={TEXT_COLOR.T_999} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  ticker: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(88),
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  icon: { width: scaleSize(36), height: scaleSize(36) },
  name: {
    marginLeft: scaleSize(8),
    marginRight: scaleSize(20),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  window: { width: deviceWidth - scaleSize(283), flexGrow: 1, flexShrink: 1, height: LINE, overflow: 'hidden' },
  line: { height: LINE, lineHeight: LINE, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.SUBTITLE },
  arrow: { width: scaleSize(32), height: scaleSize(32), marginLeft: scaleSize(12) },
});

export const tickerStyle = styles.ticker;
