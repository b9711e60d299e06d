import dayjs, { type Dayjs } from 'dayjs';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import type { DayRange } from './range';

interface Props {
  /** Marked as one period. */
  range?: DayRange;
  /** The month shown first, "YYYY-MM"; else that of the range, else this one. */
  month?: string;
  minDate?: string;
  maxDate?: string;
  onDayPress: (day: string) => void;
}

const MONTHS = ['一月', '二月', '三月', '四月', '五月', '六月', '七月', '八月', '九月', '十月', '十一月', '十二月'];
const WEEKDAYS = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];
const WEEKS = 6;

const asText = (day: Dayjs) => day.format('YYYY-MM-DD');

export function MonthCalendar({ range = [], month, minDate = '', maxDate = '9999', onDayPress }: Props) {
  const [shown, setShown] = useState(() => dayjs(month ?? range.at(-1)).startOf('month'));
  const firstCell = shown.subtract(shown.day(), 'day');

  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <Turn icon={ChevronLeft} label="上个月" onPress={() => setShown(shown.subtract(1, 'month'))} />
        <Text style={styles.title}>{`${shown.year()}年 ${MONTHS[shown.month()]}`}</Text>
        <Turn icon={ChevronRight} label="下个月" onPress={() => setShown(shown.add(1, 'month'))} />
      </View>
      <View style={styles.week}>
        {WEEKDAYS.map((name) => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      {Array.from({ length: WEEKS }, (_, week) => (
        <View key={week} style={styles.week}>
          {WEEKDAYS.map((name, weekday) => {
            const date = firstCell.add(week * 7 + weekday, 'day');
            const day = asText(date);
            if (date.month() !== shown.month()) return <View key={name} style={styles.day} />;
            return (
              <Day
                key={name}
                day={day}
                range={range}
                disabled={day < minDate || day > maxDate}
                onPress={() => onDayPress(day)}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}

interface DayProps {
  day: string;
  range: DayRange;
  disabled: boolean;
  onPress: () => void;
}

function Day({ day, range, disabled, onPress }: DayProps) {
  const first = range[0];
  const last = range.at(-1);
  const isMarked = first !== undefined && last !== undefined && first <= day && day <= last;
  const isToday = day === asText(dayjs());

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={day}
      accessibilityState={{ selected: isMarked, disabled }}
      disabled={disabled}
      onPress={onPress}
      style={styles.day}
    >
      {isMarked && <View style={[styles.mark, day === first && styles.start, day === last && styles.end]} />}
      <Text
        style={[styles.number, isToday && styles.today, disabled && styles.disabled, isMarked && styles.markedText]}
      >
        {Number(day.slice(-2))}
      </Text>
      {isToday && (
        <Text style={[styles.todayText, disabled && styles.disabled, isMarked && styles.markedText]}>今日</Text>
      )}
    </Pressable>
  );
}

function Turn({ icon: Icon, label, onPress }: { icon: typeof ChevronLeft; label: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.turn}>
      <Icon size={scaleSize(40)} color={TEXT_COLOR.SUBTITLE} strokeWidth={1.75} />
    </Pressable>
  );
}

const DAY_HEIGHT = scaleSize(84);
const MARK_HEIGHT = scaleSize(72);

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: scaleSize(24), backgroundColor: '#FFFFFF' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(88) },
  turn: { width: scaleSize(88), height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: setSpText(32), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  week: { flexDirection: 'row' },
  weekday: {
    flex: 1,
    height: scaleSize(56),
    lineHeight: scaleSize(56),
    textAlign: 'center',
    fontSize: setSpText(24),
    color: TEXT_COLOR.T_999,
  },
  day: { flex: 1, height: DAY_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  mark: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: (DAY_HEIGHT - MARK_HEIGHT) / 2,
    height: MARK_HEIGHT,
    backgroundColor: TEXT_COLOR.THEME,
  },
  start: { left: scaleSize(8), borderTopLeftRadius: MARK_HEIGHT / 2, borderBottomLeftRadius: MARK_HEIGHT / 2 },
  end: { right: scaleSize(8), borderTopRightRadius: MARK_HEIGHT / 2, borderBottomRightRadius: MARK_HEIGHT / 2 },
  number: { fontSize: setSpText(30), color: TEXT_COLOR.TITLE },
  today: { lineHeight: setSpText(34), color: TEXT_COLOR.THEME, fontWeight: FONT_WEIGHT },
  todayText: { fontSize: setSpText(18), lineHeight: setSpText(22), color: TEXT_COLOR.THEME },
  disabled: { color: TEXT_COLOR.T_CCC },
  markedText: { color: '#FFFFFF' },
});
