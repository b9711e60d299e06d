/*
 * Shows the wheel in a panel at the bottom and joins its columns into one set of values. Wheel
 * keeps the wanted values, and positionOf derives the columns, rows and possible values from them
 * in each drawing, so a turn in one linked column can change those after it. A column that comes
 * to rest settles the values and may report them through onSelect. Confirming, cancelling and
 * dismissing all call hide before the caller's callback.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleSize } from '@/core/metrics';
import { VIEW_COLOR } from '../KitThemeConstants';
import { SlidingPanel } from '../overlay/SlidingPanel';
import { SheetToolbar } from '../SheetToolbar';
import { ROW_HEIGHT, WHEEL_HEIGHT, WheelColumn } from './WheelColumn';
import { positionOf } from './wheelData';
import type { WheelOptions } from './wheelPicker';

interface Props extends WheelOptions {
  isOpen: boolean;
  /** Puts the wheel away. */
  hide: () => void;
  onGone: () => void;
}

/** The wheel with its toolbar, at the bottom of the screen. */
export function WheelSheet({ isOpen, hide, onGone, backdrop = false, onDismiss, ...wheel }: Props) {
  const { bottom } = useSafeAreaInsets();
  const dismiss = () => {
    // The order matters: hiding also drops a pending show, so a callback that opens the next wheel
    // must run after it.
    hide();
    onDismiss?.();
  };
  return (
    <SlidingPanel
      isOpen={isOpen}
      onRequestClose={dismiss}
      onClosed={onGone}
      position="bottom"
      entry="bottom"
      backdrop={backdrop}
      style={{ paddingBottom: bottom }}
    >
      <Wheel {...wheel} hide={hide} />
    </SlidingPanel>
  );
}

function Wheel({
  data,
  selected = [],
  title = '',
  confirmText = '确定',
  cancelText = '取消',
  onConfirm,
  onCancel,
  onSelect,
  hide,
}: WheelOptions & { hide: () => void }) {
  const [wanted, setWanted] = useState(selected);
  const { columns, indexes, values } = positionOf(data, wanted);
  // Starts with the values shown first, so that coming to rest without a change reports nothing.
  const reported = useRef(values);

  // The other columns keep what was wanted, even if it is not possible just now: with day 31
  // wanted, a month of 30 days shows 30, and turning on to a longer month brings 31 back.
  const turn = (column: number, index: number) =>
    setWanted((before) => columns.map((rows, i) => (i === column ? rows[index] : (before[i] ?? values[i]))));

  const rest = () => {
    // At rest the wish gives way to what is shown; a day that had to yield is forgotten from here
    // on.
    setWanted(values);
    if (values.every((value, i) => value === reported.current[i])) return;
    reported.current = values;
    onSelect?.(values);
  };
  const confirm = () => {
    hide();
    onConfirm?.(values, indexes);
  };
  const cancel = () => {
    hide();
    onCancel?.();
  };

  return (
    <>
      <SheetToolbar
        title={title}
        left={{ text: cancelText, onPress: cancel }}
        right={{ text: confirmText, onPress: confirm }}
      />
      <View style={styles.columns}>
        <View style={styles.middle} />
        {columns.map((rows, column) => (
          <WheelColumn
            key={column}
            rows={rows}
            index={indexes[column]}
            isFirst={column === 0}
            onTurn={(index) => turn(column, index)}
            onRest={rest}
            confirm={confirm}
            cancel={cancel}
          />
        ))}
      </View>
    </>
  );
}

/**
 * The bar behind the chosen row starts (5 - 1) / 2 = 2 rows from the top, just where a column
 * centres its row. It is drawn before the columns and so lies beneath them.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', height: WHEEL_HEIGHT, paddingHorizontal: scaleSize(32) },
  middle: {
    position: 'absolute',
    top: (WHEEL_HEIGHT - ROW_HEIGHT) / 2,
    left: scaleSize(32),
    right: scaleSize(32),
    height: ROW_HEIGHT,
    borderRadius: scaleSize(16),
    backgroundColor: VIEW_COLOR.V_F5,
  },
});
