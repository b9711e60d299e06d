/*
 * Shows the hours streamed this month as a ring with a percentage, and as a number below it. One
 * load feeds both, and it is told to wait for anyone who is not an anchor, so the card then stays
 * with its dashes and an empty ring.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RateRing } from '@/component/shared/figures/RateRing';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { anchorApi } from '@/services/anchorService';
import { progressOf } from './streams';

/** How far an anchor has come with the hours of this month; nothing is shown as his before it is known. */
export function MonthHours({ isAnchor }: { isAnchor: boolean }) {
  // Missing data and missing hours differ: without data the card says "-", with data but no
  // liveTime it says 0.
  const { data, status, reload } = useLoad(() => anchorApi.getLiveTotalDuration({}), [], { isWaiting: !isAnchor });
  // The rate can pass 100, as 100 hours of 88 give 113. The number handed back by the ring is cut
  // to a whole one before it is printed. A failure offers the reload in place of the hours just
  // when there is nothing to show; data from before stay in view.
  return (
    <View style={styles.card}>
      <RateRing rate={data ? progressOf(data) : 0} size={scaleSize(196)} width={scaleSize(20)}>
        {(turned) => (
          <Text style={styles.percent}>
            {data ? Math.trunc(turned) : '-'}
            {data && <Text style={styles.unit}>%</Text>}
          </Text>
        )}
      </RateRing>
      <Text style={styles.title}>本月直播时长</Text>
      {status === 'failed' && !data ? (
        <Text style={styles.hours} onPress={() => void reload()} accessibilityRole="button">
          重新加载
        </Text>
      ) : (
        <Text style={styles.hours}>{data ? `${data.liveTime ?? 0}小时` : '-'}</Text>
      )}
    </View>
  );
}

/**
 * The hours are a Text with its own background, and iOS rounds the corners of such a Text only
 * with overflow hidden.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(20),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  percent: { fontSize: TEXT_FONTSIZE.TEXT_22_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  title: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  hours: {
    minWidth: scaleSize(156),
    paddingHorizontal: scaleSize(16),
    borderRadius: scaleSize(28),
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(56),
    color: TEXT_COLOR.THEME,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
});
