/*
 * Draws one recording with its button, name, time and place. The row keeps no state: what is
 * playing is held by the `recordings` that the caller hands in, and a press goes there with the
 * row's `id` and `url`. The answer comes back as a new `playing`, which the row compares with its
 * own id.
 */
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import { returnTime } from './returnTime';
import type { Recordings } from './useRecordings';

interface Props {
  /** Of `useRecordings`. */
  recordings: Recordings;
  id: string;
  /** Empty when it can't be played. */
  url?: string;
  name?: string;
  /** When it was recorded. */
  time?: string;
  /** In seconds. */
  length?: number;
}

/** A recording that is played in its row. */
export function RecordingRow({ recordings: { playing, press }, id, url, name, time, length }: Props) {
  // True for a paused recording too, so its place stays in view; a row that isn't selected shows
  // 0.
  const isSelected = isSameId(playing.id, id);
  const isPlaying = isSelected && !playing.isPaused;
  // The icon and the spoken label follow the same flag, so they can't disagree.
  const Icon = isPlaying ? Pause : Play;
  return (
    <View style={styles.row}>
      <Pressable
        onPress={() => press(id, url)}
        accessibilityRole="button"
        accessibilityLabel={isPlaying ? '暂停' : '播放'}
        hitSlop={8}
        style={styles.button}
      >
        <Icon size={scaleSize(32)} color="#FFFFFF" fill="#FFFFFF" />
      </Pressable>
      <View style={styles.words}>
        <Text style={styles.name} numberOfLines={1} ellipsizeMode="clip">
          {name}
        </Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      <Text style={styles.place}>
        {returnTime(isSelected ? playing.place : 0)}
        <Text style={styles.length}>{` / ${returnTime(length)}`}</Text>
      </Text>
    </View>
  );
}

const BUTTON = scaleSize(64);

/**
 * The words take the width that is left, and the place keeps its own. Its digits are equally wide,
 * so the text doesn't jitter as the seconds count.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), paddingVertical: scaleSize(20) },
  button: {
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TEXT_COLOR.THEME,
  },
  words: { flex: 1, gap: scaleSize(6) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  place: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_333, fontVariant: ['tabular-nums'] },
  length: { color: TEXT_COLOR.T_999 },
});
