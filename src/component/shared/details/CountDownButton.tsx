/*
 * Disables a button while a wait is running and shows the seconds left. A press only calls
 * pressAction; the owner starts the wait through the ref. Start time and length are kept in a map
 * outside the component, so the count survives unmounting, and the state is a copy of it refreshed
 * each second.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export interface CountDownHandle {
  startCountDown(): void;
  /** Gives the button back at once, as it was at first. */
  resetCountDown(): void;
}

interface Props {
  ref?: Ref<CountDownHandle>;
  /** A button shown anew under the same id takes its running count-down up again. */
  id?: string;
  beginText?: string;
  endText?: string;
  /** Seconds. */
  count?: number;
  pressAction?: () => void;
  changeWithCount?: (secondsLeft: number) => string;
  end?: () => void;
  frameStyle?: StyleProp<ViewStyle>;
  activeStyle?: StyleProp<ViewStyle>;
  disableStyle?: StyleProp<ViewStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  disableTextStyle?: StyleProp<TextStyle>;
}

/** When each count-down began and how long it lasts, for as long as the app runs. */
const records = new Map<string, { startTime: number; deathCount: number }>();

/**
 * Without a record this is 0, and long after the end it is negative, so callers test for more than
 * 0. With a length of 10 and 3.4 seconds gone it gives 7. Buttons with the same id, the default
 * included, share one record.
 */
function secondsLeftOf(id: string) {
  const record = records.get(id);
  return record ? record.deathCount - Math.round((Date.now() - record.startTime) / 1000) : 0;
}

/** Counts by the clock, so a late tick never makes the wait longer. */
export function CountDownButton({
  ref,
  id = 'id',
  beginText = 'beginText',
  endText = 'endText',
  count = 10,
  pressAction,
  changeWithCount = () => '',
  end,
  ...look
}: Props) {
  // Picks up a running wait at the first render: shown again 4 seconds into 10, the button starts
  // at 6.
  const [secondsLeft, setSecondsLeft] = useState(() => secondsLeftOf(id));
  const [hasEnded, setHasEnded] = useState(false);
  const isCounting = secondsLeft > 0;
  // Lets the tick call the newest end without restarting the interval whenever the caller passes a
  // new function.
  const latestEnd = useRef(end);
  latestEnd.current = end;

  useImperativeHandle(ref, () => ({
    startCountDown() {
      // The ticks read this record, not the state; without it the first tick would find 0 and end
      // the wait.
      records.set(id, { startTime: Date.now(), deathCount: count });
      setSecondsLeft(count);
    },
    resetCountDown() {
      // Without this, a button mounted later under the id would resume the wait. Setting the state
      // to 0 also clears the interval, so end is not called.
      records.delete(id);
      setSecondsLeft(0);
      setHasEnded(false);
    },
  }));

  // Depends on whether it is counting, not on the seconds, so one interval serves the whole wait.
  // Reaching 0 makes isCounting false, and the cleanup then stops it.
  useEffect(() => {
    if (!isCounting) return;
    const tick = setInterval(() => {
      const left = secondsLeftOf(id);
      setSecondsLeft(left);
      if (left > 0) return;
      setHasEnded(true);
      latestEnd.current?.();
    }, 1000);
    return () => clearInterval(tick);
  }, [isCounting, id]);

  const title = isCounting ? changeWithCount(secondsLeft) : hasEnded ? endText : beginText;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isCounting}
      onPress={pressAction}
      hitSlop={scaleSize(16)}
      style={[styles.button, isCounting ? look.disableStyle : look.activeStyle, look.frameStyle]}
    >
      <Text
        style={[
          styles.text,
          isCounting && styles.countingText,
          isCounting ? look.disableTextStyle : look.activeTextStyle,
        ]}
      >
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: scaleSize(140), height: scaleSize(72), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
  countingText: { color: TEXT_COLOR.T_999 },
});
