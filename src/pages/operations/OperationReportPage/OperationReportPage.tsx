/*
 * Shows the totals of each order kind for a chosen period and leads on to the stores behind them.
 * `useDays` holds the period with its first and last day, `useTotals` loads the figures for those
 * days, and the filter changes them through `choose`. Pressing a total opens the store list for
 * the same days with that kind's sorting, while the main button opens it without one.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { DateTabFilter } from '../parts/DateTabFilter';
import { orderKinds } from '../parts/orderKinds';
import { useDays } from '../parts/useDays';
import { useTotals } from '../parts/useTotals';

/**
 * The index that the store page reads as "the days given"; its own constant must keep the same
 * value.
 */
const CUSTOM = 3;

/** What became of the reports to new-home projects in a period. */
export default function OperationReportPage() {
  const { period, days, choose } = useDays();
  const [startTime, endTime] = days;
  // Loads anew when the period changes; the days come from the same hook.
  const { data, status, reload } = useTotals({ startTime, endTime, searchText: null }, [period]);
  // The stores may have brought more meanwhile.
  useNewLook(reload);

  // Without a sort index the store page gets none to begin with. The main button wraps this call
  // in a function, so the press event cannot end up as `sortIndex`.
  const openStores = (sortIndex?: number) => {
    // Picked days take precedence over the preset: an empty range with preset 1 sends 1, while a
    // range of one or two days sends 3.
    const selectDateIndex = period.range.length ? CUSTOM : period.preset;
    NavigationService.goPage({ startTime, endTime, selectDateIndex, sortIndex }, 'OperationStoreDetails');
  };

  // The failure view replaces the grid only while there are no figures at all, so a failed reload
  // leaves earlier ones in place. A total of 0 is shown as 0; "--" stands for a missing one. The
  // blank cell after the kinds fills up the last row when their number is odd.
  return (
    <Page title="新房运营" mainButton={{ text: '门店明细', onPress: () => openStores() }}>
      <DateTabFilter period={period} onChange={choose}>
        {status === 'failed' && !data ? (
          <LoadFailed onRetry={reload} />
        ) : (
          <ScrollView>
            <View style={styles.totals}>
              {orderKinds.map(({ name, total, sortIndex }, index) => (
                <Pressable
                  key={name}
                  style={({ pressed }) => [styles.cell, index % 2 === 0 && styles.parted, pressed && styles.pressed]}
                  onPress={() => openStores(sortIndex)}
                  accessibilityRole="button"
                >
                  <Text style={[styles.total, status === 'loading' && styles.outdated]}>{data?.[total] ?? '--'}</Text>
                  <Text style={styles.name}>{name}总数</Text>
                </Pressable>
              ))}
              <View style={styles.cell} />
            </View>
          </ScrollView>
        )}
      </DateTabFilter>
    </Page>
  );
}

/**
 * Cells are half the width and wrap, two to a row. The dividing line goes on the even indexes,
 * which are the left-hand cells.
 */
const styles = StyleSheet.create({
  totals: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  cell: {
    width: '50%',
    alignItems: 'center',
    gap: scaleSize(8),
    paddingVertical: scaleSize(40),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  parted: { borderRightWidth: pixelRatio(1) },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  total: {
    fontSize: scaleSize(52),
    lineHeight: scaleSize(64),
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TITLE,
  },
  /** Of another period, until the answer is there. */
  outdated: { opacity: 0.3 },
  name: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
