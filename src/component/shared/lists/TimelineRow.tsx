/*
 * Each row draws its own piece of the timeline, from its top to its bottom edge, so that the
 * pieces of neighbouring rows join into one line. A row compares its time with that of the row
 * above to decide whether a day label comes first. That decision also sets where the line stops in
 * the last row, because the label pushes the dot down. The sizes below are therefore shared
 * between the layout and the line's height and must change together.
 */
import Phone from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { Text } from '@/component/PQComponent/Text';
import { type CallQuestion, callNumber } from '@/component/shared/contact/callNumber';
import { DateUtils } from '@/core/DateUtils';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /** Without one, the row belongs to the day above. */
  time?: string | null;
  /** Of the row above. A row of another day has that day's name over it. */
  previousTime?: string | null;
  /** The line ends here. */
  isLast: boolean;
  /** How a day is named; by default as "今天" or "3月8日". */
  dayFormat?: string;
  /** How the time stands before the name; '' leaves it out. */
  timeFormat?: string;
  name?: string | null;
  /** What that person is. */
  role?: string | null;
  /** What else is to be known, as "离职". */
  marks?: (string | false | undefined)[];
  /** Behind the marks. */
  beside?: ReactNode;
  /**
   * Null and the empty string both leave the text out, with no gap in its place.
   */
  text?: string | null;
  /**
   * The call button appears only when there is a number.
   */
  phone?: string | null;
  /** Asked before that number is called. */
  question?: CallQuestion;
  /** Under the text. */
  children?: ReactNode;
}

/** What somebody did or wrote, on a line through the days: `previousTime={list.rows[index - 1]?.time}`. */
export function TimelineRow({
  time,
  previousTime,
  isLast,
  dayFormat,
  timeFormat = 'HH:mm',
  marks = [],
  ...row
}: Props) {
  // Any difference other than 0 opens a day, so 1 and -1 both do and the list may run forwards or
  // backwards in time. A row without a time never opens one, whatever stands above it.
  const opensDay = Boolean(time) && DateUtils._diff(time, previousTime, 'days') !== 0;
  return (
    <View style={styles.row}>
      <View style={[styles.line, isLast && [styles.lastLine, opensDay && styles.lastLineOfDay]]} />
      {!previousTime && <View style={styles.aboveFirst} />}
      {opensDay && (
        <Text style={styles.day}>{dayFormat ? DateUtils._format(time, dayFormat) : DateUtils._fromNow(time)}</Text>
      )}
      <View style={styles.entry}>
        <View style={styles.dot} />
        <View style={[styles.content, isLast && styles.lastContent]}>
          <View style={styles.words}>
            <View style={styles.first}>
              {Boolean(time && timeFormat) && <Text style={styles.time}>{DateUtils._format(time, timeFormat)}</Text>}
              <Text style={styles.name} numberOfLines={1}>
                {row.name}
              </Text>
              {Boolean(row.role) && <Text style={[styles.mark, styles.role]}>{row.role}</Text>}
              {marks.map(
                (mark) =>
                  mark && (
                    <Text key={mark} style={styles.mark}>
                      {mark}
                    </Text>
                  ),
              )}
              {row.beside}
            </View>
            {Boolean(row.text) && <Text style={styles.text}>{row.text}</Text>}
            {row.children}
          </View>
          {Boolean(row.phone) && (
            <IconButton
              icon={Phone}
              label={`拨打${row.phone}`}
              size={32}
              color={TEXT_COLOR.THEME}
              onPress={() => callNumber(row.phone, row.question)}
            />
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The line's left edge is this plus half a dot minus half the line's own width, which puts the
 * line's middle under the dot's middle.
 */
const EDGE = scaleSize(32);
const DOT = scaleSize(16);
/**
 * Serves as height and line height, which centres the text vertically, and half of it as the
 * radius, which rounds the ends fully.
 */
const DAY = scaleSize(44);
/**
 * Space above a day label, and also the height of the white patch in a row without `previousTime`,
 * which hides the line above the first label. The patch must come after the line in the row to
 * cover it.
 */
const DAY_SPACE = scaleSize(20);
/**
 * Padding rather than margin above the entry; both heights of the last line count it in.
 */
const ENTRY_TOP = scaleSize(20);
/**
 * A minimum only: if larger text makes the first line taller, the dot keeps its place and is no
 * longer centred on it.
 */
const FIRST = scaleSize(40);
/**
 * Centres the dot on the first line: before scaling, (40 - 16) / 2 = 12. The last row's line thus
 * ends at the dot's top edge, 20 + 12 = 32 down, or 44 + 20 + 32 = 96 down when a day label stands
 * above.
 */
const DOT_TOP = (FIRST - DOT) / 2;

/**
 * `lastLine` has to clear `bottom`, since the line would otherwise be tied to both edges of the
 * row. `lastLineOfDay` comes after it in the style array and replaces only the height.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: EDGE, backgroundColor: '#FFFFFF' },
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: EDGE + DOT / 2 - pixelRatio(2) / 2,
    width: pixelRatio(2),
    backgroundColor: LINE_COLOR.LINE_E5EDF9,
  },
  lastLine: { bottom: undefined, height: ENTRY_TOP + DOT_TOP },
  lastLineOfDay: { height: DAY + DAY_SPACE + ENTRY_TOP + DOT_TOP },
  aboveFirst: { position: 'absolute', top: 0, left: 0, right: 0, height: DAY_SPACE, backgroundColor: '#FFFFFF' },
  day: {
    alignSelf: 'flex-start',
    height: DAY,
    marginTop: DAY_SPACE,
    paddingHorizontal: scaleSize(16),
    borderRadius: DAY / 2,
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: DAY,
    color: TEXT_COLOR.THEME,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  entry: { flexDirection: 'row', gap: scaleSize(20), paddingTop: ENTRY_TOP },
  dot: { width: DOT, height: DOT, marginTop: DOT_TOP, borderRadius: DOT / 2, backgroundColor: TEXT_COLOR.THEME },
  content: {
    flex: 1,
    flexDirection: 'row',
    gap: scaleSize(20),
    paddingBottom: scaleSize(20),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  lastContent: { borderBottomWidth: 0 },
  words: { flex: 1, gap: scaleSize(8) },
  first: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), minHeight: FIRST },
  time: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  mark: {
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.T_999,
    backgroundColor: BACKGROUND_COLOR.BG_F5F5F5,
  },
  role: { color: TEXT_COLOR.THEME, backgroundColor: BACKGROUND_COLOR.BACKGROUND_E4F1FF },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
});
