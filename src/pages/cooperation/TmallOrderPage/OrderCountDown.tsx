/*
 * Shows a labelled countdown in days, hours, minutes and seconds, or an empty box that still takes
 * its share of the bar when there is nothing to count. The outer component picks which of two
 * deadlines applies, and the inner one runs the timer and changes colour when less than an hour is
 * left.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTimeLeft } from '@/component/shared/details/CountDown';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TakeLookOrder } from '@/services/clueOrderService';
import { ORDER } from './tmallOrders';

/** How long an order can be accepted, or its customer be called. */
export function OrderCountDown({ order }: { order: TakeLookOrder }) {
  // A waiting order with createTimeout set counts down to createEndTime. Any other order counts
  // down to confirmTimeEndTime, and only if confirmTimeTimeout is set.
  const waits = order.status === ORDER.waiting && Boolean(order.createTimeout);
  const date = waits ? order.createEndTime : order.confirmTimeEndTime;
  if (!date || !(waits || order.confirmTimeTimeout)) return <View style={styles.left} />;
  // With the date as key, a changed deadline mounts a new Left, so its timer starts afresh instead
  // of carrying state over.
  return <Left key={date} label={waits ? '接单有效期：' : '号码有效期：'} date={date} />;
}

function Left({ label, date }: { label: string; date: string }) {
  const { days, hours, min, sec } = useTimeLeft({ date });
  const isUrgent = days === 0 && hours === 0;
  return (
    <View style={styles.left}>
      <Text style={styles.label}>{label}</Text>
      {[days, hours, min, sec].map((count, place) => (
        <Fragment key={place}>
          {place > 0 && <Text style={styles.colon}>:</Text>}
          <Text style={[styles.count, isUrgent && styles.urgent]}>{count}</Text>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  colon: { marginHorizontal: scaleSize(4), fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  count: {
    minWidth: scaleSize(34),
    textAlign: 'center',
    borderRadius: scaleSize(4),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    lineHeight: scaleSize(34),
    color: TEXT_COLOR.THEME,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_E4F1FF,
  },
  urgent: { color: '#FF6010', backgroundColor: '#FFECE3' },
});
