/*
 * Turns a list of permitted order actions into buttons. The order of that list decides the layout:
 * the action at its end stretches over the free width unless it is `move`, which has a button of
 * its own with an icon above the text. Nothing here decides which actions apply, since the list
 * and the handlers both come from the caller.
 */
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import CalendarX from 'lucide-react-native/icons/calendar-x';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Button, type ButtonProps } from '@/component/PQComponent/Button';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OrderAction } from './rules';

interface Props {
  actions: OrderAction[];
  steps: Record<OrderAction, () => void>;
  /** The booked time may still be changed. */
  canMove: boolean;
  /**
   * Switches off every button at once, `move` included, so that no second step can begin during
   * the first.
   */
  isOff: boolean;
}

/**
 * Leaving `move` out of the keys makes the compiler demand a look for each other action, so a new
 * action cannot be added without one.
 */
const looks: Record<Exclude<OrderAction, 'move'>, Pick<ButtonProps, 'text' | 'type' | 'line'>> = {
  giveUp: { text: '退单', type: 'danger', line: true },
  start: { text: '开始拍摄', type: 'primary' },
  end: { text: '结束拍摄', type: 'danger' },
  makeVr: { text: '生成VR', type: 'primary' },
  cancel: { text: '取消订单', type: 'danger', line: true },
  feedback: { text: '写反馈', type: 'primary' },
};

/** What can be done with the order; the next step is the big button at the right. */
export const OrderBar = ({ actions, steps, canMove, isOff }: Props) =>
  actions.map((action, place) =>
    action === 'move' ? (
      <MoveButton key={action} canMove={canMove} disabled={isOff || !canMove} onPress={steps.move} />
    ) : (
      <Button
        key={action}
        {...looks[action]}
        disabled={isOff}
        onPress={steps[action]}
        style={place === actions.length - 1 && styles.next}
      />
    ),
  );

/**
 * `canMove` is taken out of the props here so that only what Pressable understands is spread onto
 * it.
 */
function MoveButton({ canMove, ...press }: { canMove: boolean; disabled: boolean; onPress: () => void }) {
  const Icon = canMove ? CalendarClock : CalendarX;
  const color = canMove ? TEXT_COLOR.TEXT_425987_COLOR : TEXT_COLOR.T_CCC;
  return (
    <Pressable style={styles.move} accessibilityRole="button" {...press}>
      <Icon size={scaleSize(40)} color={color} strokeWidth={1.75} />
      <Text style={[styles.moveText, { color }]}>修改时间</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  next: { flex: 1 },
  move: { alignItems: 'center', gap: scaleSize(4), minWidth: scaleSize(110) },
  moveText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});
