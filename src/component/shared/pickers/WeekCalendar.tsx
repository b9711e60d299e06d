/*
 * Shows a strip of one week that can be swiped, or the whole month in its place. The caller owns
 * the chosen day; only the opening and the weeks turned away from that day are kept here. A tap in
 * either view goes through `choose`, which closes the month and reports the day.
 */
import dayjs from 'dayjs';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useMemo, useState } from 'react';
import { PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { type CalendarProps, CalendarWeek, WeekdayNames, weekOf } from './CalendarWeek';
import { MonthCalendar } from './MonthCalendar';

interface Props extends Omit<CalendarProps, 'range'> {
  /** The chosen day, "YYYY-MM-DD". */
  day: string;
}

const TURN = 40;

/** The week of the chosen day, above what belongs to that day. Swipes turn to other weeks; it opens into the month. */
export function WeekCalendar({ day, onDayPress, ...calendar }: Props) {
  const [isOpen, setOpen] = useState(false);
  // The count holds only for the day in `from`. After two turns from 2026-12-23, a new `day` from
  // the caller makes it 0 at once, without an effect.
  const [turned, setTurned] = useState({ from: day, weeks: 0 });
  const weeks = turned.from === day ? turned.weeks : 0;

  // Kept while the day stays the same, so that a render does not replace the responder in the
  // middle of a gesture.
  const swipe = useMemo(() => {
    const turn = (by: number) =>
      setTurned((before) => ({ from: day, weeks: (before.from === day ? before.weeks : 0) + by }));
    return PanResponder.create({
      // Small movements remain taps on a day, and mostly vertical ones are left to a scrolling
      // parent.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
      onPanResponderRelease: (_event, { dx }) => {
        // A `dx` of -50 turns to the next week and 50 to the one before; 30 turns nothing.
        if (Math.abs(dx) > TURN) turn(dx < 0 ? 1 : -1);
      },
    });
  }, [day]);

  const common = { ...calendar, range: [day] };
  const choose = (next: string) => {
    setOpen(false);
    // Choosing the same day again also brings its own week back into view.
    setTurned({ from: next, weeks: 0 });
    onDayPress(next);
  };
  const Arrow = isOpen ? ChevronUp : ChevronDown;

  return (
    <View style={styles.calendar}>
      {isOpen ? (
        <MonthCalendar {...common} onDayPress={choose} />
      ) : (
        <View style={styles.strip} {...swipe.panHandlers}>
          <WeekdayNames startsOnMonday={calendar.startsOnMonday} />
          <CalendarWeek
            {...common}
            first={weekOf(dayjs(day), calendar.startsOnMonday).add(weeks, 'week')}
            onDayPress={choose}
          />
        </View>
      )}
      <Pressable
        style={styles.handle}
        onPress={() => setOpen(!isOpen)}
        accessibilityRole="button"
        accessibilityLabel={isOpen ? '收起日历' : '展开日历'}
      >
        <Arrow size={scaleSize(36)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { backgroundColor: '#FFFFFF' },
  strip: { paddingHorizontal: scaleSize(24) },
  handle: { alignItems: 'center', justifyContent: 'center', height: scaleSize(48) },
});
