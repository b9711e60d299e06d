/*
 * Draws how far a video is and turns a finger's movement into calls of `onSeek`. Places are kept
 * as shares from 0 to 1 and become seconds when they are told or shown. While a finger is down
 * `dragged` decides what is drawn; once it lifts, `time` leads again. The touch handlers are made
 * once, so they read what changes from `latest`, which is refreshed at every render.
 */
import { useRef, useState } from 'react';
import { PanResponder, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { returnTime } from './returnTime';

interface Props {
  /** In seconds. */
  time: number;
  duration: number;
  onSeek: (time: number) => void;
  hasTimes?: boolean;
}

/**
 * Milliseconds between two seeks of a drag, which would otherwise come with every sideways
 * movement.
 */
const SCRUB_INTERVAL = 500;

/** How far a video has come; a finger moves it to another place. */
export function SeekBar({ time, duration, onSeek, hasTimes = true }: Props) {
  const [dragged, setDragged] = useState<number>();
  // `width` begins at 1 so that a touch before the first layout doesn't divide by 0.
  const latest = useRef({ duration, onSeek, width: 1, from: 0, soughtAt: 0 }).current;
  Object.assign(latest, { duration, onSeek });

  const swipe = useRef(
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: ({ nativeEvent }) => {
        // Counted from the left of the touched view: the track and knob take no touches, or it
        // would count from theirs.
        latest.from = nativeEvent.locationX;
        setDragged(placeOf(0));
      },
      onPanResponderMove: (_event, { dx, dy }) => {
        // A finger that goes up or down turns the page.
        if (Math.abs(dy) >= Math.abs(dx)) return;
        const place = placeOf(dx);
        setDragged(place);
        if (Date.now() - latest.soughtAt < SCRUB_INTERVAL) return;
        latest.soughtAt = Date.now();
        latest.onSeek(place * latest.duration);
      },
      onPanResponderRelease: (_event, { dx }) => {
        // Pays no heed to the interval, so the last place is sought even if the last movement was
        // held back. A mere tap, with `dx` 0, seeks here too.
        latest.onSeek(placeOf(dx) * latest.duration);
        setDragged(undefined);
      },
      onPanResponderTerminate: () => setDragged(undefined),
    }),
  ).current;

  /** From 0 to 1. */
  function placeOf(dx: number) {
    // A touch at 60 moved by 30 on a width of 300 gives 0.3, which is 3.6 of 12 seconds; 280 moved
    // by 50 goes past the end and is cut to 1.
    return Math.min(Math.max((latest.from + dx) / latest.width, 0), 1);
  }

  const place = dragged ?? (duration ? Math.min(time / duration, 1) : 0);
  return (
    <View style={styles.row}>
      {hasTimes && <Text style={styles.time}>{returnTime(place * duration)}</Text>}
      <View
        {...swipe.panHandlers}
        role="slider"
        aria-label="播放进度"
        aria-valuenow={Math.round(place * 100)}
        style={styles.touch}
        onLayout={({ nativeEvent }) => {
          latest.width = nativeEvent.layout.width;
        }}
      >
        <View style={styles.track}>
          <View style={[styles.done, { width: `${place * 100}%` }]} />
        </View>
        <View style={[styles.knob, { left: `${place * 100}%` }]} />
      </View>
      {hasTimes && <Text style={styles.time}>{returnTime(duration)}</Text>}
    </View>
  );
}

/**
 * Half of it is also the negative margin that puts the knob's middle on the place, not its left
 * edge.
 */
const KNOB = scaleSize(28);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  time: { minWidth: scaleSize(72), textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: '#FFFFFF' },
  touch: { flex: 1, height: scaleSize(88), justifyContent: 'center' },
  track: {
    height: scaleSize(6),
    borderRadius: scaleSize(3),
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.35)',
    pointerEvents: 'none',
  },
  done: { height: '100%', backgroundColor: '#FFFFFF' },
  knob: {
    position: 'absolute',
    width: KNOB,
    height: KNOB,
    marginLeft: -KNOB / 2,
    borderRadius: KNOB / 2,
    backgroundColor: '#FFFFFF',
    pointerEvents: 'none',
  },
});
