/*
 * Draws a list of answers as horizontal bars, each with its text and number on top, under a line
 * with two headings. A bar's width follows from its value's share of allFansNum, mapped onto the
 * range from LEAST to TRACK. Long lists start cut down to FEW rows, and a button below switches
 * between the short and the full list.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { shareOf } from '@/core/utils/shareOf';
import type { FansShare } from '@/services/videoFigureRecords';

interface Props {
  /** Over the answers, and over the numbers. */
  heads: [string, string];
  /**
   * Shown in the order received; nothing is sorted here, so the caller's order decides which rows
   * remain while the list is closed.
   */
  shares: FansShare[];
  /**
   * The whole that a value is measured against, not the largest value in the list.
   */
  allFansNum?: number;
}

/**
 * Five entries show without a button; with six, the button appears and opens the last one.
 */
const FEW = 5;

/** How many fans have given each answer, as bars. */
export function ShareBars({ heads, shares, allFansNum }: Props) {
  const [isOpen, setOpen] = useState(false);
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  // A share of 0 gives LEAST, 0.5 the middle between LEAST and TRACK, and 1 the full TRACK.
  const widthOf = (value: number) => (TRACK - LEAST) * shareOf(value, allFansNum) + LEAST;

  return (
    <View style={styles.bars}>
      <View style={styles.heads}>
        {heads.map((head) => (
          <Text key={head} style={styles.head}>
            {head}
          </Text>
        ))}
      </View>
      {(isOpen ? shares : shares.slice(0, FEW)).map(({ item, value }, place) => (
        <View key={place} style={styles.track}>
          <LinearGradient
            colors={BAR}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.bar, { width: widthOf(value) }]}
          />
          <Text style={styles.item} numberOfLines={1}>
            {item || '-'}
          </Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
      {shares.length > FEW && (
        <Pressable style={styles.more} onPress={() => setOpen(!isOpen)} hitSlop={8} accessibilityRole="button">
          <Text style={styles.moreText}>{isOpen ? '收起' : '查看更多'}</Text>
          <Arrow size={scaleSize(28)} color={TEXT_COLOR.T_999} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * A number and not a percentage, because widthOf calculates with it. The track's style uses the
 * same constant, so a full bar ends exactly at the track's edge.
 */
const TRACK = deviceWidth - scaleSize(96);
/**
 * Even a value of 0 keeps a bar this wide.
 */
const LEAST = scaleSize(160);
const BAR = ['#A9CBF6', '#D3E4FB'] as const;

/**
 * The bar is positioned absolutely and rendered before the texts, so it lies beneath them and
 * starts at the track's edge, while the track's padding moves the texts in.
 */
const styles = StyleSheet.create({
  bars: { gap: scaleSize(16) },
  heads: { flexDirection: 'row', justifyContent: 'space-between' },
  head: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: TRACK,
    height: scaleSize(56),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(8),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  bar: { position: 'absolute', top: 0, left: 0, bottom: 0, borderRadius: scaleSize(8) },
  item: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TITLE },
  value: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(6),
    paddingTop: scaleSize(8),
  },
  moreText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
