/*
 * Sets labelled totals next to each other, in one of two layouts built from the same tiles. By
 * default they have a fixed width and scroll sideways; with `isWide` they share the full width and
 * nothing scrolls.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { FinanceTile } from '../finance/useFinanceTotals';

interface Props {
  tiles: FinanceTile[];
  /** Along the phone's long side, which has room for all of them. */
  isWide?: boolean;
}

/** The totals of a list side by side. */
export function TotalsStrip({ tiles, isWide = false }: Props) {
  // Keyed by position, since labels need not be unique. The first tile gets no line on its left.
  const drawn = tiles.map(({ label, value }, index) => (
    <View key={index} style={[styles.tile, isWide && styles.share, index > 0 && styles.parted]}>
      <Text style={styles.label} numberOfLines={1}>
        {label}
      </Text>
      <Text style={styles.value} numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Text>
    </View>
  ));
  // Equal shares need a parent of bounded width, so the tiles stand in a plain row here and not in
  // the scroller.
  if (isWide) return <View style={styles.strip}>{drawn}</View>;
  return <SideScroller style={styles.strip}>{drawn}</SideScroller>;
}

/**
 * `share` has to follow `tile` in the style list: its automatic width then replaces the fixed 240.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', flexGrow: 0, backgroundColor: '#FFFFFF' },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
    width: scaleSize(240),
    height: scaleSize(136),
    paddingHorizontal: scaleSize(12),
  },
  share: { flex: 1, width: 'auto' },
  parted: { borderLeftWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  label: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  value: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
