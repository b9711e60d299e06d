/*
 * Shows the finance totals for a chosen period as tiles: the first across the full width, the
 * others two to a row. The period lives in query, which feeds useFinanceTotals and is replaced
 * when the filter changes. If loading has failed, a notice above the tiles starts it again, and
 * the main button opens the list of contracts for the same period.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { NoticeBar } from '@/component/shared/details/NoticeBar';
import { Page } from '@/component/shared/page/Page';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { DateRangeFilter } from '../finance/DateRangeFilter';
import { type DateRangeChoice, rangeUntilToday } from '../finance/dateRange';
import { type FinanceTile, useFinanceTotals } from '../finance/useFinanceTotals';

/** What the network earns with the brands of its stores. */
export default function BrandFinanceData() {
  // Starts with the week up to today; the function form works that out on the first render only.
  const [query, setQuery] = useState<{ range: DateRangeChoice }>(() => ({ range: rangeUntilToday('week') }));
  const { tiles, hasFailed, reload } = useFinanceTotals(query);
  // Relies on the order of the tiles: the first must be the one for the full width. The rest fill
  // the second card in pairs, and the bare tile after them takes one more half, which completes
  // the last row when their number is odd.
  const [brands, ...amounts] = tiles;
  // Hands the period on, so the list opens with the range chosen here instead of its own default.
  const openList = () => NavigationService.goPage({ screenDate: query.range }, 'BrandFinanceDataList');

  return (
    <Page title="品牌财务" hideUnderLine mainButton={{ text: '查看具体数据', onPress: openList }}>
      <DateRangeFilter screenDate={query.range} changeDate={(range) => setQuery({ range })}>
        <ScrollView contentContainerStyle={styles.content}>
          {hasFailed && (
            <Pressable onPress={reload} accessibilityRole="button">
              <NoticeBar text="加载失败，点击重新加载" />
            </Pressable>
          )}
          <View style={styles.card}>
            <Tile {...brands} isWhole />
          </View>
          <View style={styles.card}>
            {amounts.map((tile, index) => (
              <Tile key={index} {...tile} isLeft={index % 2 === 0} isBelow={index > 1} />
            ))}
            <View style={[styles.tile, styles.below]} />
          </View>
        </ScrollView>
      </DateRangeFilter>
    </Page>
  );
}

/**
 * The flags only place a tile in its card. Among the amounts, index 0 gets a line on its right,
 * index 1 none, index 2 one on its right and one on top.
 */
type TileProps = FinanceTile & { isWhole?: boolean; isLeft?: boolean; isBelow?: boolean };

/**
 * Read out as one element, label first, though the value stands on top. A long value shrinks to
 * stay on one line.
 */
const Tile = ({ label, value, isWhole, isLeft, isBelow }: TileProps) => (
  <View
    style={[styles.tile, isWhole && styles.whole, isLeft && styles.left, isBelow && styles.below]}
    accessible
    accessibilityLabel={`${label} ${value}`}
  >
    <Text style={styles.value} numberOfLines={1} adjustsFontSizeToFit>
      {value}
    </Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

/**
 * One width for both dividing lines. Borders count into a tile's 50% width, so two tiles still fit
 * beside each other.
 */
const LINE = pixelRatio(1);

const styles = StyleSheet.create({
  content: { gap: scaleSize(20), padding: scaleSize(24) },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  tile: {
    alignItems: 'center',
    gap: scaleSize(12),
    width: '50%',
    paddingHorizontal: scaleSize(16),
    paddingVertical: scaleSize(36),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  whole: { width: '100%' },
  left: { borderRightWidth: LINE },
  below: { borderTopWidth: LINE },
  value: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  label: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
