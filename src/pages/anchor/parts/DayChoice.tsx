/*
 * Draws a large date with its weekday and month, the channels as small tabs, and the seven days of
 * the week to choose from. It keeps no state: the chosen day and channel come in as props, and
 * presses go back through the two callbacks. Workbench answers those by loading other streams or
 * by loading the same ones again.
 */
import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { calendarList, liveDataTypeEnum, weekdayOf } from './streams';

interface Props {
  /**
   * Fixes which week is drawn. The chosen day has no part in that: with "2026-12-24" here the row
   * runs from 2026-12-21 to 2026-12-27, whichever of them is chosen.
   */
  today: string;
  /** The chosen one. */
  day: string;
  /**
   * Gets a date as "YYYY-MM-DD", the form calendarList gives.
   */
  onDay: (day: string) => void;
  /**
   * One of the keys in liveDataTypeEnum; with another number no channel is marked.
   */
  channel: number;
  /**
   * Called for the channel already chosen as well, since its tab is not disabled; Workbench takes
   * that as a wish to reload.
   */
  onChannel: (key: number) => void;
}

/** The week with its chosen day, and the channel whose streams are shown. */
export const DayChoice = ({ today, day, onDay, channel, onChannel }: Props) => (
  <View style={styles.card}>
    <View style={styles.top}>
      <Text style={styles.number}>{day.slice(-2)}</Text>
      <View style={styles.names}>
        <Text style={styles.weekday}>{`星期${weekdayOf(day)}`}</Text>
        <Text style={styles.month}>{dayjs(day).format('MM.YYYY')}</Text>
      </View>
      <View style={styles.channels} accessibilityRole="tablist">
        {liveDataTypeEnum.map(({ key, name }) => {
          const isChosen = key === channel;
          return (
            <Pressable
              key={key}
              style={[styles.channel, isChosen && styles.chosenChannel]}
              hitSlop={{ top: 10, bottom: 10 }}
              onPress={() => onChannel(key)}
              accessibilityRole="tab"
              aria-selected={isChosen}
            >
              <Text style={[styles.channelName, isChosen && styles.chosenName]}>{name}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
    <View style={styles.week}>
      {calendarList(dayjs(today)).map((date) => {
        // Dates are compared as strings, so the chosen day must be written "YYYY-MM-DD" too, or no
        // day gets the mark. The large number above relies on the same form when it takes the last
        // two characters, "24" of "2026-12-24".
        const isChosen = date === day;
        // The chosen day cannot be pressed. The gradient comes before the two texts because later
        // siblings are painted over earlier ones; after them it would cover the day.
        return (
          <Pressable
            key={date}
            style={styles.day}
            disabled={isChosen}
            onPress={() => onDay(date)}
            accessibilityRole="button"
            accessibilityLabel={date}
            aria-selected={isChosen}
          >
            {isChosen && <LinearGradient colors={['#5B97E6', '#337DE0']} style={styles.mark} />}
            <Text style={[styles.dayName, isChosen && styles.onMark]}>{weekdayOf(date)}</Text>
            <Text style={[styles.dayNumber, isChosen && styles.onMark]}>{date.slice(-2)}</Text>
          </Pressable>
        );
      })}
    </View>
  </View>
);

/**
 * The mark has neither left nor right, so the centring of its day places it in the middle of the
 * column.
 */
const styles = StyleSheet.create({
  card: { gap: scaleSize(24), padding: scaleSize(24), borderRadius: scaleSize(16), backgroundColor: '#FFFFFF' },
  top: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(14) },
  number: { fontSize: setSpText(64), lineHeight: setSpText(72), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  names: { gap: scaleSize(4) },
  weekday: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TITLE },
  month: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  channels: {
    flexDirection: 'row',
    marginLeft: 'auto',
    padding: scaleSize(4),
    borderRadius: scaleSize(28),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  channel: { height: scaleSize(48), justifyContent: 'center', paddingHorizontal: scaleSize(14) },
  chosenChannel: { borderRadius: scaleSize(24), backgroundColor: TEXT_COLOR.THEME },
  channelName: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_666 },
  chosenName: { color: '#FFFFFF' },
  week: { flexDirection: 'row' },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleSize(8), height: scaleSize(112) },
  mark: { position: 'absolute', top: 0, bottom: 0, width: scaleSize(76), borderRadius: scaleSize(16) },
  dayName: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  dayNumber: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  onMark: { color: '#FFFFFF', fontWeight: FONT_WEIGHT },
});
