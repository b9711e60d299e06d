/*
 * Draws one order as a card whose height and content follow from its status. A single test decides
 * whether the lower bar with countdown and buttons exists, and both the drawn row and the exported
 * height rely on it, so the height the list is given matches the drawing. The row carries out
 * nothing itself: its buttons name an action, and the list asks, sends and renews.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { ReviewStamp } from '@/component/shared/details/ReviewStamp';
import { HousePicture } from '@/component/shared/houseCards/HousePicture';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TakeLookOrder } from '@/services/clueOrderService';
import { OrderCountDown } from './OrderCountDown';
import { ORDER } from './tmallOrders';

export type OrderAction = 'accept' | 'finish' | 'close' | 'call';

interface Props {
  order: TakeLookOrder;
  onAction: (action: OrderAction) => void;
}

/**
 * Waiting and accepted orders have the bar even without a countdown, since each has buttons of its
 * own. A done order has it only with confirmTimeTimeout set, when the call button is still
 * offered: it is then 332 units high, otherwise 228. Lapsed and closed orders never have it.
 */
const hasBar = ({ status, confirmTimeTimeout }: TakeLookOrder) =>
  status === ORDER.waiting || status === ORDER.accepted || (status === ORDER.done && Boolean(confirmTimeTimeout));

/** In design units, of the row and the gap above it. */
export const heightOf = (order: TakeLookOrder) => (hasBar(order) ? 332 : 228);

/**
 * Covers the statuses in which the order is still open. For the others the lookup gives undefined
 * and the Text beside the house code stays empty.
 */
const labels: Record<number, { text: string; color: string } | undefined> = {
  [ORDER.waiting]: { text: '待接单', color: TEXT_COLOR.TEXT_RED_VI_COLOR },
  [ORDER.accepted]: { text: '已接单', color: TEXT_COLOR.THEME },
};
/**
 * The counterpart of labels: each code in ORDER stands in exactly one of the two tables, so an
 * order shows either a label or a stamp. A new status needs a place in one of them.
 */
const stamps: Record<number, { text: string; color: string } | undefined> = {
  [ORDER.done]: { text: '已完成', color: TEXT_COLOR.T_3CB298 },
  [ORDER.lapsed]: { text: '已失效', color: TEXT_COLOR.T_999 },
  [ORDER.closed]: { text: '已关闭', color: TEXT_COLOR.T_999 },
};

/** A booked viewing: the house, the time, and how long something can still be done. */
export function TmallOrderRow({ order, onAction }: Props) {
  // Either flag brings up the call button once the order is no longer waiting. The button sits
  // inside the bar, so hasBar must hold as well: a lapsed order shows none, whatever its flags.
  const { status, createTimeout, confirmTimeTimeout } = order;
  // Fades the picture and the facts. A done order gets a stamp too but keeps its full strength.
  const isOver = status === ORDER.lapsed || status === ORDER.closed;
  const stamp = stamps[status];
  return (
    <View style={[styles.place, { height: scaleSize(heightOf(order)) }]}>
      <View style={styles.card}>
        <View style={styles.house}>
          <HousePicture
            uri={order.houseCoverImg ? order.houseCoverImg + config.IMAGE_SMALL : ''}
            style={[styles.picture, isOver && styles.faded]}
          />
          <View style={styles.texts}>
            <View style={styles.line}>
              <Text style={styles.code} numberOfLines={1}>
                {order.houseCode || '暂无房源编号'}
              </Text>
              <Text style={[styles.state, { color: labels[status]?.color }]}>{labels[status]?.text}</Text>
            </View>
            <View style={[styles.facts, isOver && styles.faded]}>
              <View style={styles.line}>
                <Text style={[styles.fact, styles.community]} numberOfLines={1}>
                  小区名称：{order.communityName || '暂无数据'}
                </Text>
                {status === ORDER.accepted && <CloseButton onPress={() => onAction('close')} />}
              </View>
              <Text style={styles.fact} numberOfLines={1}>
                房源信息：<Text style={styles.price}>{order.entrustPrice ?? '-'}万 </Text>| {order.grossArea ?? '-'}m² |{' '}
                {order.rooms ?? 0}室{order.halls ?? 0}厅{order.bathrooms ?? 0}卫
              </Text>
              <Text style={styles.fact} numberOfLines={1}>
                预约看房时间：{order.appointmentTime || '暂无数据'}
              </Text>
            </View>
          </View>
        </View>
        {hasBar(order) && (
          <>
            <DividerLine />
            <View style={styles.bar}>
              <OrderCountDown order={order} />
              {status === ORDER.waiting && (
                <Button size="small" type="primary" text="接单" onPress={() => onAction('accept')} />
              )}
              {status === ORDER.accepted && (
                <Button
                  size="small"
                  type="primary"
                  line
                  text="完成带看"
                  style={styles.button}
                  onPress={() => onAction('finish')}
                />
              )}
              {status !== ORDER.waiting && Boolean(createTimeout || confirmTimeTimeout) && (
                <Button
                  size="small"
                  type="primary"
                  text="拨打电话"
                  style={styles.button}
                  onPress={() => onAction('call')}
                />
              )}
            </View>
          </>
        )}
        {stamp && <ReviewStamp {...stamp} style={styles.stamp} />}
      </View>
    </View>
  );
}

/**
 * The hitSlop widens the touch area around this small control without changing the layout of the
 * community line.
 */
const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable style={styles.close} hitSlop={12} onPress={onPress} accessibilityRole="button">
    <CircleX size={scaleSize(28)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
    <Text style={styles.fact}>关单</Text>
  </Pressable>
);

/**
 * Less the gap of 16, the card has 332 - 16 = 316 units with the bar and 228 - 16 = 212 without.
 * The picture ends at 24 + 164 = 188, which leaves 24 below it when there is no bar; otherwise the
 * bar's flex: 1 fills what remains under the divider. Changing the paddings or the picture's
 * height therefore calls for new numbers in heightOf.
 */
const styles = StyleSheet.create({
  place: { paddingTop: scaleSize(16) },
  card: {
    flex: 1,
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingTop: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  house: { flexDirection: 'row', gap: scaleSize(20) },
  picture: { width: scaleSize(208), height: scaleSize(164) },
  faded: { opacity: 0.6 },
  texts: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center' },
  code: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  state: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  facts: { gap: scaleSize(6) },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(34), color: TEXT_COLOR.T_666 },
  community: { flex: 1 },
  price: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
  bar: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: scaleSize(16) },
  button: { width: scaleSize(140) },
  close: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(6) },
  /** Beside the first two lines. */
  stamp: {
    position: 'absolute',
    right: scaleSize(8),
    top: scaleSize(-12),
    transform: [{ rotate: '-20deg' }, { scale: 0.72 }],
  },
});
