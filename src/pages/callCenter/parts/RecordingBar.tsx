/*
 * Draws a play or pause button beside a progress track for one recording. The state of the player
 * comes in from outside and names a single recording at a time, so several bars can share it and
 * each finds out by id whether it is the one concerned. A press is handed on with id and url, and
 * the player's next state redraws the bar.
 */
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Recordings } from '@/component/shared/media/useRecordings';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { shareOf } from '@/core/utils/shareOf';

interface Props {
  recordings: Recordings;
  id: string;
  url?: string;
}

/** The recording of a call, and how much of it has been heard. */
export function RecordingBar({ recordings: { playing, press }, id, url }: Props) {
  // A paused recording stays selected: it shows the play icon again but keeps its progress, while
  // an unselected bar stands at 0.
  const isSelected = isSameId(playing.id, id);
  const isPlaying = isSelected && !playing.isPaused;
  const Icon = isPlaying ? Pause : Play;
  // Whole percent, rounded down, serves both the width and the accessibility value: a share of
  // 0.456 gives 45, and the track fills only at a full share.
  const heard = isSelected ? Math.floor(100 * shareOf(playing.place, playing.length)) : 0;
  return (
    <Pressable
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={() => press(id, url)}
      hitSlop={12}
      accessibilityRole="button"
      accessibilityLabel={isPlaying ? '暂停录音' : '播放录音'}
    >
      <View style={styles.button}>
        <Icon size={scaleSize(24)} color="#FFFFFF" fill="#FFFFFF" />
      </View>
      <View style={styles.track} role="progressbar" aria-valuenow={heard}>
        <View style={[styles.heard, { width: `${heard}%` }]} />
      </View>
    </Pressable>
  );
}

const BUTTON = scaleSize(44);
const TRACK = scaleSize(8);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), height: scaleSize(42) },
  pressed: { opacity: 0.6 },
  button: {
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TEXT_COLOR.THEME,
  },
  track: {
    width: scaleSize(260),
    height: TRACK,
    borderRadius: TRACK / 2,
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR,
  },
  heard: { height: '100%', backgroundColor: TEXT_COLOR.THEME },
});
