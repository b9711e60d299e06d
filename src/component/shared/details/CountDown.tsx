/*
 * Shows the time left as a row of numbers and labels. The remainder is worked out anew from the
 * clock at each tick instead of being lowered by one, so a delayed tick causes no drift.
 * useTimeLeft owns the interval and the state, getDateData splits the remaining seconds into
 * units, and CountDown only decides which units to draw.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /** Local time: "2024-05-09 18:00:00", also with slashes. */
  date: string;
  tip?: string;
  /** The labels after the numbers. */
  years?: string;
  days?: { singular: string; plural: string };
  hours?: string;
  mins?: string;
  segs?: string;
  /** Shows units that are zero. */
  isShowNil?: boolean;
  onEnd?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  tipStyle?: StyleProp<TextStyle>;
  /** Of the years and the days. */
  daysStyle?: StyleProp<TextStyle>;
  hoursStyle?: StyleProp<TextStyle>;
  minsStyle?: StyleProp<TextStyle>;
  secsStyle?: StyleProp<TextStyle>;
  firstColonStyle?: StyleProp<TextStyle>;
  secondColonStyle?: StyleProp<TextStyle>;
}

/**
 * Shown from the start when the date has already passed or cannot be read.
 */
const NOTHING_LEFT = { years: 0, days: 0, hours: 0, min: 0, sec: 0 };

/** The time left until a date, counted down once a second. */
export function CountDown(props: Props) {
  const { tip, years = '年', days = { singular: '天', plural: '天' }, hours = ':', mins = ':', segs = ':' } = props;
  const { isShowNil = true, hoursStyle = styles.number, minsStyle = styles.number, secsStyle = styles.number } = props;
  const { daysStyle = styles.number, firstColonStyle = styles.label, secondColonStyle = styles.label } = props;
  const left = useTimeLeft(props);

  return (
    <View style={props.containerStyle ?? styles.row}>
      {Boolean(tip) && <Text style={props.tipStyle ?? styles.label}>{tip}</Text>}
      {isShowNil && left.years > 0 && <Text style={daysStyle}>{leadingZeros(left.years) + years}</Text>}
      {(isShowNil || left.days > 0) && (
        <Text style={daysStyle}>{leadingZeros(left.days) + (left.days === 1 ? days.singular : days.plural)}</Text>
      )}
      {(isShowNil || left.days > 0 || left.hours > 0) && (
        <>
          <Text style={hoursStyle}>{leadingZeros(left.hours)}</Text>
          <Text style={firstColonStyle}>{hours}</Text>
        </>
      )}
      <Text style={minsStyle}>{leadingZeros(left.min)}</Text>
      <Text style={secondColonStyle}>{mins}</Text>
      <Text style={secsStyle}>{leadingZeros(left.sec)}</Text>
      <Text style={secondColonStyle}>{segs}</Text>
    </View>
  );
}

CountDown.displayName = 'Simple countDown';

/** Counts down once a second, and keeps its last numbers at the end. */
export function useTimeLeft(props: Pick<Props, 'date' | 'onEnd'>) {
  const [left, setLeft] = useState(() => getDateData(props.date) ?? NOTHING_LEFT);
  // The interval is set up once, so it reads the current date and onEnd through this ref; without
  // it, it would keep those of the first render.
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    const stop = () => clearInterval(timer);
    const timer = setInterval(() => {
      const next = getDateData(latest.current.date);
      // At the end there is nothing to set, so the display stays at the last positive remainder,
      // usually one second. A date already past at mounting still waits for the first tick before
      // onEnd is called.
      if (next) return setLeft(next);
      stop();
      latest.current.onEnd?.();
    }, 1000);
    return stop;
  }, []);

  return left;
}

/** Undefined when the time is up. */
function getDateData(date: string) {
  // Any run of non-digits separates the parts: "2026/05/10 12:00:00" gives 2026, 5, 10, 12, 0, 0.
  // A date without a time means midnight.
  const [year, month, day, hour = 0, minute = 0, second = 0] = date.split(/\D+/).map(Number);
  const target = new Date(year, month - 1, day, hour, minute, second);
  let rest = Math.floor(target.getTime() / 1000) - Math.floor(Date.now() / 1000);
  // Written as a negation so that NaN from an unreadable date counts as time up too; rest <= 0
  // would let it through.
  if (!(rest > 0)) return;

  // Returns how many whole units fit and takes them off the rest, which the next call goes on
  // with.
  const take = (unit: number) => {
    const count = Math.floor(rest / unit);
    rest -= count * unit;
    return count;
  };
  // The calls run in the order written, so the units must go from large to small. 100000 seconds
  // give 1 day, 3 hours, 46 minutes and 40 seconds. A year is 365.25 days.
  return { years: take(31_557_600), days: take(86_400), hours: take(3600), min: take(60), sec: rest };
}

const leadingZeros = (count: number) => String(count).padStart(2, '0');

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(84) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#555555' },
  number: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
});
