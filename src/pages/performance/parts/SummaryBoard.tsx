/*
 * Shows a reply as a banner with two totals and, below it, rows of two figures each, in a view
 * that can be pulled to refresh. The caller owns the load and supplies totals and parts, which
 * turn its reply into labelled cells, so the board knows nothing of the reply's fields. The status
 * decides between an error with a retry and the figures, which are dimmed during loading.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { NormalHeader } from '@/component/shared/lists/NormalHeader';
import { type SpringScrollHandle, SpringScrollView } from '@/component/shared/lists/SpringScrollView';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import type { Load } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

type SummaryCell = [label: string, figure: string | number];
/**
 * The labels in a pair must differ, since each is the key of its cell.
 */
type Pair = [SummaryCell, SummaryCell];

interface Props<Reply> {
  /**
   * An error takes over the board only when there is no data. A failed refresh that still has data
   * leaves the old figures in view.
   */
  load: Load<Reply>;
  /** Drawn before the first reply too. */
  totals: (reply?: Reply) => Pair;
  /**
   * Called once there is data, unlike totals, which must also cope with undefined. Each pair
   * becomes a row, and its position chooses the colour.
   */
  parts: (reply: Reply) => Pair[];
}

/** Two totals and, row by row, what they are made of. */
export function SummaryBoard<Reply>({ load: { data, status, reload }, totals, parts }: Props<Reply>) {
  const scroller = useRef<SpringScrollHandle>(null);
  // Waits for the reload before it ends the refresh, so the header stays out while the request
  // runs. The ref may be empty by then, if the board has gone, hence the optional call.
  const refresh = async () => {
    await reload();
    scroller.current?.endRefresh();
  };

  return (
    <SpringScrollView
      ref={scroller}
      refreshHeader={NormalHeader}
      onRefresh={refresh}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      {status === 'failed' && !data ? (
        <LoadFailed onRetry={reload} />
      ) : (
        <View style={[styles.figures, status === 'loading' && styles.outdated]}>
          <LinearGradient colors={['#FFF5EC', '#FFE6DC']} end={{ x: 1, y: 1 }} style={styles.banner}>
            {totals(data).map((cell, index) => (
              <Cell key={cell[0]} cell={cell} color="#E64340" isLarge isParted={index > 0} />
            ))}
          </LinearGradient>
          {data && (
            <View style={styles.parts}>
              {parts(data).map((pair, row) => (
                <View key={row} style={[styles.row, row > 0 && styles.lined]}>
                  {pair.map((cell, index) => (
                    <Cell key={cell[0]} cell={cell} color={rowColors[row]} isParted={index > 0} />
                  ))}
                </View>
              ))}
            </View>
          )}
        </View>
      )}
    </SpringScrollView>
  );
}

/**
 * Taken by row index, one colour for each of three rows; a longer list from parts needs more
 * colours here.
 */
const rowColors = ['#337DE0', '#3CB298', '#FF6010'];

interface CellProps {
  cell: SummaryCell;
  color: string;
  /**
   * Marks a total in the banner: a larger figure, and a dividing line in the banner's tint.
   */
  isLarge?: boolean;
  /**
   * Draws a line at the left edge. It is set for index 1 and not for index 0, so a pair has a
   * single line in the middle.
   */
  isParted: boolean;
}

/**
 * Grouped as one accessible element, so a screen reader speaks the label before the figure
 * although the figure stands above it. A figure too wide for its half shrinks to stay on one line.
 */
const Cell = ({ cell: [label, figure], color, isLarge, isParted }: CellProps) => (
  <View
    style={[styles.cell, isParted && (isLarge ? styles.partedTotal : styles.parted)]}
    accessible
    aria-label={`${label} ${figure}`}
  >
    <Text style={[styles.figure, isLarge && styles.total, { color }]} numberOfLines={1} adjustsFontSizeToFit>
      {figure}
    </Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

/**
 * flexGrow lets the content fill the view even when there is little in it, such as the error
 * message.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: scaleSize(24) },
  figures: { gap: scaleSize(24) },
  outdated: { opacity: 0.4 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(192),
    borderRadius: scaleSize(16),
  },
  parts: { borderRadius: scaleSize(16), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  row: { flexDirection: 'row', marginHorizontal: scaleSize(24), paddingVertical: scaleSize(36) },
  lined: { borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  cell: { flex: 1, alignItems: 'center', gap: scaleSize(12), paddingHorizontal: scaleSize(12) },
  parted: { borderLeftWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  partedTotal: { borderLeftWidth: pixelRatio(1), borderColor: '#F5C9BA' },
  figure: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, fontVariant: ['tabular-nums'] },
  total: { fontSize: TEXT_FONTSIZE.TEXT_24_SIZE },
  label: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
