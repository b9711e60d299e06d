/*
 * Draws two milestones of a project side by side, opening and handover, each from a time and a
 * state text. Both go through the same step component, which highlights itself when its state says
 * it is running. Nothing is loaded or stored here; the look follows from the props alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ProjectTimes } from '@/services/newHomeRecords';

/** When the project opens and when its homes are handed over. */
export const TimelineSection = ({ detailData }: { detailData: ProjectTimes }) => (
  <TitledCard title="楼盘时间轴">
    <View style={styles.steps}>
      <Step label="开盘时间" time={detailData.startSaleTime} state={detailData.startSaleTimeLine} />
      <Step label="交房时间" time={detailData.makingRoomTime} state={detailData.makingRoomTimeLine} />
    </View>
  </TitledCard>
);

/**
 * The highlight depends on an exact match with one state text. With any other state, or none, the
 * step stays grey and the state is not shown. The date keeps the first ten characters, so
 * "2024-05-01 00:00:00" becomes "2024-05-01"; null or undefined gives the "to be decided" text.
 */
function Step({ label, time, state }: { label: string; time?: string | null; state?: string }) {
  const isRunning = state === '进行中';
  return (
    <View style={[styles.step, isRunning && styles.runningStep]}>
      {isRunning && <View style={styles.corner} />}
      <View style={styles.top}>
        <View style={[styles.marker, isRunning && styles.runningMarker]} />
        <Text style={[styles.label, isRunning && styles.runningText]}>{label}</Text>
        {isRunning && <Text style={styles.state}>{state}</Text>}
      </View>
      <Text style={[styles.date, isRunning && styles.runningText]}>{time?.slice(0, 10) ?? '时间待定'}</Text>
    </View>
  );
}

/**
 * The running styles come after the plain ones in each style array, and must stay there to
 * override them. The corner is a circle 96 wide pushed out by 36 to the right and bottom; the
 * step's hidden overflow cuts it, leaving 60 by 60 in view.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', gap: scaleSize(20) },
  step: {
    flex: 1,
    gap: scaleSize(12),
    padding: scaleSize(24),
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    backgroundColor: '#F5F5F5',
  },
  runningStep: { backgroundColor: '#FFF1F0' },
  corner: {
    position: 'absolute',
    right: -scaleSize(36),
    bottom: -scaleSize(36),
    width: scaleSize(96),
    height: scaleSize(96),
    borderRadius: scaleSize(48),
    backgroundColor: 'rgba(230,67,64,0.08)',
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  marker: { width: scaleSize(12), height: scaleSize(12), borderRadius: scaleSize(6), backgroundColor: '#C4C8CE' },
  runningMarker: { backgroundColor: TEXT_COLOR.TEXT_RED_VI_COLOR },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#000000' },
  state: {
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: '#FFFFFF',
    backgroundColor: TEXT_COLOR.TEXT_RED_VI_COLOR,
  },
  date: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  runningText: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
