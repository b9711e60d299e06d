/*
 * Draws a horizontally scrolling strip of calendar days, fed by a paged list that the caller owns.
 * Once the days are there it jumps to the wanted first one, and scrolling near the end asks the
 * caller for more. What follows the last day depends on the refresh state: a spinner, a retry
 * button, a notice that there is nothing, or no element at all.
 */
import { useEffect, useRef } from 'react';
import { ActivityIndicator, Image, Pressable, type ScrollView, StyleSheet, Text, View } from 'react-native';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { isLoading, RefreshState } from '@/core/paging/RefreshState';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { CalendarEntry } from '@/services/postersService';

interface Props {
  days: PagedListSource<CalendarEntry>;
  /**
   * Besides adding the picture this widens a day from 156 to 212 design units and puts date and
   * weekday side by side instead of one below the other.
   */
  hasPictures?: boolean;
  /** The marked day. */
  chosenId?: string;
  /** Stands first when the strip appears. */
  firstId?: string;
  onPress: (day: CalendarEntry) => void;
  /** Near the end of the strip. */
  onEnd?: () => void;
}

/**
 * Share of the visible width that may remain before more days are requested: in a strip 400 wide,
 * fewer than 80.
 */
const NEAR = 0.2;
/**
 * Milliseconds before the jump. A scroll sent before the days are laid out would have no content
 * to move over.
 */
const UNTIL_DRAWN = 100;

/** Solar terms or festivals side by side, the next one first. */
export function DayStrip({ days, hasPictures = false, chosenId, firstId, onPress, onEnd }: Props) {
  const strip = useRef<ScrollView>(null);
  const width = scaleSize(hasPictures ? WIDTH.withPicture : WIDTH.plain);
  // Gives -1 when the day is not among the loaded rows; the effect runs again when a later page
  // changes that.
  const first = days.rows.findIndex(({ id }) => isSameId(id, firstId));
  // biome-ignore lint/correctness/useExhaustiveDependencies: further days do not move the strip
  useEffect(() => {
    // Covers both -1, not found, and 0, which already stands first.
    if (first <= 0) return;
    // With plain days at a scale of 1, index 3 gives 3 × (156 + 16) = 516. The left padding of 24
    // is not counted, so the day stops 24 from the edge, just as the first one does at rest.
    const timer = setTimeout(() => strip.current?.scrollTo({ x: first * (width + GAP), animated: false }), UNTIL_DRAWN);
    // Drops a pending jump when the rows change again or the strip goes away.
    return () => clearTimeout(timer);
  }, [first, days.version]);

  return (
    <SideScroller
      ref={strip}
      style={styles.strip}
      contentContainerStyle={styles.days}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        const left = contentSize.width - contentOffset.x - layoutMeasurement.width;
        // Scroll events keep coming while a page loads, and the Idle check keeps them from asking
        // again. After a failure it holds too, so the retry button is the way on.
        if (left < layoutMeasurement.width * NEAR && days.refreshState === RefreshState.Idle) onEnd?.();
      }}
    >
      {days.rows.map((day) => (
        <Pressable
          key={day.id}
          style={({ pressed }) => [
            styles.day,
            { width },
            isSameId(day.id, chosenId) && styles.chosen,
            pressed && styles.pressed,
          ]}
          onPress={() => onPress(day)}
          accessibilityRole="button"
          aria-selected={isSameId(day.id, chosenId)}
        >
          {hasPictures && <NetworkPicture uri={(day.imageUrl ?? '') + watermark.default.s} style={styles.picture} />}
          <Text style={styles.name} numberOfLines={1}>
            {day.name}
          </Text>
          <View style={hasPictures && styles.line}>
            <Text style={styles.date}>{(day.calendarDate ?? '').replaceAll('-', '.')}</Text>
            <Text style={styles.date}>{(day.week ?? '').replaceAll('星期', '周')}</Text>
          </View>
          <Text style={styles.count}>{`${day.dayCont}天后`}</Text>
        </Pressable>
      ))}
      <End days={days} />
    </SideScroller>
  );
}

/**
 * Closes the strip according to the refresh state. With no rows yet it takes the width of 700
 * design units to fill the strip by itself; behind existing days it is as wide as its content.
 */
function End({ days: { rows, refreshState, loadNext } }: Pick<Props, 'days'>) {
  if (isLoading(refreshState)) {
    return (
      <View style={[styles.end, !rows.length && styles.alone]}>
        <ActivityIndicator size="small" color={TEXT_COLOR.T_999} />
        <Text style={styles.date}>数据加载中…</Text>
      </View>
    );
  }
  if (refreshState === RefreshState.Failure) {
    return (
      <Pressable style={[styles.end, !rows.length && styles.alone]} onPress={loadNext} accessibilityRole="button">
        <Image source={require('@/images/common/EmptyStates/loading_failed.png')} style={styles.endPicture} />
        <Text style={styles.date}>加载失败，暂无获取相关数据</Text>
        <Text style={styles.retry}>重新加载</Text>
      </Pressable>
    );
  }
  // Idle and the remaining states draw nothing after the last day.
  if (refreshState !== RefreshState.EmptyData) return null;
  return (
    <View style={[styles.end, styles.alone]}>
      <Image source={require('@/images/common/EmptyStates/empty_data.png')} style={styles.endPicture} />
      <Text style={styles.date}>空空如也，暂无数据</Text>
    </View>
  );
}

const WIDTH = { withPicture: 212, plain: 156 };
/**
 * Scaled here, unlike WIDTH, which DayStrip scales itself. The jump and the layout both use it, so
 * they have to share this one value.
 */
const GAP = scaleSize(16);

const styles = StyleSheet.create({
  strip: { flex: 1 },
  days: { gap: GAP, paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(12) },
  day: {
    gap: scaleSize(4),
    paddingBottom: scaleSize(12),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixelRatio(2),
    borderRadius: scaleSize(12),
    borderColor: '#F5F8FD',
    backgroundColor: '#F5F8FD',
    overflow: 'hidden',
  },
  chosen: { borderColor: TEXT_COLOR.THEME },
  pressed: { opacity: 0.7 },
  picture: { width: '100%', height: scaleSize(130), marginBottom: scaleSize(4) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  line: { flexDirection: 'row', gap: scaleSize(10) },
  date: { textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  count: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.THEME },
  end: { alignItems: 'center', alignSelf: 'center', gap: scaleSize(8), paddingHorizontal: scaleSize(24) },
  alone: { width: scaleSize(700) },
  endPicture: { width: scaleSize(120), height: scaleSize(100), resizeMode: 'contain' },
  retry: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.THEME },
});
