/*
 * Shows one month in rows of `CalendarWeek`, with arrows that turn to the month before or after.
 * The month on view is the only state; the range and the taps pass straight through between the
 * caller and the rows.
 */
import dayjs from 'dayjs';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { type CalendarProps, CalendarWeek, WeekdayNames, weekOf } from './CalendarWeek';

interface Props extends CalendarProps {
  /** The month shown first, "YYYY-MM"; else that of the range, else this one. */
  month?: string;
}

const MONTHS = ['一月', '二月', '三月', '四月', '五月', '六月', '七月', '八月', '九月', '十月', '十一月', '十二月'];
/**
 * Six rows cover the longest case, 31 days beginning in the last column: 6 + 31 = 37 places, more
 * than five rows hold. Rows left empty keep their height, so the calendar does not jump between
 * months.
 */
const WEEKS = [0, 1, 2, 3, 4, 5];

export function MonthCalendar({ month, ...calendar }: Props) {
  // Read once, on mounting: later changes of `month` or `range` do not turn the page. An empty
  // range gives dayjs undefined, which means today.
  const [shown, setShown] = useState(() => dayjs(month ?? calendar.range?.at(-1)).startOf('month'));
  // December 2026 begins on a Tuesday, so the first row starts at 2026-11-29, or at 2026-11-30
  // with `startsOnMonday`; the November days stay blank.
  const first = weekOf(shown, calendar.startsOnMonday);

  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <Turn icon={ChevronLeft} label="上个月" onPress={() => setShown(shown.subtract(1, 'month'))} />
        <Text style={styles.title}>{`${shown.year()}年 ${MONTHS[shown.month()]}`}</Text>
        <Turn icon={ChevronRight} label="下个月" onPress={() => setShown(shown.add(1, 'month'))} />
      </View>
      <WeekdayNames startsOnMonday={calendar.startsOnMonday} />
      {WEEKS.map((week) => (
        <CalendarWeek key={week} {...calendar} first={first.add(week, 'week')} month={shown.month()} />
      ))}
    </View>
  );
}

function Turn({ icon: Icon, label, onPress }: { icon: typeof ChevronLeft; label: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.turn}>
      <Icon size={scaleSize(40)} color={TEXT_COLOR.SUBTITLE} strokeWidth={1.75} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: scaleSize(24), backgroundColor: '#FFFFFF' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(88) },
  turn: { width: scaleSize(88), height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: setSpText(32), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
