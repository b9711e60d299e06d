/*
 * Shows a bar in which the headlines pass one by one. LineTicker runs the lines and reports the
 * one in view, and the bar remembers its place. A tap therefore opens the list with the headline
 * that was visible at that moment, together with all the others. The same headline is read out as
 * the label of the button.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Newspaper from 'lucide-react-native/icons/newspaper';
import { memo, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { LineTicker } from '@/component/shared/lists/LineTicker';
import { BURIED_API } from '@/core/BURIED_API';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HeadlineItem } from './headlines';

/** One headline at a time; the next one comes from below. */
export const HeadlineTicker = memo(function HeadlineTicker({ headlines }: { headlines: HeadlineItem[] }) {
  // Set by LineTicker through onShow; nothing else changes it.
  const [place, setPlace] = useState(0);
  // The remainder keeps the place valid when a shorter list arrives: place 4 of three headlines
  // gives 1. The list must not be empty, because 0 % 0 is NaN and there would be no headline to
  // read the value from.
  const shown = headlines[place % headlines.length];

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
      <LineTicker lines={headlines.map(({ value }) => value)} onShow={setPlace} style={styles.window} />
      <Picture source={ChevronRight} style={styles.arrow} color={TEXT_COLOR.T_999} />
    </Pressable>
  );
});

/**
 * The window starts from a computed width, then grows or shrinks to fill what the other parts
 * leave.
 */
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
  window: { width: deviceWidth - scaleSize(283), flexGrow: 1, flexShrink: 1 },
  arrow: { width: scaleSize(32), height: scaleSize(32), marginLeft: scaleSize(12) },
});

/**
 * Shares the outer box, so changes to its height or margins also reach whoever uses this style.
 */
export const tickerStyle = styles.ticker;
