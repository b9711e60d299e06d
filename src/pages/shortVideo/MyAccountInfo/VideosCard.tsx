/*
 * Lists an account's videos in a card, each row with its cover, name and figures. The two kinds of
 * video records have different fields, so factsOf first brings them to one shape, a name and
 * labelled figures, which VideoRow prints without knowing the platform. Tapping a row opens that
 * video through openAccountVideo, and the card's own link leads to the full list. That link is
 * offered only when the load holds at least one video.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { useBusy } from '@/core/hooks/useBusy';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { BoundAccount } from '@/services/shortVideoRecords';
import type { AccountVideo } from '../parts/accountVideos';
import { openAccountVideo } from '../parts/openAccountVideo';
import { VideoCover } from '../parts/VideoCover';
import { NoFigures } from './NoFigures';

interface Props {
  /**
   * Goes along both to the full list and to the opening of a single video.
   */
  account: BoundAccount;
  load: Load<AccountVideo[]>;
}

/** The newest videos of the account. */
export function VideosCard({ account, load }: Props) {
  // One run serves all rows, so they share a single busy state instead of having one each.
  const [, run] = useBusy();
  const openAll = () =>
    NavigationService.goPage({ accountType: account.accountType, accountDetails: account }, 'DyOrKsVideoList');
  return (
    <LoadedCard load={load} title="视频列表" onMore={load.data?.length ? openAll : undefined} style={styles.card}>
      {(videos) =>
        videos.length ? (
          videos.map((video, place) => (
            <VideoRow key={place} video={video} onPress={() => run(() => openAccountVideo(account, video))} />
          ))
        ) : (
          <NoFigures />
        )
      }
    </LoadedCard>
  );
}

/** Kuaishou does not tell how often a video was shared. */
const factsOf = (video: AccountVideo): { name?: string; figures: [string, number?][] } => {
  // The presence of the itemId key tells the two record types apart, whatever its value. A record
  // without it is read by the field names of the first branch, and TypeScript narrows the union
  // accordingly.
  if (!('itemId' in video)) {
    const { caption, commentCount, viewCount, likeCount } = video;
    return {
      name: caption,
      figures: [
        ['评论: ', commentCount],
        ['播放: ', viewCount],
        ['点赞: ', likeCount],
      ],
    };
  }
  // Statistics may be missing altogether. The empty object then leaves the four counts undefined,
  // which VideoRow prints as 0.
  const { commentCount, playCount, shareCount, diggCount } = video.statistics ?? {};
  return {
    name: video.title,
    figures: [
      ['评论: ', commentCount],
      ['播放: ', playCount],
      ['分享: ', shareCount],
      ['点赞: ', diggCount],
    ],
  };
};

/**
 * An empty or missing name shows as '-', and a missing count looks the same as a real 0. The label
 * serves as the key of its figure, so labels must differ within one video.
 */
function VideoRow({ video, onPress }: { video: AccountVideo; onPress: () => void }) {
  const { name, figures } = factsOf(video);
  return (
    <PressableCard style={({ pressed }) => [styles.row, pressed && styles.pressed]} onPress={onPress}>
      <VideoCover thumb={video.cover} style={styles.cover} />
      <View style={styles.facts}>
        <Text style={styles.name} numberOfLines={1}>
          {name || '-'}
        </Text>
        <View style={styles.figures}>
          {figures.map(([label, value]) => (
            <Text key={label} style={styles.label}>
              {label}
              <Text style={styles.value}>{value || '0'}</Text>
            </Text>
          ))}
        </View>
      </View>
    </PressableCard>
  );
}

const COVER = scaleSize(160);

/**
 * Each label takes half the width and the figures wrap, which makes two to a line: four figures
 * fill two lines, while three leave the last one alone on the second.
 */
const styles = StyleSheet.create({
  card: { borderRadius: scaleSize(20), paddingHorizontal: scaleSize(24), gap: scaleSize(24) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  pressed: { opacity: 0.7 },
  cover: { width: COVER, height: COVER, borderRadius: scaleSize(12) },
  facts: { flex: 1, gap: scaleSize(20) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(8) },
  label: { width: '50%', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  value: { color: TEXT_COLOR.TITLE },
});
