/*
 * Draws one video of a bound account as a card that can be pressed, with cover, name, plays and
 * likes. The two shapes of video are first brought down to the same three facts, so the drawing
 * knows no difference between them. The row's full height is exported for the list that lays the
 * rows out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { numberFormat } from '@/core/utils/money';
import type { AccountVideo } from '../parts/accountVideos';
import { VideoCover } from '../parts/VideoCover';

/**
 * The presence of the key itemId tells the shapes apart, not its value. Such a video may lack its
 * statistics, and then both counts are undefined.
 */
const factsOf = (video: AccountVideo) =>
  'itemId' in video
    ? { name: video.title, plays: video.statistics?.playCount, likes: video.statistics?.diggCount }
    : { name: video.caption, plays: video.viewCount, likes: video.likeCount };

interface Props {
  video: AccountVideo;
  onPress: () => void;
}

export function AccountVideoRow({ video, onPress }: Props) {
  const { name, plays, likes } = factsOf(video);
  return (
    <View style={styles.row}>
      <PressableCard style={({ pressed }) => [styles.card, pressed && styles.pressed]} onPress={onPress}>
        <VideoCover thumb={video.cover} style={styles.cover} />
        <View style={styles.facts}>
          <Text style={styles.name} numberOfLines={1}>
            {name || '-'}
          </Text>
          <View style={styles.figures}>
            <Figure name="播放" value={plays} />
            <Figure name="点赞" value={likes} />
          </View>
        </View>
      </PressableCard>
    </View>
  );
}

/**
 * A count that is missing shows as 0, just as a real zero does.
 */
const Figure = ({ name, value }: { name: string; value?: number }) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{name}</Text>
    <Text style={styles.value}>{value ? numberFormat(value) : '0'}</Text>
  </View>
);

const CARD = scaleSize(180);
const GAP = scaleSize(16);
/**
 * The space above the card belongs to the row. It has to stay the sum of the card's height and the
 * row's paddingTop, scaleSize(180) + scaleSize(16), or the list would reckon with wrong places.
 */
export const ACCOUNT_VIDEO_ROW = CARD + GAP;

const styles = StyleSheet.create({
  row: { paddingTop: GAP, paddingHorizontal: scaleSize(24) },
  card: {
    flexDirection: 'row',
    height: CARD,
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.8 },
  cover: { width: CARD, height: CARD },
  facts: { flex: 1, justifyContent: 'space-between', paddingVertical: scaleSize(16), paddingHorizontal: scaleSize(24) },
  name: {
    maxWidth: scaleSize(400),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  figures: { flexDirection: 'row', gap: scaleSize(72) },
  figure: { gap: scaleSize(4) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  value: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
