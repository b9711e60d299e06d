/*
 * Draws a row of seven days and the row of weekday names above it. A calendar finds the first date
 * of a week with `weekOf` and hands it to `CalendarWeek`, which counts on from it day by day and
 * gives each `Day` its date as text. Nothing is stored here: range, marks and bounds come in as
 * props, and a tap leaves through `onDayPress` for the caller to act on. Days are compared as
 * text, so the dates passed in have to be zero-padded.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import type { DayRange } from './range';

/** What the calendars have in common. */
export interface CalendarProps {
  /** Drawn as one period. */
  range?: DayRange;
  /** Days with a dot, "YYYY-MM-DD". */
  marked?: readonly string[];
  /** Weeks begin on Sunday without it. */
  startsOnMonday?: boolean;
  /**
   * Both bounds can still be chosen themselves, since only days before `minDate` or after
   * `maxDate` are disabled.
   */
  minDate?: string;
  maxDate?: string;
  onDayPress: (day: string) => void;
}

/**
 * Sunday comes first to agree with `day()` of dayjs, where Sunday is 0; `weekOf` counts back on
 * the same numbering.
 */
const WEEKDAYS = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

/**
 * Padding makes text order the same as date order: "2026-03-09" sorts before "2026-03-10", while
 * "2026-3-9" would not.
 */
const asText = (day: Dayjs) => day.format('YYYY-MM-DD');

/** The first day of the week that a day lies in. */
export const weekOf = (day: Dayjs, startsOnMonday = false) =>
  day.subtract((day.day() + (startsOnMonday ? 6 : 0)) % 7, 'day');

/**
 * Rotates the names by one for Monday, in step with `weekOf`: place 0 reads index 1, and place 6
 * wraps round to index 0, Sunday.
 */
export const WeekdayNames = ({ startsOnMonday = false }: Pick<CalendarProps, 'startsOnMonday'>) => (
  <View style={styles.week}>
    {WEEKDAYS.map((_, place) => WEEKDAYS[(place + (startsOnMonday ? 1 : 0)) % 7]).map((name) => (
      <Text key={name} style={styles.weekday}>
        {name}
      </Text>
    ))}
  </View>
);

interface WeekProps extends CalendarProps {
  first: Dayjs;
  /** Leaves out the days of other months. */
  month?: number;
}

export const CalendarWeek = ({ first, month, ...calendar }: WeekProps) => (
  <View style={styles.week}>
    {WEEKDAYS.map((name, place) => {
      const date = first.add(place, 'day');
      // Months count from 0, so January has to be told from an absent `month` by comparing with
      // undefined.
      const isLeftOut = month !== undefined && date.month() !== month;
      // The empty view takes the same share of the row, which keeps the other days under their
      // weekday names.
      return isLeftOut ? <View key={name} style={styles.day} /> : <Day key={name} day={asText(date)} {...calendar} />;
    })}
  </View>
);

interface DayProps extends CalendarProps {
  day: string;
}

function Day({ day, range = [], marked, minDate = '', maxDate = '9999', onDayPress }: DayProps) {
  const first = range[0];
  const last = range.at(-1);
  const isInRange = first !== undefined && last !== undefined && first <= day && day <= last;
  const isToday = day === asText(dayjs());
  const disabled = day < minDate || day > maxDate;
  // The range wins over `disabled`, so a day outside the bounds is still white on the band. This
  // colour also comes last in the text styles and so overrides that of today.
  const color = isInRange ? styles.inRange : disabled && styles.disabled;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={day}
      accessibilityState={{ selected: isInRange, disabled }}
      disabled={disabled}
      onPress={() => onDayPress(day)}
      style={styles.day}
    >
      {isInRange && <View style={[styles.band, day === first && styles.start, day === last && styles.end]} />}
      <Text style={[styles.number, isToday && styles.today, color]}>{Number(day.slice(-2))}</Text>
      {isToday && <Text style={[styles.todayText, color]}>今日</Text>}
      {marked?.includes(day) && <View style={[styles.dot, isInRange && styles.dotInRange]} />}
    </Pressable>
  );
}

/**
 * The band is centred by half the difference of these heights. A range of one day gets both the
 * `start` and the `end` style and closes into a pill.
 */
const DAY_HEIGHT = scaleSize(84);
const BAND_HEIGHT = scaleSize(72);

const styles = StyleSheet.create({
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
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: (DAY_HEIGHT - BAND_HEIGHT) / 2,
    height: BAND_HEIGHT,
    backgroundColor: TEXT_COLOR.THEME,
  },
  start: { left: scaleSize(8), borderTopLeftRadius: BAND_HEIGHT / 2, borderBottomLeftRadius: BAND_HEIGHT / 2 },
  end: { right: scaleSize(8), borderTopRightRadius: BAND_HEIGHT / 2, borderBottomRightRadius: BAND_HEIGHT / 2 },
  number: { fontSize: setSpText(30), color: TEXT_COLOR.TITLE },
  today: { lineHeight: setSpText(34), color: TEXT_COLOR.THEME, fontWeight: FONT_WEIGHT },
  todayText: { fontSize: setSpText(18), lineHeight: setSpText(22), color: TEXT_COLOR.THEME },
  disabled: { color: TEXT_COLOR.T_CCC },
  inRange: { color: '#FFFFFF' },
  dot: {
    position: 'absolute',
    top: scaleSize(16),
    left: '50%',
    marginLeft: scaleSize(20),
    width: scaleSize(8),
    height: scaleSize(8),
    borderRadius: scaleSize(4),
    backgroundColor: TEXT_COLOR.TEXT_ORANGE_COLOR,
  },
  dotInRange: { backgroundColor: '#FFFFFF' },
});
