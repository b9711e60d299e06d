/*
 * Draws one column of a wheel as a snapping scroll view and keeps it in step with the index its
 * owner hands down. Scrolling, taps, keys and accessibility actions all end in a row number that
 * goes out through onTurn; onRest follows once no scroll event has come for RESTS_AFTER. While the
 * column turns, its refs lead and the index is ignored; at rest the layout effect puts it back on
 * the index. The owner's callbacks sit in refs, so timers and memoized rows reach the latest ones.
 */
import { memo, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_SIZE, TEXT_COLOR } from '../KitThemeConstants';
import { snapStyles, type Turning, useMouseAndKeys } from './turning';
import type { WheelValue } from './wheelData';

export const ROW_HEIGHT = scaleSize(96);
/**
 * Two rows above and two below the middle make a height of five rows. The content has the same two
 * rows of padding at both ends, so that the first and the last row can reach the middle, and the
 * offset of a row is simply row * ROW_HEIGHT.
 */
const ROWS_ABOVE = 2;
export const WHEEL_HEIGHT = ROW_HEIGHT * (ROWS_ABOVE * 2 + 1);

/** Without a move for this long, the column has come to rest. */
const RESTS_AFTER = 120;
const LONGEST_TEXT = 10;
/** Dates and times are narrow, and tell nothing when their end is missing. */
const isTime = (text: string) => /^[\d.:-]+$/.test(text);

interface Props extends Omit<Turning, 'turnBy'> {
  rows: readonly WheelValue[];
  /**
   * The row that the owner wants in the middle; it is obeyed only while the column is at rest.
   */
  index: number;
  /** While it turns, with every row that passes the middle. */
  onTurn: (index: number) => void;
  onRest: () => void;
}

export function WheelColumn({ rows, index, onTurn, onRest, ...keys }: Props) {
  const column = useRef<View>(null);
  const scroller = useRef<ScrollView>(null);
  // The row last reported or placed. It is what keeps pass from reporting the same row twice.
  const middle = useRef(index);
  // The row that the next step counts from. Quick key presses add up on it: three steps down from
  // row 4 aim at 7, however far the scrolling has come.
  const aim = useRef(index);
  /** The row that a tap is turning to counts at once; those passed on the way there don't. */
  const isAiming = useRef(false);
  const [isTurning, setTurning] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const atRest = useRef(onRest);
  atRest.current = onRest;
  const turned = useRef(onTurn);
  turned.current = onTurn;

  // A turning column leads; at rest it follows what the others leave possible.
  const isPlaced = useRef(false);
  // Runs after every drawing, as it has no dependency list. The first run scrolls even though
  // middle already equals index; later ones only when the owner settled on another row. A scroll
  // event that follows reports nothing, since middle is set beforehand.
  useLayoutEffect(() => {
    if (isTurning || (isPlaced.current && middle.current === index)) return;
    isPlaced.current = true;
    middle.current = index;
    aim.current = index;
    scroller.current?.scrollTo({ y: index * ROW_HEIGHT, animated: false });
  });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The nearest row, kept within the list because a bounce can scroll past either end: an offset
    // of 2.6 rows gives 3, one of -0.7 gives 0.
    const row = Math.min(Math.max(Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT), 0), rows.length - 1);
    setTurning(true);
    clearTimeout(timer.current);
    // Each event starts the wait anew with its own row, so only the last one of a movement gets to
    // rest.
    timer.current = setTimeout(rest, RESTS_AFTER, row);
    if (!isAiming.current) pass(row);
  };
  const pass = useCallback((row: number) => {
    if (row === middle.current) return;
    middle.current = row;
    turned.current(row);
  }, []);
  const rest = (row: number) => {
    isAiming.current = false;
    // A finger has stopped the column on its way: it rests once its row is known to the others.
    if (row !== middle.current) {
      // Example: a tap aims from row 2 at 8, and a finger stops the column at 5. Row 5 is reported
      // now, and the second wait lets the owner draw with it, so that onRest sees the values that
      // belong to row 5.
      pass(row);
      timer.current = setTimeout(rest, RESTS_AFTER, row);
      return;
    }
    aim.current = row;
    setTurning(false);
    atRest.current();
  };

  // Kept in a ref so that turnTo stays the same function when the rows change; a new one would
  // redraw every Row.
  const last = useRef(0);
  last.current = rows.length - 1;
  const turnTo = useCallback(
    (row: number) => {
      // The limits also take the infinite steps of Home and End: with 12 rows they become 0 and
      // 11, and aim stays a finite number to count from.
      aim.current = Math.min(Math.max(row, 0), last.current);
      isAiming.current = true;
      pass(aim.current);
      scroller.current?.scrollTo({ y: aim.current * ROW_HEIGHT, animated: true });
    },
    [pass],
  );
  const turnBy = (count: number) => turnTo(aim.current + count);
  useMouseAndKeys(column, { ...keys, turnBy });

  return (
    <View
      ref={column}
      style={styles.column}
      tabIndex={0}
      accessible
      accessibilityRole="adjustable"
      aria-valuetext={String(rows[index] ?? '')}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
    >
      <ScrollView
        ref={scroller}
        style={snapStyles.scroller}
        contentContainerStyle={styles.rows}
        contentOffset={{ x: 0, y: index * ROW_HEIGHT }}
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        nestedScrollEnabled
        onScroll={onScroll}
        tabIndex={-1}
      >
        {rows.map((value, row) => (
          <Row
            key={row}
            text={String(value)}
            distance={Math.min(Math.abs(row - index), ROWS_ABOVE)}
            row={row}
            turnTo={turnTo}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface RowProps {
  text: string;
  row: number;
  /** From the middle, in rows. */
  distance: number;
  turnTo: (row: number) => void;
}

/**
 * Memoized because a turn changes few rows. The distance is capped at 2, so going from row 5 to 6
 * alters it for rows 4 to 7 alone.
 */
const Row = memo(({ text, row, distance, turnTo }: RowProps) => {
  // Splits by code points, so that a cut never halves a surrogate pair as slicing the string
  // could.
  const letters = Array.from(text);
  const isCut = letters.length > LONGEST_TEXT && !isTime(text);
  const shown = isCut ? `${letters.slice(0, LONGEST_TEXT).join('')}…` : text;
  return (
    <Pressable style={[styles.row, snapStyles.row]} tabIndex={-1} onPress={() => turnTo(row)}>
      <Text numberOfLines={1} style={[styles.text, distance > 0 && styles.near, distance > 1 && styles.far]}>
        {shown}
      </Text>
    </Pressable>
  );
});

/**
 * A row two away gets near and far together; far stands later in the list and wins.
 */
const styles = StyleSheet.create({
  column: {
    flex: 1,
    height: WHEEL_HEIGHT,
    borderRadius: scaleSize(16),
    outlineColor: TEXT_COLOR.THEME,
    outlineOffset: -scaleSize(8),
  },
  rows: { paddingVertical: ROW_HEIGHT * ROWS_ABOVE },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center', paddingHorizontal: scaleSize(8) },
  text: { fontSize: FONT_SIZE.PX_36, color: TEXT_COLOR.TITLE },
  near: { fontSize: FONT_SIZE.PX_32, color: TEXT_COLOR.T_999 },
  far: { fontSize: FONT_SIZE.PX_28, color: TEXT_COLOR.T_CCC },
});
