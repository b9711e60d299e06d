import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BORDER_COLOR, FONT_SIZE, FONT_WEIGHT, TEXT_COLOR, VIEW_COLOR } from '../KitThemeConstants';
import { SlidingPanel } from '../overlay/SlidingPanel';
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
  const reported = useRef(values);

  const turn = (column: number, index: number) =>
    setWanted((before) => columns.map((rows, i) => (i === column ? rows[index] : (before[i] ?? values[i]))));

  const rest = () => {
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
      <View style={styles.toolbar}>
        <ToolbarButton text={cancelText} color={TEXT_COLOR.T_999} onPress={cancel} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <ToolbarButton text={confirmText} color={TEXT_COLOR.THEME} onPress={confirm} />
      </View>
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

function ToolbarButton({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={[styles.buttonText, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(96),
    borderBottomWidth: pixelRatio(1),
    borderColor: BORDER_COLOR.B_EEE,
  },
  title: { flex: 1, textAlign: 'center', fontSize: FONT_SIZE.PX_32, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  button: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: scaleSize(32) },
  pressed: { opacity: 0.5 },
  buttonText: { fontSize: FONT_SIZE.PX_32 },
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
