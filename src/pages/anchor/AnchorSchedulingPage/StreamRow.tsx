/*
 * Draws one live stream as a row: an icon with a dashed line beneath it on the left, and on the
 * right the times, the state and the anchor. The state is worked out from the stream and the `now`
 * passed in, so a row moves from waiting to live to over as its parent renders it with a later
 * time. Wording, colours and the crossed-out time all follow from that state.
 */
import type { Dayjs } from 'dayjs';
import Radio from 'lucide-react-native/icons/radio';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { PlatformIcon } from '@/component/shared/media/PlatformIcon';
import { platforms } from '@/component/shared/media/videoPlatforms';
import { scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { LiveStream } from '@/services/anchorService';
import { anchorOf, type StreamState, stateOf, timesOf } from '../parts/streams';

/**
 * Typed by StreamState, so a new state fails to compile until it has a text and a colour here.
 */
const states: Record<StreamState, { text: string; color: string }> = {
  before: { text: '未开始', color: TEXT_COLOR.T_999 },
  live: { text: '直播中', color: TEXT_COLOR.THEME },
  over: { text: '已结束', color: TEXT_COLOR.T_CCC },
};

/**
 * StreamsOfChannel gives this to the list as the row height and multiplies it to scroll past
 * finished streams: three of them mean an offset of three times this. The row must keep exactly
 * this height, without margins, or the list opens at the wrong place.
 */
export const STREAM_ROW = scaleSize(132);
/**
 * Holds 0 to 9; the numbers serve only as keys for the ten dashes.
 */
const DASHES = Array.from({ length: 10 }, (_, place) => place);

/** A stream on the time line of its day. */
export function StreamRow({ stream, now }: { stream: LiveStream; now: Dayjs }) {
  const state = stateOf(stream, now);
  const { text, color } = states[state];
  // A stream may have no anchor. The empty object keeps the destructuring from throwing, and the
  // name then shows as a dash.
  const { photoAddr, userName } = anchorOf(stream) ?? {};
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <PlatformIcon platform={platforms[1]} size={40} />
        <View style={styles.dashes}>
          {DASHES.map((place) => (
            <View key={place} style={styles.dash} />
          ))}
        </View>
      </View>
      <View style={styles.stream}>
        <View style={styles.first}>
          <Text style={[styles.time, state === 'over' && styles.over]}>{timesOf(stream)}</Text>
          {state === 'live' && <Radio size={scaleSize(32)} color={color} strokeWidth={1.75} />}
          <Text style={[styles.state, { color }]}>{text}</Text>
        </View>
        <View style={styles.anchor}>
          <Avatar onePhotoId={photoAddr} style={styles.photo} />
          <Text style={styles.name} numberOfLines={1}>
            {userName || '-'}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Sets both sides of the photo, keeping it square.
 */
const PHOTO = scaleSize(36);

/**
 * On the right, 48 for the first line, a gap of 8 and 36 for the photo make 92 of the row's 132,
 * before scaling; the rest separates it from the next row. The dashes stretch over what the icon
 * leaves, so the line seems to run on from row to row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaleSize(20),
    height: STREAM_ROW,
    paddingHorizontal: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  line: { alignItems: 'center', paddingTop: scaleSize(4) },
  dashes: { flex: 1, justifyContent: 'space-evenly' },
  dash: { width: scaleSize(2), height: scaleSize(5), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  stream: { flex: 1, gap: scaleSize(8) },
  first: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), height: scaleSize(48) },
  time: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  over: { color: TEXT_COLOR.T_CCC, textDecorationLine: 'line-through' },
  state: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  anchor: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  photo: { width: PHOTO, height: PHOTO },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
